/*
 * Runs the shared course of milestone panels. A subclass calls Appear, which grows the background
 * and title and then calls Settle to add the icons and unlock the tap. The tap calls Close, where
 * the subclass uses Leave and FlyOut to clear the screen. propIds and propCounts belong together
 * by index and must be filled before Appear.
 */
namespace Tobrellan.Game;

/// <summary>Celebrates a milestone on the map: its rewards pop in as large icons, and a tap sends them to their counters.</summary>
public abstract class MilestonePanel : WinBase
{
    const string Icon = "Assets/Common/Prefab/Rewards/RewardBuildItem.prefab";
    const int FlightOrder = 158;

    public List<int> propIds = [];
    public List<int> propCounts = [];
    public SceneObject? bg;
    public SceneObject? rewardItemsRoot;
    public SceneObject? title;
    public SceneObject? tapContinue;
    public SceneObject? beltsPs;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top), keepWorld: false);
        bg = Child("bg");
        rewardItemsRoot = bg?.Child("RewardItems");
        title = bg?.Child("TitleImg");
        tapContinue = bg?.Child("tocontinue");
        beltsPs = bg?.Child("BeltsPS");
    }

    /// <summary>Esc waits for the rewards as a tap does.</summary>
    public override void OnBackKey()
    {
        // Unlike the base there is no fallback to Close: while the button is locked, or after it
        // was pressed, Esc does nothing.
        if (Get<Button>() is { Usable: true } button)
            button.Press();
    }

    protected void Appear(bool showsRewards)
    {
        Object.Shown = true;
        PanelOpening();
        VoiceManager.PlayGameWin(true);
        // Icons of an earlier opening must go, because FlyOut matches the children against propIds
        // by their number.
        ClearIcons();
        beltsPs?.Shown = false;
        mPanelImg?.Alpha = 0;
        mPanelImg?.FadeTo(0.87f, 0.3);
        if (Get<Button>() is { } tap)
            tap.Usable = false;
        if (bg is null || title is null || tapContinue is null)
        {
            // Without these parts there is nothing to animate, but Settle still has to run, or the
            // tap would stay locked.
            Settle(showsRewards);
            return;
        }
        bg.LocalScale = title.LocalScale = tapContinue.LocalScale = Vector3.Zero;
        bg.ScaleTo(1, 0.3);
        // Settle comes after 0.8 seconds: 0.3 waiting for the background, 0.3 growing the title
        // beyond its size and 0.2 settling it.
        Tweens.Line(this).Wait(0.3).Then(title.ScaleTo(1.2f, 0.3)).Then(title.ScaleTo(1, 0.2)).Do(() => Settle(showsRewards));
    }

    /// <summary>Everything shrinks, the rewards fly to the counters, and the panel is gone.</summary>
    protected void Leave(SceneObject? picture, Action gone)
    {
        beltsPs?.Shown = false;
        title?.ScaleTo(0, 0.3);
        tapContinue?.ScaleTo(0, 0.3);
        picture?.ScaleTo(0, 0.5).Delay(0.3);
        // The picture starts at 0.3 and takes 0.5, so it has just vanished when gone runs. The
        // backdrop needs another 0.3 after that, so gone should not hide the panel at once.
        After(0.8, () =>
        {
            mPanelImg?.FadeTo(0, 0.3);
            gone();
        });
    }

    protected void FlyOut()
    {
        var starts = new List<Vector3>();
        for (var i = 0; i < rewardItemsRoot?.Count; i++)
        {
            var icon = rewardItemsRoot[i];
            starts.Add((icon.Child("ItemImg") ?? icon).Position);
            icon.ScaleTo(0.7f, 0.2).OnDone(() => icon.Shown = false);
        }
        // Each start position needs its item. With three ids but two counts only two icons exist,
        // so the flight is left out.
        if (starts.Count == propIds.Count && starts.Count > 0
            && UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { } counters)
            AnimationHelp.ShowTaskRewardsAnim(Object.Parent!, counters, propIds, propCounts, new() { propsPos = starts, startOrder = FlightOrder, isBuildAward = true });
    }

    void Settle(bool showsRewards)
    {
        beltsPs?.Shown = true;
        tapContinue?.ScaleTo(1, 0.3);
        if (showsRewards)
            ShowIcons();
        OpenAnimFinishCallback();
        if (Get<Button>() is not { } tap)
            return;
        tap.Usable = true;
        // Settle runs at each opening; without clearing, handlers would pile up and one tap would
        // call Close several times.
        tap.Click.Clear();
        tap.Click.Add(() =>
        {
            tap.Usable = false;
            Close();
        });
    }

    void ShowIcons()
    {
        for (var i = 0; i < Math.Min(propIds.Count, propCounts.Count); i++)
        {
            if (AssetsManager.Load(Icon)?.Copy(rewardItemsRoot).Get<BuildingRewardItem>() is not { } item)
                return;
            item.FillInfo(propIds[i], propCounts[i]);
            // Icons follow each other by 0.3 seconds: the third starts at 0.6 and is full size at
            // 1.1.
            item.Show(0.5f, i * 0.3f, 1);
        }
    }

    void ClearIcons()
    {
        // Goes from the last child down, so the remaining indices stay valid if Destroy removes a
        // child at once.
        for (var i = (rewardItemsRoot?.Count ?? 0) - 1; i >= 0; i--)
            rewardItemsRoot![i].Destroy();
    }
}

/*
 * Runs a celebration in steps that a subclass chains: Appear grows the body and the title, Settle
 * pops in the reward icons and opens the tap, Leave shrinks and fades what is left. propIds and
 * propCounts run in parallel, one entry for each reward, and must be filled before Settle. FlyOut
 * takes its starting points from the icons under rewardItemsRoot, so they must still stand there.
 * The panel's button is the gate for leaving: Appear locks it, Settle unlocks it, and the first
 * tap locks it again.
 */
namespace Tobrellan.Game;

/// <summary>Celebrates a milestone on the map: its rewards pop in as large icons, and a tap sends them to their counters.</summary>
public abstract class MilestonePanel : WinBase
{
    const string Icon = "Assets/Common/Prefab/Rewards/RewardBuildItem.prefab";
    const int FlightOrder = 158;

    public List<int> propIds = [];
    public List<int> propCounts = [];
    public SceneObject bg = null!;
    public SceneObject rewardItemsRoot = null!;
    public SceneObject title = null!;
    public SceneObject tapContinue = null!;
    public SceneObject beltsPs = null!;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        bg = Child("bg")!;
        rewardItemsRoot = bg.Child("RewardItems")!;
        title = bg.Child("TitleImg")!;
        tapContinue = Object.Below("tocontinue")!;
        beltsPs = bg.Child("BeltsPS")!;
    }

    /// <summary>Esc waits for the rewards as a tap does.</summary>
    public override void OnBackKey()
    {
        // While the button is locked, Esc does nothing, so the entrance can't be cut short.
        if (Get<Button>() is { Usable: true } button)
            button.Press();
    }

    protected delegate void MakeIcon(int prop, int count, SceneObject parent, float duration, float delay);

    /// <summary>The body grows, then the title.</summary>
    protected void Appear(Action titled, float backdrop = 0)
    {
        Object.Shown = true;
        Object.ToFront();
        PanelOpening();
        VoiceManager.PlayGameWin(true);
        ClearIcons();
        beltsPs.Shown = false;
        mPanelImg?.Alpha = backdrop;
        mPanelImg?.FadeTo(0.87f, 0.3);
        Get<Button>()!.Usable = false;
        // The tap hint stays at zero until the title has settled, 0.3 + 0.3 + 0.2 = 0.8 s after
        // the start.
        bg.LocalScale = title.LocalScale = tapContinue.LocalScale = Vector3.Zero;
        bg.Child("Shine")!.Get<Fader>()!.Alpha = 1;
        bg.ScaleTo(1, 0.3);
        Tweens.Line(this).Wait(0.3).Then(title.ScaleTo(1.2f, 0.3)).Then(title.ScaleTo(1, 0.2)).Do(() =>
        {
            tapContinue.ScaleTo(1, 0.3);
            titled();
        });
    }

    /// <summary>Everything shrinks, the rewards fly to the counters, and the panel is gone.</summary>
    protected void Leave(SceneObject? picture, Action gone)
    {
        beltsPs.Shown = false;
        title.ScaleTo(0, 0.3);
        tapContinue.ScaleTo(0, 0.3);
        picture?.ScaleTo(0, 0.5).Delay(0.3);
        // The picture is gone by then: 0.3 s of delay and 0.5 s of shrinking. The callback runs as
        // the two fades begin, not when they end.
        After(0.8, () =>
        {
            mPanelImg?.FadeTo(0, 0.3);
            bg.Child("Shine")!.Get<Fader>()!.FadeTo(0, 0.3);
            gone();
        });
    }

    protected void FlyOut()
    {
        var starts = new List<Vector3>();
        for (var i = 0; i < rewardItemsRoot.Count; i++)
        {
            var icon = rewardItemsRoot[i];
            starts.Add((icon.Child("ItemImg") ?? icon).Position);
            Tweens.Kill(icon);
            icon.ScaleTo(0.7f, 0.2).OnDone(() => icon.Shown = false);
        }
        // Each prop id needs a starting point. If the numbers differ, or the player's bar is not
        // there, the icons only shrink and nothing flies.
        if (starts.Count == propIds.Count && starts.Count > 0
            && UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { } counters)
            AnimationHelp.ShowTaskRewardsAnim(Object.Parent!, counters, propIds, propCounts, new() { propsPos = starts, startOrder = FlightOrder, isBuildAward = true });
    }

    /// <summary>The rewards pop in, if it shows any, and a tap leads on.</summary>
    protected void Settle(MakeIcon? makeIcon)
    {
        beltsPs.Shown = true;
        // The shorter list sets the number of icons. Each starts 0.3 s after the one before it:
        // three rewards start at 0, 0.3 and 0.6 s.
        for (var i = 0; i < Math.Min(propIds.Count, propCounts.Count); i++)
            makeIcon?.Invoke(propIds[i], propCounts[i], rewardItemsRoot, 0.5f, i * 0.3f);
        OpenAnimFinishCallback();
        var tap = Get<Button>()!;
        tap.Usable = true;
        // Handlers of an earlier showing go first, else one tap would run Close more than once.
        tap.Click.Clear();
        tap.Click.Add(() =>
        {
            tap.Usable = false;
            Close();
        });
    }

    protected static void AddIcon(int prop, int count, SceneObject parent, float duration, float delay)
    {
        var item = AssetsManager.LoadInstance(Icon, parent)!.Add<BuildingRewardItem>();
        item.FillInfo(prop, count);
        item.Show(duration, delay, 1);
    }

    void ClearIcons()
    {
        // Backwards, so that removing a child can't shift those still to be visited.
        for (var i = rewardItemsRoot.Count - 1; i >= 0; i--)
            rewardItemsRoot[i].Destroy();
    }
}

/*
 * Grants two treasure boxes and shows what they held, without any tap. Open calls RefreshInfo,
 * which adds the goods to the player and builds their icons at scale zero, and then
 * PlayOpenAnimation, which pops the big picture and after it the icons. A timer then starts
 * PlayReviveAnimation, which shrinks the picture, closes the panel and sets the gold and diamond
 * counters going. The icons list links the steps, so it must be filled before PopIcons runs.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Gives the first prize of the cooking contest and the box of the player's cooking level, shows both, and goes by itself.</summary>
public partial class ActivityRewardPanel : WinBase
{
    const int Contest = 100006;
    const double Stay = 5;

    // From the template. The first child of a row is what its icons are copied from.
    public SceneObject mRewardItemPanel = null!;
    public SceneObject mCookingLevelRewardPanel = null!;
    public SceneObject mRewardItemBig = null!;
    public SceneObject mEffectFirework = null!;

    readonly List<SceneObject> icons = [];   // in the order in which they pop up

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        RefreshInfo();
        PlayOpenAnimation();
    }

    /// <summary>
    /// Besides drawing the rows this grants their goods, so a further call grants them once more.
    /// </summary>
    public void RefreshInfo()
    {
        icons.ForEach(static icon => icon.Destroy());
        icons.Clear();
        Give(CDManager.Data<ActivityInfoTable>().getRewardPackageFromLevel(Contest, 1), mRewardItemPanel);
        Give(CDManager.Data<CookingLevelInfoTable>().GetLevelTreasureBox(PlayerRuntimeData.GetCookingLevel()), mCookingLevelRewardPanel);
    }

    /// <summary>
    /// A treasure without items hides its row and grants nothing.
    /// </summary>
    void Give(int treasure, SceneObject row)
    {
        var items = CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure) ?? [];
        row.Shown = items.Count > 0;
        for (var i = 0; i < items.Count; i++)
        {
            PropManager.AddProp(items[i].itemId, items[i].param, false);
            // The row's first child is the model, so it has to stay in first place; copies start
            // at scale zero for PopIcons to enlarge.
            var icon = row[0].Copy(row);
            (icon.Name, icon.Shown, icon.LocalScale) = ($"{items[i].itemId}Img{i}", true, Vector3.Zero);
            icon.Get<ActivityRewardItem>()!.FillInfo(items[i].itemId, items[i].param);
            icons.Add(icon);
        }
    }

    public override void PlayOpenAnimation()
    {
        PanelOpening();
        Object.Shown = true;
        mEffectFirework.Shown = false;
        mPanelImg!.Tint = new(0.02f, 0, 0.04f, 0);
        mPanelImg.FadeTo(0.87f, 0.3);
        Tweens.Kill(mRewardItemBig);
        mRewardItemBig.LocalScale = Vector3.Zero;
        mRewardItemBig.ScaleTo(1, 0.5).Ease(Ease.OutBack).OnDone(PopIcons);
    }

    void PopIcons()
    {
        OpenAnimFinishCallback();
        VoiceManager.PlayGameWin(true);
        mEffectFirework.Shown = true;
        // Icons start 0.3 seconds apart: the first at once, the fourth after 0.9.
        for (var i = 0; i < icons.Count; i++)
            icons[i].ScaleTo(1, 0.3).Ease(Ease.OutBack).Delay(0.3 * i);
        // The stay counts from the moment the big picture is up, not from the last icon.
        After(Stay, PlayReviveAnimation);
    }

    public override void PlayReviveAnimation()
    {
        // Drops the waiting timer, so that a call before its time is not followed by a second one.
        Cancel(PlayReviveAnimation);
        mPanelImg!.FadeTo(0, 0.5);
        mRewardItemBig.ScaleTo(0, 0.5).Ease(Ease.InBack).OnDone(() =>
        {
            Object.Shown = false;
            Close();
            Global.BeginJumpNum(RewardType.Gold);
            Global.BeginJumpNum(RewardType.Diamond);
            ReviveAnimFinishCallback();
        });
    }

    /// <summary>
    /// The back key does nothing here; the timer ends the panel.
    /// </summary>
    public override void OnBackKey() { }
}

/*
 * Shows a prize that has already been granted. When the last reel stops, Launcher runs either
 * YachtPSCtrl or threeRateAnimEnd under the one name PrizeRoutine, so whatever ends the show early
 * can stop it by that name. The fountain ends by itself, by a tap or by the next pull; the page
 * stays until CloseReward. Apart from the next pull, these endings also check the reminder
 * question and set the reels idling again.
 */
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Game;

// Showing what was won: three of a kind gets a page of its own, anything else a fountain of yacht gold.
public sealed partial class SlotMachineDialog
{
    const string PrizeRoutine = "Prize";
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";

    public Particles yachtGoldPS = null!;
    public Label Consolation = null!, CountTxt = null!;
    public SceneObject Title = null!, tocontinue = null!, StarParent = null!;
    public Image Item = null!;
    /// <summary>
    /// True once the fountain has run for half a second; before that a tap does not end it.
    /// </summary>
    public bool isSkipYachtAnim;

    bool isFountainOn;

    Button RewardBtn => mRewardPanel.Get<Button>()!;

    // The fountain

    public IEnumerator<Wait> YachtPSCtrl(int goldsNum)
    {
        isSkipYachtAnim = false;
        Consolation.Text = $"+{goldsNum}";
        LoopingParticleCtrl(true);
        ShowMood(Mood.Idle);
        // The gold was added when the pull was made; the label catches up only now, after the
        // reels have shown the result.
        ShowYachtGold();
        VoiceManager.PlayJumpYacht(true);
        yield return Wait.Seconds(0.5);
        isSkipYachtAnim = true;
        yield return Wait.Seconds(2.5);
        notThreeRateAnimEnd();
    }

    public void LoopingParticleCtrl(bool isLooping)
    {
        isFountainOn = isLooping;
        // A scaling still under way would pull against the new one.
        Tweens.Kill(Consolation.Object);
        Consolation.Object.ScaleTo(isLooping ? 1 : 0, 0.3).Ease(isLooping ? Ease.OutBack : Ease.InCubic);
        if (isLooping)
            yachtGoldPS.Play();
        else
            yachtGoldPS.Stop();
    }

    public void OnBgButtonClick()
    {
        if (!isFountainOn || !isSkipYachtAnim)
            return;
        // Without this the routine would reach its own end after three seconds and call
        // notThreeRateAnimEnd a second time.
        Stop(PrizeRoutine);
        notThreeRateAnimEnd();
    }

    // A new pull follows, so nothing is offered that would cover it.
    void EndFountain()
    {
        if (!isFountainOn)
            return;
        Stop(PrizeRoutine);
        OnCloseNoWardsPanel();
    }

    public void notThreeRateAnimEnd()
    {
        OnCloseNoWardsPanel();
        CheckAddNotifications();
        StartAutoLauncher(isStart: false);
    }

    public void OnCloseNoWardsPanel()
    {
        isSkipYachtAnim = false;
        AnimationHelp.ShowSlotRewardsPanelAnim(Type, ItemID, Vector3.Zero, false);
        LoopingParticleCtrl(false);
    }

    // Three of a kind

    public IEnumerator<Wait> threeRateAnimEnd(int itemID, int itemCount)
    {
        Item.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(Icons + (itemID == CityGold ? $"Gold/{GoldCity}.png" : $"Prop/BigProp/prop_big_{itemID}.png"));
        CountTxt.Text = $"x  {itemCount}";
        // The button works from the start, so a tap can cut the entrance short. Left alone, the
        // title grows at once, the item follows after 0.8 seconds and the hint to continue after
        // 1.5.
        mRewardPanel.Shown = RewardBtn.Usable = true;
        if (itemID == CityGold)
            homePlayerInfoPanel?.ShowTheCityGlodHUD(true);
        Title.LocalScale = tocontinue.LocalScale = StarParent.LocalScale = Vector3.Zero;
        Title.ScaleTo(1, 0.5).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.5);
        VoiceManager.PlayGameWin(true);
        yield return Wait.Seconds(0.3);
        ShowRewardItem();
        yield return Wait.Seconds(0.7);
        tocontinue.ScaleTo(1, 0.5);
    }

    public void ShowRewardItem() => StarParent.ScaleTo(1.2f, 0.5).Ease(Ease.OutElastic);

    public void CloseReward()
    {
        if (!RewardBtn.Usable)
            return;
        // The page stays up while it shrinks, and a tap or the back key could come here again;
        // this lets only one through.
        RewardBtn.Usable = false;
        Stop(PrizeRoutine);
        VoiceManager.PlayEarnReward(true);
        // Copied because ItemID is zeroed below, and a new pull may replace both, before the
        // callback runs 0.2 seconds later.
        var (type, item) = (Type, ItemID);
        Tweens.Kill(StarParent);
        StarParent.ScaleTo(0.7f, 0.2).OnDone(() =>
        {
            SlotRewardFlyEnd(AnimationHelp.ShowSlotRewardsPanelAnim(type, item, Item.Object.Position, true));
            StarParent.LocalScale = Vector3.Zero;
            ShowReardFadeOut();
        });
        ChangeBtnState();
        ShowYachtGold();
        ItemID = 0;
        CheckAddNotifications();
        StartAutoLauncher(isStart: false);
    }

    public void SlotRewardFlyEnd(float time) => After(time, static () => homePlayerInfoPanel?.ShowTheCityGlodHUD(false));

    public void ShowReardFadeOut()
    {
        Tweens.Kill(Title);
        Tweens.Steps(Title, () => mRewardPanel.Shown = false, (1.04f, 0.1f), (0, 0.2f));
    }

    /// <summary>Once on each device, the player is asked whether to be reminded of free pulls.</summary>
    public void CheckAddNotifications()
    {
        // The answer is kept in the preferences, not in the save; SlotsStage sets the same key to
        // keep the question away.
        var key = $"EGNT_{EGameNoticeType.EGNT_FirstOpenSlotMachine}";
        if (Prefs.Int(key, 0) == 1)
            return;
        CommonDefine.Common.CheckNotification(GameNotificationType.GNT_SlotMachine);
        Prefs.Set(key, 1);
    }
}

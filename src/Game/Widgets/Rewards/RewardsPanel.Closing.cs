/*
 * Takes the open panel down in three steps. Close cancels waiting steps, frees the panel's name
 * and shrinks the title parts; Leave runs 0.3 seconds later, calls back and starts the icons'
 * flight; Vanish destroys the object. ShowCounters has to run before Leave, because it opens the
 * bar that Fly asks for targets and sets staysForFlight, which decides how long the panel outlives
 * its icons and when ReviveAnimFinishCallback runs.
 */
namespace Tobrellan.Game;

// The rewards fly to the bar of this scene, and the panel is destroyed.
public partial class RewardsPanel
{
    const int FlightOrder = 151;

    bool staysForFlight;   // its leaving would send the kitchen's bar away again

    public bool CheckNeedNotHud() => UIManager.CheckPanelOpeningByName("ActivityExchangeShop") || UIManager.CheckPanelOpeningByName("GeneralMapLotteryShop");

    public override void Close()
    {
        if (!IsOpened)
            return;
        // Drops a step still waiting from SetEnd, which could add icons to a closing panel. It has
        // to come before After(0.3, Leave), or Leave would be dropped too.
        CancelAll();
        OpenAnimFinishCallback();
        base.Close();
        // Rewards that come while these are leaving get a panel of their own.
        isDestroy = true;
        UIManager.RemovePanelFromWinDic(Name);
        SetNext(null);
        _oneMoreTimeBtn.Object.Shown = false;
        MessageManager.Instance.RemoveMessage("UI", ColorBeltMessage, ShowColorBelt);
        ShowCounters();
        foreach (var part in new[] { tapContinue, title, Origins.Object, mGiftSpineAnimCtrl?.Object ?? giftAnimRoot })
        {
            Tweens.Kill(part);
            part.ScaleTo(0, 0.3);
        }
        After(0.3, Leave);
    }

    /// <summary>In a kitchen the top bar is away unless it is called.</summary>
    void ShowCounters()
    {
        if (propIds.Count == 0 || !Scenes.Active.Name.Contains("GameScene") || CheckNeedNotHud())
            return;
        if (!UIManager.CheckPanelOpeningByName("PlayerInfoPanel"))
            UIManager.OpenPanel("PlayerInfoPanel");
        // Counts entries, not amounts: one id that brings 500 gold counts as 1.
        int Has(RewardType kind) => propIds.Count(id => AnimationHelp.GetRewardType(id) == kind);
        var (gold, diamonds, hearts) = (Has(RewardType.Gold), Has(RewardType.Diamond), Has(RewardType.Life));
        staysForFlight = gold + diamonds + hearts > 0;
        if (staysForFlight)
            HiddenTopUI._instance.Live()?.RewardsHidden(gold, diamonds, 0, hearts, 0);
    }

    void Leave()
    {
        callBack?.Invoke();
        // SendOff runs for the whole list before Fly starts, so the positions keep the order of
        // propIds.
        Fly(icons.ConvertAll(SendOff));
        PropManager.SuperHeartCtl(true, 0, 0);
        if (!staysForFlight)
            ReviveAnimFinishCallback();
        // If a newer panel has opened under this name, it keeps the state it set for itself.
        if (!UIManager.CheckPanelOpeningByName(Name))
            Global.Instance.Live()?.SetRewardPanel(Object, true);
        Get<Fader>()!.TakesTaps = false;
        mPanelImg!.FadeTo(0, 0.4);
        bg.Child("Shine")!.Get<Fader>()!.FadeTo(0, 0.3);
        mColorBeltTrans.Shown = mBgEffectPSTrans.Shown = false;
        After(staysForFlight ? 2.2 : 0.5, Vanish);
    }

    void Vanish()
    {
        if (staysForFlight)
            ReviveAnimFinishCallback();
        Object.Destroy();
    }

    static Vector3 SendOff(RewardItem icon)
    {
        // The icon hangs in "Icon" inside the slot, so two parents up is the slot, and the plate
        // shrinks along with it.
        var slot = icon.Object.Parent!.Parent!;
        Tweens.Kill(slot);
        slot.ScaleTo(slot.LocalScale * 0.7f, 0.2).OnDone(() => slot.Shown = false);
        return (icon.Ps ?? icon.Object).Position;
    }

    void Fly(List<Vector3> starts)
    {
        if (propIds.Count == 0 || topParent is not { } top)
            return;
        var scene = Scenes.Active.Name;
        var data = new AnimationHelp.FlyItemData { isBuildAward = true, propsPos = starts, startOrder = FlightOrder };
        // Has to be tested first, since "Home4" also contains "Home".
        if (scene == "Home4")
            AnimationHelp.ShowRewardsAnim(top, propIds.ConvertAll(id => UIManager.GetGeneralHudCurrencyTargetByItemID(id)!), propIds, propCount, data, flyEndCallBack);
        else if (scene.Contains("Home"))
            FlyTo(UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.GetTargetTransform());
        else if (CheckNeedNotHud())
            AnimationHelp.ShowRewardsAnim2Bag(top, propIds, propCount, data, flyEndCallBack);
        else
            FlyTo(UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform());

        void FlyTo(List<SceneObject>? targets)
        {
            // With no bar or no targets, no flight starts.
            if (targets is { Count: > 0 })
                AnimationHelp.ShowTaskRewardsAnim(top, targets, propIds, propCount, data, flyEndCallBack);
        }
    }
}

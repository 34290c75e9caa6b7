/*
 * Shows how long wins still count double and leads the player on to a level. Fill works out
 * whether the panel opened by itself, and that flag decides both the button's caption and its way:
 * to a chosen level in the city, to the next-level panel or just a close in an activity world.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>For some hours every win counts double.</summary>
public sealed class BattlePassWinDoublePanel : OfferPanel
{
    const int Again = 200260, Play = 200070;

    // From the template
    public Button ContinueBtn = null!;
    public Countdown TimeTxt = null!;
    public Label desText = null!, buttonText = null!;

    bool autoOpen;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(OnClickContinueBtn);
        desText.Text = Words.Of(201001, Words.Of(201006));
        ActivityPanelNew.OnMap?.RefreshBattlePassWinDoubleBtn();
        FestivalActivityPanelNew.OnMap?.RefreshBattlePassWinDoubleBtn();
    }

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        // Without the parameter, or with one that is no bool, the flag keeps its earlier value.
        autoOpen = mParam?.GetParam("autoOpen") as bool? ?? autoOpen;
        buttonText.Text = Text(autoOpen ? Again : Play);
        TimeTxt.Ask(static () => BattlePassActivity.Instance.GetWinDoubleLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    /// <summary>On to a level: the one that was lost, or the next.</summary>
    public void OnClickContinueBtn()
    {
        if (!IsOpened)
            return;
        if (!Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld))
            PlayInCity();
        else if (!autoOpen)   // else the festival's map opens its next level by itself
            NextLevel.ShowOnStreet(isAutoOpen: true);
        Close();
    }

    void PlayInCity()
    {
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        var lost = PlayerRuntimeData.PlayerSelectedLevel;
        // The lost level comes first only after an automatic opening and while it is unfinished;
        // otherwise the highest selectable level is tried.
        var level = autoOpen && IsUnfinished(lost) ? lost : PlayerRuntimeData.PlayerCanSelectedMaxLevel(PlayerRuntimeData.PlayerSelectedWorld, false);
        if (IsUnfinished(level))
            UIManager.CheckOpenLevelPanel(level, true);
        else
            NextLevel.GoOn();
    }

    /// <summary>
    /// Status 3 still counts as unfinished, 4 does not. The status is asked only for valid levels.
    /// </summary>
    static bool IsUnfinished(int level) => PlayerRuntimeData.IsVaildLevel(level) && PlayerRuntimeData.GetCityLevelStatus(level) <= 3;
}

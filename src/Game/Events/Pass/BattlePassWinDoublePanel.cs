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
        autoOpen = mParam?.GetParam("autoOpen") as bool? ?? autoOpen;
        buttonText.Text = Text(autoOpen ? Again : Play);
        TimeTxt.Ask(static () => BattlePassActivity.Instance.GetWinDoubleLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    /// <summary>Opened from the hub it leads on to the next level.</summary>
    public void OnClickContinueBtn()
    {
        if (!autoOpen && !GoOnPlaying())
            return;
        Close();
    }

    static bool GoOnPlaying()
    {
        if (Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld))
        {
            NextLevel.ShowOnStreet(isAutoOpen: true);
            return true;
        }
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(PlayerRuntimeData.PlayerSelectedWorld, false);
        if (!PlayerRuntimeData.IsVaildLevel(level))
            return false;
        if (PlayerRuntimeData.GetCityLevelStatus(level) <= 3)
            UIManager.CheckOpenLevelPanel(level, true);
        return true;
    }
}

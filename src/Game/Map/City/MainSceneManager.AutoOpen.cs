namespace Tobrellan.Game;

// Each looks whether its panel is due and queues it.
public partial class MainSceneManager
{
    [Pending] public void CheckAutoShowChristmasSignPanel() { }
    [Pending] public void CheckAutoOpenFortuneWheelPackPanel() { }
    public void CheckAutoOpenActivityGuildTournamentResult() => GuildTournamentSystem.GuildTournamentEnter.QueueResult();
    public void CheckAutoShowActPanel() => EventStateManager.Instance.AutoShowActivityPanel();
    [Pending] public void CheckAutoShowChallengePanel() { }
    [Pending] public void CheckAutoStockExchangePanel() { }
    [Pending] public void CheckAutoShowDuvedeDevivPanel() { }
    [Pending] public void CheckAutoShowGreenHousePanel() { }
    [Pending] public void CheckAutoOpenPuzzleActivityPanel() { }
    [Pending] public void CheckAutoShowFestivalNoticeDialog() { }
    [Pending] public void CheckAutoShowActivityDecoYachtShopNoticePanel() { }
}

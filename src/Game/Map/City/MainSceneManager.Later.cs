namespace Tobrellan.Game;

// Notices that other code asks for.
public partial class MainSceneManager
{
    [Pending] public void CheckAutoShowBurgerIntroduceDialog() { }
    [Pending] public void CheckAutoShowFlipCardPanel() { }
    [Pending] public void CheckAutoOpenLuckyWheel() { }
    public void CheckAutoOpenActivityGuildTournamentNotify() => GuildTournamentSystem.GuildTournamentEnter.QueueNotice();
}

namespace Tobrellan.Game;

// Notices that other code asks for.
public partial class MainSceneManager
{
    public void CheckAutoShowBurgerIntroduceDialog()
    {
        if (DuvedeDevivDataMgr.Instance.CheckIsNeedAutoOpenIntroducePanel())
            Queue("DuvedeDevivEventFirstPanel");
    }

    [Pending] public void CheckAutoShowFlipCardPanel() { }
    public void CheckAutoOpenActivityGuildTournamentNotify() => GuildTournamentSystem.GuildTournamentEnter.QueueNotice();
}

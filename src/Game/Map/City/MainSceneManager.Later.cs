/*
 * Queues the notice of an event or of the flip cards when its data manager says so, and leaves the
 * tournament's notice to GuildTournamentEnter.
 */
namespace Tobrellan.Game;

// Notices that other code asks for.
public partial class MainSceneManager
{
    public void CheckAutoShowBurgerIntroduceDialog()
    {
        if (DuvedeDevivDataMgr.Instance.CheckIsNeedAutoOpenIntroducePanel())
            Queue("DuvedeDevivEventFirstPanel");
    }

    /// <summary>Once in a run.</summary>
    public void CheckAutoShowFlipCardPanel()
    {
        var cards = ActivityFlipCardDataMgr.Instance;
        if (!cards.CheckShowFlipCardPanel())
            return;
        // Cleared as the panel is queued, not when it is shown.
        cards.showFlipCardNotice = false;
        Queue(CommonDefine.Common.ActivityFlipCardPanel);
    }

    public void CheckAutoOpenActivityGuildTournamentNotify() => GuildTournamentSystem.GuildTournamentEnter.QueueNotice();
}

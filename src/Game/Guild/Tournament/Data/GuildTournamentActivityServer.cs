/*
 * Takes the server's answer about a tournament, saves it through PlayerRuntimeData and maps its
 * status text to a phase. SetValue holds back the next tournament while the known one is in
 * Reward. IsOld is true until a first answer arrives, since lookAgain starts at 0.
 */
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Which tournament there is, and when.</summary>
public class GuildTournamentActivityServer : DataLoadingAttribute<GuildTournamentActivityServer>
{
    public ActivityStatus ServerStatus;
    public bool PostponeNewActivity;   // the next one waits until this one's reward is taken
    public bool RedpointNewActivity;

    double lookAgain;

    /// <summary>A game that runs for days would never hear of the next tournament.</summary>
    public bool IsOld => lookAgain <= Global.GetServerUTcTimeStamp();

    public void RedpointNewActivitySetup(bool value)
    {
        // Listeners are notified of changes only, not of a repeated value.
        if (value == RedpointNewActivity)
            return;
        RedpointNewActivity = value;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GuildTournamentGetNewActivity);
    }

    public bool RedpointNewActivityStatus() => RedpointNewActivity;

    /// <summary>False when this answer is not taken and another one is on its way.</summary>
    public bool SetValue(GetTeamTournamentDataResult result)
    {
        var tournament = GuildTournamentManager.Instance;
        var known = PlayerRuntimeData.GetGuildTournamentActivityID();
        var isAnnounced = result.eventStatus?.Contains("ACTIVE", StringComparison.Ordinal) == true;   // also in "INACTIVE"
        lookAgain = Global.GetServerUTcTimeStamp() + GuildTournamentDefine.Define_DataPreservationTime;
        // With tournament 6 in Reward, an answer 7 "ACTIVE" is not stored: 6 is requested again by
        // force, and false keeps the caller from reporting success too early.
        if (result.eventId == known + 1 && tournament.ActivityStatus == ActivityStatus.Reward && isAnnounced)
        {
            PostponeNewActivity = true;
            tournament.ServerActivityDataAcquisition(known, true, null);
            return false;
        }
        // The reset has to come before the new data is saved below, or it would wipe it.
        if (result.eventId != known)
        {
            PlayerRuntimeData.ResetGuildTournamentData();
            if (isAnnounced && GuildManager.Instance.MainPanelGetMark() != GuildPanelMark.Tournament)
                RedpointNewActivitySetup(true);
        }
        PlayerRuntimeData.SetGuildTournamentActivityData(result);
        // Here the whole text must match, unlike in isAnnounced; null and unknown texts give None.
        ServerStatus = result.eventStatus switch
        {
            "INACTIVE" => ActivityStatus.Herald,
            "ACTIVE" => ActivityStatus.Active,
            "PENDING" => ActivityStatus.Clear,
            "RESULT_READY" => ActivityStatus.Reward,
            _ => ActivityStatus.None,
        };
        ActivityPanelNew.OnMap?.GuildTournamentSetup();
        return true;
    }

    public override void OnNoneExpand()
    {
        (ServerStatus, PostponeNewActivity, lookAgain) = (ActivityStatus.None, false, 0);
        RedpointNewActivitySetup(false);
    }
}

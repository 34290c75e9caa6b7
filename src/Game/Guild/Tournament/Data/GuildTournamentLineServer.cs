namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A whole pass of fetching.</summary>
public class GuildTournamentLineServer : DataLoadingAttribute<GuildTournamentLineServer>
{
    public bool LogSwitch;   // tells every answer in the log
    public double panelRefreshTimestamp;

    public void TimestampSetup() => panelRefreshTimestamp = Global.GetServerUTcTimeStamp() + GuildTournamentDefine.Define_DataPreservationTime;
    public void TimestampReset() => panelRefreshTimestamp = 0;

    /// <summary>Whether the lists are due to be fetched again.</summary>
    public bool TimestampStatus() => GuildTournamentManager.Instance.ActivityStatus switch
    {
        ActivityStatus.Show => false,
        ActivityStatus.Reward => true,
        _ => panelRefreshTimestamp <= Global.GetServerUTcTimeStamp(),
    };

    public override void OnNoneExpand() => TimestampReset();
}

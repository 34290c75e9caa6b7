namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The points on their way to the server.</summary>
public class GuildTournamentScoreServer : DataLoadingAttribute<GuildTournamentScoreServer>
{
    /// <summary>Stays as it was on entering a restaurant, so a level begun in time still counts.</summary>
    public bool isAllowUpload;

    public void AllowUploadSetup() => isAllowUpload = GuildTournamentManager.Instance.ActivityStatus == ActivityStatus.Active;
    public void AllowUploadReset() => isAllowUpload = false;
    public bool AllowUploadStatus() => isAllowUpload;

    /// <summary>The lists are old now.</summary>
    public void SetValue(int score) => GuildTournamentManager.Instance.DataLine.TimestampReset();

    public override void OnNoneExpand() => AllowUploadReset();
}

namespace Tobrellan.Game.GuildSystem;

/// <summary>How a guild takes newcomers, its score, and how much its members help each other.</summary>
public class GuildViewFacts : Component
{
    const int OpenText = 211517, CloseText = 200715;

    // From the template
    public Label TypeTxt = null!, LimitTxt = null!, ScoreTxt = null!, HelpsTxt = null!;

    public void Show(GuildInfoAttribute info)
    {
        TypeTxt.Text = GuildWords.Of(info.LimitType?.Contains(nameof(GuildInfoLimitType.Open)) != false ? OpenText : CloseText);
        LimitTxt.Text = $"{info.LimitStars}";
        ScoreTxt.Text = $"{info.Score}";
        HelpsTxt.Text = $"{info.WeeklyHelps}";
    }
}

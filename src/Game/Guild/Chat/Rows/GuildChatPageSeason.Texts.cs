/*
 * Finds the text number for a season's ticket: first in a fixed table, then from the battle pass,
 * and at last the one for mini seasons.
 */
namespace Tobrellan.Game.GuildSystem;

// What the ticket of each season is called. Those with two tickets, and the short one between them, go by the name on the pass.
public partial class GuildChatPageSeason
{
    /// <summary>
    /// FirstSeason is the season that stands at place 0 of the table.
    /// </summary>
    const int MiniSeason = 201239, FirstSeason = 2;

    /// <summary>
    /// The order is the key: each place is one season, so new entries belong at the end. Its 100
    /// entries cover seasons 2 to 101.
    /// </summary>
    static readonly int[] tickets =
    [
        200826, 200989, 200965, 201056, 201069, 201159, 201191, 201239, 201176, 201239, 201248, 201254,
        201299, 201239, 201339, 201239, 201352, 201239, 201361, 201239, 201385, 201239, 201366, 201239,
        201371, 201239, 400823, 400829, 201239, 400835, 400841, 201239, 400898, 400892, 201239, 400904,
        201239, 400910, 400917, 400923, 400932, 400938, 400944, 400950, 400968, 400974, 400980, 400986,
        400992, 400998, 403004, 403010, 403017, 403023, 403029, 403040, 403047, 403053, 403059, 403065,
        403072, 403084, 403090, 403096, 403109, 403116, 403122, 403129, 403135, 403142, 403148, 403160,
        403166, 403173, 403179, 403185, 403191, 403197, 201339, 403204, 403210, 403216, 403222, 403228,
        403234, 403240, 403246, 403252, 403259, 403269, 403276, 403282, 403288, 403295, 403301, 403307,
        403313, 403319, 403325, 403333,
    ];

    /// <summary>
    /// Season 2 gives place 0 and 200826; season 9 gives place 7 and 201239. Season 1 (place -1)
    /// and season 102 (place 100) lie outside, so the pass is asked, and an answer of 0 or less
    /// falls back to MiniSeason.
    /// </summary>
    public static int GetSeasonLanguageId(int seasonId) =>
        seasonId - FirstSeason is >= 0 and var place && place < tickets.Length ? tickets[place]
        : BattlePassActivity.Instance.TitleTextOf(seasonId) is > 0 and var name ? name
        : MiniSeason;
}

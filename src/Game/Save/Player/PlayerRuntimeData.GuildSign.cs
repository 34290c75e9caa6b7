using System.Globalization;

namespace Tobrellan.Game;

// Which boxes of the guild's sign-in are claimed today
public static partial class PlayerRuntimeData
{
    const int GuildSignBoxes = 5;

    /// <summary>Of the boxes that count as claimed.</summary>
    public static DateTime? GuildSignDay =>
        DateTime.TryParse(Read(save => save.GuildSignLastOpenTime), CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;

    public static bool IsGuildSignBoxClaimed(int box) => Read(save => save.GuildSignIsGetReward)?.ElementAtOrDefault(box) == true;

    /// <summary>All claimed ones as bits, this one included.</summary>
    public static int ClaimGuildSignBox(int box)
    {
        Write(save =>
        {
            save.GuildSignIsGetReward![box] = true;
            save.GuildSignStageClaimed |= 1 << box;
        });
        return Read(save => save.GuildSignStageClaimed, 0);
    }

    /// <summary>Forgets the claims of another day, and those that an old save does not have.</summary>
    public static void BeginGuildSignDay(DateTime now)
    {
        if (GuildSignDay?.Date != now.Date || Read(save => save.GuildSignIsGetReward) is not { Count: GuildSignBoxes })
        {
            Write(save => (save.GuildSignIsGetReward, save.GuildSignStageClaimed, save.GuildSignLastOpenTime) =
                ([.. new bool[GuildSignBoxes]], 0, now.ToString(CultureInfo.InvariantCulture)));
        }
    }
}

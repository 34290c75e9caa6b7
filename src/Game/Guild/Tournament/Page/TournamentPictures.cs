using static Tobrellan.Game.GuildTournamentSystem.GuildTournamentDefine;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>The pictures and names of leagues, aims and prizes.</summary>
static class TournamentPictures
{
    const int Medals = 3, Boxes = 4;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public static Sprite? Board(int league) => OfLeague(Define_Image_Prefix_Board, league);
    public static Sprite? Badge(int league) => OfLeague(Define_Image_Prefix_Badge, league);
    public static Sprite? Introduction(int league) => OfLeague(Define_Image_Prefix_Introduce, league);
    public static Sprite? Box(int rank) => Load($"{Define_Image_Prefix_Box}{Math.Clamp(rank, 1, Boxes)}.png");
    public static string NameOf(int league) => Words.Of(Tournament.DataLeagueNameDict.GetValueOrDefault(league));

    /// <summary>Null without an aim.</summary>
    public static Sprite? Aim => OfAim(Define_Image_Path_Aim);

    /// <summary>The button on the map tells only of guests and dishes.</summary>
    public static Sprite? EnterAim => Tournament.ActivityAim == ActivityAim.Victory ? null : OfAim(Define_Image_Path_Enter_Aim);

    /// <summary>A medal for the first three, a number for all others, "?" for who is in no list.</summary>
    public static void ShowRank(int place, Image medal, Label number)
    {
        var rank = place + 1;
        medal.Object.Shown = rank is >= 1 and <= Medals;
        number.Object.Shown = !medal.Object.Shown;
        if (medal.Object.Shown)
            medal.Sprite = Load($"Assets/Guild/Textures/AssetBundle/Rank/guild_rank_{rank}.png");
        else
            number.Text = rank > 0 ? $"{rank}" : "?";
    }

    // Without a league yet: the first.
    static Sprite? OfLeague(string path, int league) => Load(string.Format(path, Math.Clamp(league, 1, Define_LeagualevelMax)));

    static Sprite? OfAim(string path) => Tournament.ActivityAim is var aim and not ActivityAim.None ? Load(string.Format(path, $"{aim}".ToLowerInvariant())) : null;

    static Sprite? Load(string path) => AssetsManager.LoadSpriteFromSpriteAtlas(path);
}

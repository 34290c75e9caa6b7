/*
 * Holds the limits and asset paths of the tournament and roots its inheritance chain as Singleton
 * of GuildTournamentManager, which is where Instance comes from. The paths are constants built on
 * two private folder prefixes, so a moved folder is changed in one place.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public class GuildTournamentDefine : Singleton<GuildTournamentManager>
{
    public const int Define_LeagualevelMax = 7;
    /// <summary>
    /// Also sets when to ask for a new tournament: an answer at 1000 is old from 1300 on.
    /// </summary>
    public const int Define_DataPreservationTime = 300;   // seconds that the lists stay good

    const string Home = "Assets/Activity/GuildTournament/";
    const string Pictures = Home + "Textures/AssetBundle/";

    public const string Define_Prefab_Enter = Home + "AssetBundle/GuildTournamentEnter.prefab";
    public const string Define_Prefab_Page_Plank = Home + "AssetBundle/GuildTournamentPagePlank.prefab";
    public const string Define_Prefab_Page_Guild = Home + "AssetBundle/GuildTournamentPageGuild.prefab";
    public const string Define_Prefab_Page_Player = Home + "AssetBundle/GuildTournamentPagePlayer.prefab";
    /// <summary>
    /// Has neither placeholder nor extension: the rest of the file name is appended, while the {0}
    /// paths go through formatting.
    /// </summary>
    public const string Define_Image_Prefix_Box = Pictures + "Box/guildtournament_box_";
    public const string Define_Image_Prefix_Board = Pictures + "Plank/guildtournament_plank_{0}.png";
    public const string Define_Image_Prefix_Badge = Pictures + "Badge/guildtournament_badge_{0}.png";
    public const string Define_Image_Prefix_Introduce = Pictures + "Introduce/guildtournament_introduce_{0}.png";
    public const string Define_Image_Prefix_Arrows_Up = Pictures + "Arrows/guildtournament_arrows_up.png";
    public const string Define_Image_Prefix_Arrows_Down = Pictures + "Arrows/guildtournament_arrows_down.png";
    public const string Define_Image_Path_Aim = Pictures + "Aim/guildtournament_aim_{0}.png";
    public const string Define_Image_Path_Enter_Aim = Pictures + "Enter/guildtournament_enter_{0}.png";
}

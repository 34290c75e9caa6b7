/*
 * Builds folder paths from the platform's pack, temporary and data folders; the properties end in
 * a slash, so a file name can be appended directly.
 */
namespace Tobrellan.Game;

/// <summary>Folders of the player's and the game's files.</summary>
public static class DmPath
{
    public const string ConfigureDictName = "Configure";
    public const string ABDictName = "assetbundles";

    public static string ConfigureABData => Assets.PacksFolder + "/ConfigureABData/";
    public static string ConfigurePath => Assets.PacksFolder + "/Configure/";
    /// <summary>
    /// Relative, unlike the other properties, which start from a folder of Assets or Files.
    /// </summary>
    public static string AbShortVersionPath => $"{ABDictName}/{CommonDefine.Common.SystemName}/";
    public static string PhotoPath => Files.Temp + "/";
    public static string ResourcePath => Assets.PacksFolder + "/";
    public static string SavePath => Files.Data + "/";
}

/*
 * Keeps the fixed strings of the game in one place: separators, dates, and names of scenes, tags,
 * files, layers and assets. All are constants without state, and callers join the pieces
 * themselves. Because the compiler copies a constant into the code that uses it, other assemblies
 * must be rebuilt after a change. Names of scenes, tags, layers and assets must match the project
 * letter for letter, and the compiler does not check that.
 */
namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    // Separators
    public const string DefTableDiva = ";";
    public const string DefCSVItemDiva = ",";
    public const string DefOldVersionDiva = ".";

    // Dates
    public const string InvalidTimeStamp = "00/00/0000 00:00:00";
    /// <summary>
    /// A real date, unlike the one above with its month and day 0, which no DateTime can hold. Day
    /// and month are both 01, so either order reads the same.
    /// </summary>
    public const string DefTimeStamp = "01/01/2000 00:00:00";
    /// <summary>
    /// Year first, so such texts sort by time; the two stamps above do not have this form. The
    /// colon stands for the culture's time separator, so use the invariant culture where the text
    /// must be the same everywhere.
    /// </summary>
    public const string DateTimeFormat = "yyyy-MM-dd HH:mm:ss";
    /// <summary>
    /// Being constant, this null can also serve as a default argument.
    /// </summary>
    public const string? InvalidString = null;

    // Scene names
    public const string GameStartupScene = "StartUp";
    public const string GameLoadingScene = "Loading";
    public const string GameWorldMapName = "WorldMap";
    public const string YachtSceneName = "Home";
    /// <summary>
    /// A beginning to which a number is added: with 1 it gives GameScene1Name.
    /// </summary>
    public const string GameScenePreName = "GameScene";
    public const string GameScene1Name = "GameScene1";
    public const string CityScenePreName = "City";
    public const string ActivityScenePreName = "ActivityMap";

    // Tags
    public const string HomeItemTag = "HomeItem";
    public const string BGCameraTag = "BGCamera";
    public const string UICameraTag = "UICamera";

    // File names
    public const string PlayerSaveFileName = "DmPlayerSave.save";
    /// <summary>
    /// Shares its stem with the save file; only the ending tells the two apart.
    /// </summary>
    public const string TemplateSaveFileName = "DmPlayerSave.template";
    public const string VersionFileName = "version.ini";
    public const string AssetFilesName = "assetinfos.ini";

    // Suffixes
    public const string PrefabSuffix = ".prefab";
    public const string PngSuffix = ".png";
    public const string JpgSuffix = ".jpg";
    public const string AudioSuffix = ".mp3";
    public const string Spriteatlas = ".spriteatlas";
    public const string HTTPPrefix = "https://";

    // Sorting layers
    public const string SortLayerBackground = "DmBackgroundLayer";
    public const string SortLayerCustomer = "DmCustomerLayer";
    public const string SortLayerForeground = "DmForegroundLayer";
    public const string SortLayerContainer = "DmContainerLayer";
    public const string SortLayerProduct = "DmProductLayer";
    /// <summary>
    /// Fly puts items on this layer, so renaming it touches their flight too.
    /// </summary>
    public const string SortLayerUI = "DmUILayer";
    public const string SortLayerBeginnerGuide = "DmBeginnerGuideLayer";

    // Asset paths
    public const string PersonalPhotoPath = "Assets/CommonPanel/Texture/Profile/Photos/";
    public const string DynamicPhotoPath = "Assets/Extend/Prefab/AvatarPrefab/Avatar/";
    public const string DynamicItemPath = "Assets/Extend/Prefab/AvatarPrefab/DynamicItem/";
    /// <summary>
    /// Ends within the file name, not with a slash like the paths around it: what is added
    /// completes "Frame_".
    /// </summary>
    public const string PersonalFramePath = "Assets/CommonPanel/Texture/Profile/Frames/Frame_";
    public const string PropItemIconPath = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/";
    public const string PropItemBigIconPath = "Assets/Common/Textures/PropIcons/Icons/Prop/BigProp/";
    public const string ActivityYachtSkinsPath = "Assets/Home/ActivityHome/HomeItems/ActivitySkins/";
    public const string ActivityYachtIconPath = "Assets/Home/ActivityHome/HomeItems/ActivityIcons/";
    public const string ActivityYachtEventIconPath = "Assets/Home/ActivityHome/HomeItems/EventIcons/";
    public const string ActivityYachtPrefabPath = "Assets/Home/Prefabs/ActivityYachtDecoItem/";
    /// <summary>
    /// Also the beginning of a file name, so the rest follows without a slash.
    /// </summary>
    public const string GuildSignIconPath = "Assets/Guild/Textures/AssetLocal/Sign/Lihe";

    // Shop labels
    public const string constShopLabelBundle = "Bundle";
    public const string constShopLabelDiamon = "Diamon";
    public const string constShopLabelGameFail = "GameFail";

    // Name input
    public const string FobiddenChars = "";
}

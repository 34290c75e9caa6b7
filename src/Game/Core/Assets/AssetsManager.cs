namespace Tobrellan.Game;

/// <summary>Hands out the game's templates, pictures and texts, and knows which content is there.</summary>
public partial class AssetsManager : Singleton<AssetsManager>
{
    public const string DefultpackageName = HotUpdaterConfigHelper.DefaultPackageName;
    public const string ConfigureName = HotUpdaterConfigHelper.ConfigLabel;

    const string TimedHeart = "_10050";   // in the names of the pictures of endless hearts

    /// <summary>Something of the next scene cannot be loaded; the loading screen then goes elsewhere.</summary>
    public static bool IsLoadFailed;

    /// <summary>Asks the content server what is new. Without an answer the game goes on with what it has.</summary>
    public Task Init() => AssetUpdateHelper.TryUpdateCatalog();

    // Loading

    public static T? Load<T>(string path) where T : class => Assets.Load<T>(path);

    public static SceneObject? Load(string path) => Assets.Load<SceneObject>(path);

    public static T? LoadAsset<T>(string key) where T : class => Assets.Load<T>(key);

    /// <summary>A waiting copy of the template, else a new one below the parent.</summary>
    public static SceneObject? LoadInstance(string path, SceneObject? parent = null) =>
        GetInstanceFromPool(path) ?? Load(path)?.Copy(parent);

    public static SceneObject? GetInstanceFromPool(string path) =>
        PoolManager.Instance.GetSpawnPool(path) is { } pool && GetAssetNameByPath(path) is { } name ? pool.Spawn(name) : null;

    public static string? GetAssetNameByPath(string path)
    {
        var start = path.LastIndexOf('/') + 1;
        var end = path.LastIndexOf('.');
        if (end >= start)
            return path[start..end];
        Log.Warn($"GetAssetNameByPath  Error By Path : {path} Exception: no ending");
        return null;
    }

    public static bool IsResource(string path) => !path.StartsWith("assets", StringComparison.Ordinal);

    public static bool CheckAssetExist(string path) => Assets.Has(path);

    public static Sprite? LoadSpriteFromSpriteAtlas(string spritePath) => Assets.Load<Sprite>(InLanguage(spritePath));

    // Endless hearts have their time written on them.
    static string InLanguage(string picture) =>
        LanguageManager.Instance.CurrentLanguage == LanguageType.ChineseSimplified && picture.Contains(TimedHeart, StringComparison.Ordinal)
            ? picture.Replace(".png", "-zh.png", StringComparison.Ordinal)
            : picture;

    public static Sprite? LoadSpriteFromSpriteAtlas(string spriteAtlasPath, string spriteName) => Assets.Load<Atlas>(spriteAtlasPath)?[spriteName];

    /// <summary>The files of all tables, in the order of their names.</summary>
    public static List<string?> LoadAllConfigureAssets() => Assets.WithLabel(ConfigureName).ConvertAll(Assets.Load<string>);

    /// <summary>Nothing is thrown away here: when memory is full, the pictures go that were not drawn for longest.</summary>
    public void Release() => UnloadUnusedAssets();

    public static void UnloadUnusedAssets() { }

    // What is there

    public static bool CheckAssetNeedDownload(string tag) => ContentPackage.Lacks(tag);

    public static bool CheckAssetNeedDownload(IEnumerable<string> keys) => keys.Any(ContentPackage.Lacks);

    public static bool IsExistAB(string abName) => !CheckAssetNeedDownload(abName);

    public static bool IsExistABs(IEnumerable<string> abNames) => !CheckAssetNeedDownload(abNames);

    public static bool IsExistGameSceneRes(int shopType) => IsExistABs(GetRestaurantLabels(shopType));

    public static List<string> GetRestaurantLabels(int shopType) => CommonDefine.Common.CheckIsActivityRegion(shopType)
        ? FestivalActivityData.Instance.GetRestaurantAssetBundleName(shopType)
        : GetGameSceneNameAndCityRT(shopType);

    public static bool IsExistActivityMapABs() => IsExistABs(GetExtendABNames(true));
}

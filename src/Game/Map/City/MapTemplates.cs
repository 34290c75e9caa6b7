namespace Tobrellan.Game;

/// <summary>Most of what a map shows may be missing: then its step is left out.</summary>
static class MapTemplates
{
    public const string Folder = "Assets/Common/Prefab/Map/";

    public static SceneObject? Make(string path, SceneObject? parent) =>
        parent != null && AssetsManager.CheckAssetExist(path) ? AssetsManager.LoadInstance(path, parent) : null;

    public static Sprite? PropIcon(string name) => AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/{name}.png");
}

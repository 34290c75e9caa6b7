namespace Tobrellan.Game;

/// <summary>Shows the running season's own picture of that name. A season without one looks like the first.</summary>
public sealed class SeasonPicture : Component
{
    const string Pictures = "Assets/Activity/BattlePassEvent/BattlePass_";
    const string FirstSeason = "103";

    public string Picture = "";

    public override void OnShow() => Get<Image>()!.Sprite = Find(Picture);

    public static Sprite? Find(string name)
    {
        var own = $"{Pictures}{BattlePassActivity.Instance.ThemePart}/Dynamic/{name}.png";
        return AssetsManager.LoadSpriteFromSpriteAtlas(AssetsManager.CheckAssetExist(own) ? own : $"{Pictures}{FirstSeason}/Dynamic/{name}.png");
    }
}

using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The picture of a reward. Gold looks different in every city.</summary>
public static class PropIcon
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";

    /// <summary>The selected city; event maps use the gold of the newest one.</summary>
    public static int GoldCity =>
        CommonDefine.Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld) ? PlayerRuntimeData.CanSelectWorld() : PlayerRuntimeData.PlayerSelectedWorld;

    public static Sprite? ById(int prop, int city) => Load(prop, city, $"prop_{prop}");

    /// <summary>As the booster table names it, which may change with the season.</summary>
    public static Sprite? InUse(int prop, int city) =>
        Load(prop, city, CDManager.Data<BoosterInfoTable>() is { } table && table.GetInfoItem(prop) is not null ? table.GetPropUseImgByID(prop) : $"prop_{prop}");

    public static Sprite? Big(int prop) => AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}Prop/BigProp/prop_big_{prop}.png");

    static Sprite? Load(int prop, int city, string name) =>
        AssetsManager.LoadSpriteFromSpriteAtlas(prop == (int)EProp.EP_PropGolds ? $"{Icons}Gold/{city}.png" : $"{Icons}Prop/Normal/{name}.png");
}

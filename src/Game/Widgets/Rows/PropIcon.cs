using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The picture of a reward. Gold looks different in every city.</summary>
public static class PropIcon
{
    /// <summary>Gifts of gold go to the newest city.</summary>
    public static int GoldCity => PlayerRuntimeData.CanSelectWorld();

    /// <summary>Of gold that the player has just got, before its coins have arrived.</summary>
    public static int ComingGoldCity => PlayerRuntimeData.ChangeGoldsNum > 0 ? PlayerRuntimeData.ChangeGoldsCity : GoldCity;

    /// <summary>What is earned and spent is the selected city's; event maps use the gold of the newest one.</summary>
    public static int OwnGoldCity =>
        CommonDefine.Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld) ? PlayerRuntimeData.CanSelectWorld() : PlayerRuntimeData.PlayerSelectedWorld;

    /// <summary>Avatars share one.</summary>
    public static Sprite? ById(int prop, int city) =>
        Assets.Has($"{CommonDefine.Common.PropItemIconPath}prop_{prop}.png") ? Load(prop, city, $"prop_{prop}") : InUse(prop, city);

    /// <summary>As the booster table names it, which may change with the season.</summary>
    public static Sprite? InUse(int prop, int city) =>
        Load(prop, city, CDManager.Data<BoosterInfoTable>() is { } table && table.GetInfoItem(prop) is not null ? table.GetPropUseImgByID(prop) : $"prop_{prop}");

    static Sprite? Load(int prop, int city, string name) => LevelIcons.Load(prop == (int)EProp.EP_PropGolds ? $"Gold/{city}" : $"Prop/Normal/{name}");
}

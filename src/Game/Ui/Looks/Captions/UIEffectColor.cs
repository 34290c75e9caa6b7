/*
 * Takes its numbers from BtnColorType, so that a style can be cast to int and back without a
 * table.
 */
namespace Tobrellan.Game.UIEffectDefine;

/// <summary>The styles of <see cref="BtnColorType"/> that text effects know, and two of their own.</summary>
public enum UIEffectColor
{
    Green = (int)BtnColorType.Green,
    Red = (int)BtnColorType.Red,
    Blue = (int)BtnColorType.Blue,
    Yellow = (int)BtnColorType.Yellow,
    Grey = (int)BtnColorType.Grey,
    None = (int)BtnColorType.None,
    PanelTitle = (int)BtnColorType.PanelTitle,
    ShopTitltYellow = (int)BtnColorType.ShopTitltYellow,
    ShopTitleGrey = (int)BtnColorType.ShopTitleGrey,
    WorldTitlePurple = (int)BtnColorType.WorldTitlePurple,
    KrJpPanelTitle = (int)BtnColorType.KrJpPanelTitle,
    EarthCityTip = (int)BtnColorType.EarthCityTip,
    DifficultLevel = (int)BtnColorType.DifficultLevel,
    /// <summary>
    /// Without a number of their own these two count on from DifficultLevel (12) to 13 and 14;
    /// UIEffectForText catches both before it calls its base.
    /// </summary>
    GuildToggleOn,
    GuildToggleFalse,
}

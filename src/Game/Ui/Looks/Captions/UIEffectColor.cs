namespace Tobrellan.Game.UIEffectDefine;

public enum UIEffectColor
{
    Green,
    Red,
    Blue,
    Yellow,
    Grey,
    None,
    PanelTitle,
    ShopTitltYellow,
    ShopTitleGrey,
    WorldTitlePurple,
    KrJpPanelTitle,
    EarthCityTip,
    DifficultLevel,
    GuildToggleOn,
    GuildToggleFalse,
}

/*
 * Numbers the caption styles by position, so an entry put in between renumbers those after it.
 */
namespace Tobrellan.Game;

public enum BtnColorType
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
    GrowthPackage,
    FlipCardGrey,
    FlipCardDiam,
    FlipCardVideo,
}

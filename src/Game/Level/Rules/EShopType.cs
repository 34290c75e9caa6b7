namespace Tobrellan.Game;

/// <summary>Restaurants by the number that levels call their region. Those above 699 belong to events.</summary>
public enum EShopType
{
    EST_CupCake = 1,
    EST_BeefSteak = 2,
    EST_SeaFood = 3,
    EST_Snack = 4,
    EST_FriedFish = 5,
    EST_Breakfast = 6,
    EST_AfternoonTea = 7,
    EST_NightSnack = 8,
    EST_DessertShop = 9,
    EST_MordingTea = 10,
    EST_ItalyRelish = 11,
    EST_Pizza = 12,
    EST_ItalyIce = 13,
    EST_JpSushi = 14,
    EST_JpNoodle = 15,
    EST_JpWine = 16,
    EST_JpSpring = 17,
    EST_ParisFlavour = 18,
    EST_ParisBreakfast = 19,
    EST_FrenchUpscale = 20,
    EST_ParisSeine = 21,
}

namespace Tobrellan.Game.ConfigureTable;

/// <summary>Kinds of props; screens know more of them by number.</summary>
public enum EItemType
{
    IT_UsableGameScene = 1,
    IT_UsableBeforeInGameScene = 2,
    IT_UsableAtSettlment = 3,
    IT_Resource = 4,
    IT_SuperHeart = 5,
    IT_DiamondsBag = 6,
    IT_InfiniteSpeedUp = 9,
    IT_InfiniteNoBurn = 10,
    IT_InfiniteOrganicFood = 11,
    IT_InfiniteFreezeCombo = 12,
}

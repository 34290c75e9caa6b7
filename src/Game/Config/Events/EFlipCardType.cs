/*
 * Numbers the flip card settings from 1 without gaps; E_TypeCount is one above the last, so nine
 * settings precede it.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EFlipCardType
{
    E_DiamSpendCount = 1,
    E_VideoLimitCount = 2,
    E_PoolCardCount = 3,
    E_CoinSpendCount = 4,
    E_PoolTypeKey = 5,
    E_PoolRepeat = 6,
    E_OpenPoolWeight = 7,
    E_ShowCoinPercent = 8,
    E_CityLevelMaxIngot = 9,
    E_TypeCount = 10,
}

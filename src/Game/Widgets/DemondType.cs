namespace Tobrellan.Game;

/// <summary>What flies to the level's target.</summary>
public enum DemondType
{
    Gold = 0,
    Good = 1,
    Dish = 2,
    RainbowHeart = 7,
}

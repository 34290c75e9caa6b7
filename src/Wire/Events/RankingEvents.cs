namespace Tobrellan.Game.TobrellanApi;

/// <summary>The ranked events that the server knows by name.</summary>
public static class RankingEvents
{
    public const string FruitRun = "fruitrun";
    public const string RainbowRush = "rainbowrush";
    public const string SuperChef = "superchef";
}

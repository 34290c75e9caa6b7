namespace Tobrellan.Game;

public static partial class GameModeBase
{
    /// <summary>The restaurant; 0 outside a level.</summary>
    public static int ShopType { get; set; }
}

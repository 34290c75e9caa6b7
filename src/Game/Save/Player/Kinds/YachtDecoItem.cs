namespace Tobrellan.Game;

/// <summary>A decoration as it was bought.</summary>
public sealed class YachtDecoItem
{
    public int yachtDecoIndex;
    public int skinID;
    public int itemID;
}

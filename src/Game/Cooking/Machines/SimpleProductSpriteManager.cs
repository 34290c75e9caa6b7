namespace Tobrellan.Game;

/// <summary>A machine that shows what it does in pictures.</summary>
public partial class SimpleProductSpriteManager : BaseProductManager
{
    public enum SSpriteType
    {
        SST_Work = 0,
        SST_Done = 1,
    }
}

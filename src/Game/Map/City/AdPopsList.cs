namespace Tobrellan.Game;

public static class AdPopsList
{
    /// <summary>Drawn and not yet claimed. They come back on every map until the game ends.</summary>
    public static List<AdPopStruct> m_AdPopsInfoList = [];
}

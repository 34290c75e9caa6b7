namespace Tobrellan.Game.TobrellanApi;

/// <summary>The settings of a mixed gift pack.</summary>
public class MixGiftData
{
    public int frameId { get; set; }
}

namespace Tobrellan.Game.TobrellanApi;

/// <summary>A step of the golden hat.</summary>
public class Stage
{
    public int hats { get; set; }
    public Dictionary<string, int>? rewards { get; set; }
}

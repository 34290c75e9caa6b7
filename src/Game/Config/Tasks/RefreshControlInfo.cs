namespace Tobrellan.Game.ConfigureTable;

/// <summary>The n-th row tells how often section n gets a new activity level.</summary>
public sealed class RefreshControlInfo
{
    public int brushgroup { get; set; }
    public int cdtime { get; set; }   // seconds
    public int count { get; set; }
}

namespace Tobrellan.Game.ConfigureTable;

/// <summary>When a button of the menus opens.</summary>
public sealed class UnOpenFuncInfo
{
    public int id { get; set; }
    public int mapID { get; set; }   // a city
    public int levels { get; set; }   // -1: hidden, -99: locked for good
}

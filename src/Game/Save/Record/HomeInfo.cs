namespace Tobrellan.Game.DremloFile;

/// <summary>The yacht in saves of older versions.</summary>
public sealed class HomeInfo
{
    public int LastActivieRoom { get; set; } = 1;
    public List<HomeItem> HomeItems { get; set; } = [];
}

public sealed class HomeItem
{
    public int ID { get; set; }
    public int UsingSkin { get; set; } = -1;   // from 1; -1 or 65535: none
    public List<int>? Skins { get; set; } = [];
    public int Status { get; set; }
    public int Count { get; set; }   // free spins of the slot machine
}

namespace Tobrellan.Game.ConfigureTable;

public sealed class DuvedeDevivReward
{
    public int itemId { get; set; }
    public int param { get; set; }
}

/// <summary>A reward point of the burger event.</summary>
public sealed class DuvedeDevivInfo
{
    public int id { get; set; }
    public int check { get; set; }   // score
    public int avatar { get; set; }   // 0: none
    public int textId { get; set; }
    public List<DuvedeDevivReward> items { get; set; } = [];
}

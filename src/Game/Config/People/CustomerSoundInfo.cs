namespace Tobrellan.Game.ConfigureTable;

/// <summary>Numbers of the voices.</summary>
public sealed class CustomerSound
{
    public int entered { get; set; }   // number of a voice, 0: silent
    public int served { get; set; }
    public int leave { get; set; }
}

/// <summary>What a special customer does.</summary>
public sealed class CustomerEffect
{
    public int tipIncrease { get; set; }   // tenths
    public List<int> hideDishes { get; set; } = [];   // seconds that an order is seen, seconds that it is hidden
}

/// <summary>A kind of customer.</summary>
public sealed class CustomerSoundInfo
{
    public int id { get; set; }
    public int specialCustomer { get; set; }   // 1: may come by chance
    public CustomerEffect? effect { get; set; }
    public CustomerSound? sound { get; set; }
}

namespace Tobrellan.Game.ConfigureTable;

public sealed class MixGiftPackRewards
{
    public int Id;
    public int Amount;

    public MixGiftPackRewards()
    {
    }

    public MixGiftPackRewards(int id, int amount)
    {
        Id = id;
        Amount = amount;
    }
}

/// <summary>A slot of the mix and match pack.</summary>
public sealed class MixGiftInfo
{
    public int Pos { get; set; }
    public string ProductId { get; set; } = "";
    public double Discount { get; set; }   // fraction that is paid
    public MixGiftPackRewards BasicRewards { get; set; } = new();
    public List<MixGiftPackRewards> AlternateRewards { get; set; } = [];
}

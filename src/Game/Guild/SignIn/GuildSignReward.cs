namespace Tobrellan.Game.GuildSystem;

/// <summary>What a member gets for signing in, by the tier.</summary>
public static class GuildSignReward
{
    const int Diamonds = 100401, Snack = 100101;

    static readonly (int Id, int Count)[][] tiers = [[(Diamonds, 1)], [(Diamonds, 3), (Snack, 1)], [(Diamonds, 10)]];

    /// <summary>Empty for a tier that does not exist.</summary>
    public static (int Id, int Count)[] Of(int tier) => tier is >= 1 and <= 3 ? tiers[tier - 1] : [];

    public static void Grant(int tier)
    {
        foreach (var (id, count) in Of(tier))
            PropManager.AddProp(id, count, false);
    }
}

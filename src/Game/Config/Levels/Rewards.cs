/*
 * Holds the payout of one level. LevelInfoTable rewrites diamond and festivalToken when a level is
 * looked up, so they can differ from the loaded numbers.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>What a won level pays.</summary>
public sealed class Rewards
{
    public int diamond { get; set; }
    public int diamondDrop { get; set; }   // 0: never, 100: always
    public int goldCard { get; set; }   // keys
    public int star { get; set; }
    public int festivalToken { get; set; }

    /// <summary>
    /// Copies the numbers as they are now, after any such rewrite.
    /// </summary>
    public static Rewards DeepClone(Rewards rewards) => new()
    {
        diamond = rewards.diamond,
        diamondDrop = rewards.diamondDrop,
        goldCard = rewards.goldCard,
        star = rewards.star,
        festivalToken = rewards.festivalToken,
    };
}

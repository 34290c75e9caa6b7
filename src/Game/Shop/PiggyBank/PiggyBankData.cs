/*
 * Plain data of the piggy bank activity; its settings may be null.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

public sealed class PiggyBankData
{
    public double close { get; set; }   // Unix seconds
    public int stock { get; set; }
    public bool isBought { get; set; }
    public PiggyBankInfo? piggyBankInfo { get; set; }
}

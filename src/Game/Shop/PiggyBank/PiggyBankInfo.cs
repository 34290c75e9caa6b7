/*
 * Plain settings of the piggy bank activity; a product is a struct, so changing one read from the
 * list changes only a copy.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

public sealed class PiggyBankInfo
{
    public string? startDate { get; set; }
    public string? endDate { get; set; }
    public int model { get; set; }
    public bool isForce { get; set; }
    public int rate { get; set; }
    public int max { get; set; }
    public List<PiggyBankProduct>? products { get; set; }
}

public struct PiggyBankProduct
{
    public string? name { get; set; }
    public int min { get; set; }
    public int textId { get; set; }
}

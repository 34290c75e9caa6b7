/*
 * Carries a region, a probability and optional weights by string key.
 */
namespace Tobrellan.Game.SpecialCustomerTest;

public class SpecialCustomerTestConfigure
{
    public int region { get; set; }
    public int specialCusProbability { get; set; }
    public Dictionary<string, int>? specialCusWeight { get; set; }
}

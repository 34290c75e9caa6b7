/*
 * Returns null for every region, so callers need a path without test data.
 */
namespace Tobrellan.Game.SpecialCustomerTest;

/// <summary>Other chances for special customers, for some players.</summary>
[Pending]
public partial class CustomerDDNATestManager : Singleton<CustomerDDNATestManager>
{
    public SpecialCustomerTestData? GetSpecialCustomerTestData(int region) => null;
}

public sealed class SpecialCustomerTestData
{
    public int specialCusProbability { get; set; }
    /// <summary>
    /// May be null, apart from being empty; test it before looking up a weight.
    /// </summary>
    public Dictionary<string, int>? specialCusWeight { get; set; }
}

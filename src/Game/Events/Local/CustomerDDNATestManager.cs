/*
 * Takes settings for special guests by region from a message and hands them out on request.
 * CheckSpecialCustomerTestMessage fills the dictionary and sets the flag last;
 * GetSpecialCustomerTestData answers only when that flag is set.
 */
using System.Text.Json;

namespace Tobrellan.Game.SpecialCustomerTest;

public sealed class SpecialCustomerTestData
{
    public List<SpecialCustomerTestConfigure>? specialCusTestConfigure { get; set; }
}

/// <summary>Tries another chance and choice of special guests in some restaurants. The first news of a run holds until its end.</summary>
public partial class CustomerDDNATestManager : Singleton<CustomerDDNATestManager>
{
    public const string SPECIALCUSTOMER_TEST_KEY = "specialCustomerTest";

    public bool specialCustomerABTest;
    public Dictionary<int, SpecialCustomerTestConfigure>? specialCusTestConfigureDic;

    public void CheckSpecialCustomerTestMessage(Dictionary<string, object> gameParameters)
    {
        // Once the dictionary exists, later messages are ignored.
        if (specialCusTestConfigureDic is not null || !gameParameters.TryGetValue(SPECIALCUSTOMER_TEST_KEY, out var value))
            return;
        try
        {
            // Runs before the dictionary is created: a message that cannot be read leaves it null,
            // and a later one is still tried.
            var test = JsonSerializer.Deserialize<SpecialCustomerTestData>($"{value}", TobrellanApi.WireJson.Options)?.specialCusTestConfigure ?? throw new JsonException("It names no restaurant");
            specialCusTestConfigureDic = [];
            foreach (var region in test)
                specialCusTestConfigureDic.Add(region.region, region);
            specialCustomerABTest = true;
        }
        catch (Exception problem) when (problem is JsonException or ArgumentException)
        {
            DataAnalysis.RecordLogMessage($"The test of special guests is not valid ({problem.Message}): {value}");
        }
    }

    /// <summary>
    /// Null means no test for this region, either because none is running or because the region is
    /// not listed.
    /// </summary>
    public SpecialCustomerTestConfigure? GetSpecialCustomerTestData(int region) => specialCustomerABTest ? specialCusTestConfigureDic?.GetValueOrDefault(region) : null;
}

using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Events that have no remote key of their own. Their settings come with the keys, and are handed over when a city map is made.</summary>
public static class GameParameters
{
    static readonly (string Name, Action<string> Take)[] receivers =
    [
        .. HubEntries.Everything.Select(static entry => entry.Parameter).OfType<(string, Action<string>)>(),
        (SpecialCustomerTest.CustomerDDNATestManager.SPECIALCUSTOMER_TEST_KEY, static text => SpecialCustomerTest.CustomerDDNATestManager.Instance.CheckSpecialCustomerTestMessage(new() { [SpecialCustomerTest.CustomerDDNATestManager.SPECIALCUSTOMER_TEST_KEY] = text })),
    ];

    public static void HandOver()
    {
        foreach (var (name, receive) in receivers)
        {
            if (RemoteConfigClient.Instance.Parameter(name) is not { } text)
                continue;
            try
            {
                receive(text);
            }
            catch (Exception problem) when (problem is JsonException or FormatException)
            {
                Log.Warn($"The game parameter \"{name}\" makes no sense: {problem.Message}");
            }
        }
    }
}

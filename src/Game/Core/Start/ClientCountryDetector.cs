using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Asks a service once from which country the player comes. Without an answer all stays as it was.</summary>
public class ClientCountryDetector
{
    const double Limit = 10;

    // The whole address holds the service's key, which stays out of the log.
    static string PublicAddress => Settings.Text("countryService") + "/json?fields=country,countryCode";
    static string IpTrackerServiceUrl => $"{PublicAddress}&key={Uri.EscapeDataString(Settings.Text("countryServiceKey"))}";

    public string CountryCode { get; private set; } = "";
    public string Country { get; private set; } = "";

    /// <summary>A whole answer has come.</summary>
    public bool IsReady { get; private set; }

    public async Task QueryCountryCodeAsync()
    {
        IsReady = false;
        var answer = await Web.Send(new WebRequest(IpTrackerServiceUrl), Limit);
        if (!answer.Ok)
        {
            Log.Info($"The country could not be asked for: {(answer.Error != "" ? answer.Error : $"HTTP {answer.Status}")}, URL: {PublicAddress}");
            return;
        }
        try
        {
            Take(JsonSerializer.Deserialize<Dictionary<string, string>>(answer.Text));
        }
        catch (JsonException problem)
        {
            Log.Info("The country's code is unreadable: " + problem.Message);
        }
    }

    void Take(Dictionary<string, string>? place)
    {
        if (place is null || !place.TryGetValue("countryCode", out var code) || !place.TryGetValue("country", out var name))
            return;
        (CountryCode, Country, IsReady) = (code, name, true);
    }
}

using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Tells the country that the device is set to.</summary>
static class CountryService
{
    static readonly Dictionary<string, string> names = new()
    {
        ["US"] = "United States",
        ["GB"] = "United Kingdom",
        ["DE"] = "Germany",
        ["FR"] = "France",
        ["CN"] = "China",
        ["JP"] = "Japan",
        ["KR"] = "South Korea",
        ["RU"] = "Russia",
        ["ES"] = "Spain",
        ["PT"] = "Portugal",
        ["BR"] = "Brazil",
        ["IT"] = "Italy",
        ["CA"] = "Canada",
        ["AU"] = "Australia",
        ["IN"] = "India",
    };

    public static WebAnswer Answer(WebRequest request)
    {
        var code = Platform.Device.Locale.Split('.')[0].Split('-', '_')[^1].ToUpperInvariant();
        if (code.Length != 2)
            code = "US";
        return WebAnswer.Of(JsonSerializer.Serialize(new { country = names.GetValueOrDefault(code, code), countryCode = code }));
    }
}

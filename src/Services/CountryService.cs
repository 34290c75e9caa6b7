using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Tells the country that the device is set to. It has a name only if neighbours live there: without one the guilds' ranking asks for no country.</summary>
static class CountryService
{
    const string Unknown = "US";

    public static WebAnswer Answer(WebRequest request)
    {
        var code = Platform.Device.Locale.Split('.', '@')[0].Split('-', '_') is [_, .., { Length: 2 } region] ? region.ToUpperInvariant() : Unknown;
        var isHome = NeighbourLists.Shipped.Countries.Any(home => home.Code == code);
        return WebAnswer.Of(JsonSerializer.Serialize(new { country = isHome ? code : "", countryCode = code }));
    }
}

namespace Tobrellan.Game.TobrellanApi.Common.Utilities;

/// <summary>Takes links into the game apart. What is no link, or lacks the part, gives an empty text.</summary>
public static class LinkUtils
{
    public static string ExtractDeepLinkPath(string? deepLink) => Uri.TryCreate(deepLink, UriKind.Absolute, out var link) ? link.Authority : "";

    public static string ExtractDeepLinkQueryParameter(string? deepLink, string? queryParamName)
    {
        if (string.IsNullOrEmpty(queryParamName) || !Uri.TryCreate(deepLink, UriKind.Absolute, out var link))
            return "";
        var values = link.Query.TrimStart('?').Split('&')
            .Select(pair => pair.Split('=', 2))
            .Where(pair => pair.Length == 2 && Decode(pair[0]).Equals(queryParamName, StringComparison.OrdinalIgnoreCase))
            .Select(pair => Decode(pair[1]));
        return string.Join(",", values);
    }

    static string Decode(string text) => Uri.UnescapeDataString(text.Replace('+', ' '));
}

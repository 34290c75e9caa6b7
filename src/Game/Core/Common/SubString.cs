namespace Tobrellan.Game;

/// <summary>Cuts texts.</summary>
public static class SubString
{
    public static bool IsNullOrEmpty(string? str) => string.IsNullOrEmpty(str);

    /// <summary>What follows the last key; all of it without one.</summary>
    public static string GetAfterKeyData(string str, string key) => str[(str.LastIndexOf(key, StringComparison.Ordinal) + 1)..];

    /// <summary>What stands before the last key; nothing without one.</summary>
    public static string GetBeforeKeyData(string str, string key) => str[..Math.Max(0, str.LastIndexOf(key, StringComparison.Ordinal))];

    /// <summary>What stands between two markers; nothing when they are not there in this order.</summary>
    public static string GetLimitStr(string str, string start, string end)
    {
        var from = str.IndexOf(start, StringComparison.Ordinal);
        var to = str.IndexOf(end, StringComparison.Ordinal);
        return start.Contains(end, StringComparison.Ordinal) || from < 0 || to < from + start.Length ? "" : str[(from + start.Length)..to];
    }

    public static int ToInt(string str) => str.Contains('-') ? -int.Parse(str.Replace("-", "")) : int.Parse(str);
}

namespace Tobrellan.Game;

public enum DeepLinkStatus
{
    Found,
    NotFound,
    Error,
}

/// <summary>A link into the game. Deferred: the game was installed through it.</summary>
public readonly record struct DeepLinkArgs(DeepLinkStatus Status, string Value = "", bool IsDeferred = false);

public readonly record struct ResolvedLink(string Address, string Passthrough, bool IsDeferred);

/// <summary>Stands for both attribution services. Every installation is organic, and no link comes unless one is put in here.</summary>
public static class Attribution
{
    /// <summary>What the first service answers at once; null: it stays silent.</summary>
    public static string? ConversionData = """{ "af_status": "Organic" }""";

    /// <summary>The link that this installation came by; the second service hands it over when its handler is set.</summary>
    public static ResolvedLink? InstallLink;

    public static Action<object?, DeepLinkArgs>? DeepLinkHandler;
    public static string CustomerUserId = "", CustomUserId = "";
    public static bool IsSecondStarted;

    public static void StartSecond(string userId) => (CustomUserId, IsSecondStarted) = (userId, true);
}

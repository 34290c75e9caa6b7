namespace Tobrellan.Game.GuildSystem;

/// <summary>Texts on the guild's pages.</summary>
static class GuildWords
{
    public const int Failed = 300107;

    const int FirstCountry = 211540;

    // Where guilds come from, in the order of their texts
    static readonly string[] countries = ["AU", "BR", "CN", "DE", "ES", "FR", "GB", "IN", "IT", "JP", "KR", "MX", "SE", "TR", "US"];

    public static string Of(int text) => LanguageManager.Instance.GetText(text);

    /// <summary>The reason that the server gave, as a text.</summary>
    public static string Refusal(int code) => Of(GuildManager.Instance.GetErrorLanguageKey(code));

    /// <summary>A country's name in the game's language, if the game knows it.</summary>
    public static string? Country(string code) => Array.IndexOf(countries, code) is >= 0 and var place ? Of(FirstCountry + place) : null;

    /// <summary>What another player wrote, with stars for its bad words. The label that shows it must be a plain one.</summary>
    public static string Decent(string? written) => string.IsNullOrEmpty(written) ? "" : BadWordFilter.Replace(written);

    /// <summary>A notice above the guild's panel: good news in mode 0, a refusal in mode 1.</summary>
    public static void Tip(int mode, string words) => MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildMainPanel, "Tips", mode, words);
}

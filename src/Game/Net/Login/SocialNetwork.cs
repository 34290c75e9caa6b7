using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The player's session with the social network. It lies with the device's secrets and outlasts the run.</summary>
public static class SocialNetwork
{
    const string SessionKey = "SocialSession";

    static string[]? session;   // the user's id and the token

    public static bool IsInitialized { get; private set; }

    public static bool IsLoggedIn => AccessToken != "";
    public static string UserId => Session is [var id, _] ? id : "";
    public static string AccessToken => Session is [_, var token] ? token : "";

    static string[] Session => session ??= (Secrets.Read(SessionKey) ?? "").Split(' ', 2);

    public static void Init(Action done, Action<bool> hidden)
    {
        IsInitialized = true;
        done();
    }

    /// <summary>The network counts no starts of the game.</summary>
    public static void ActivateApp() { }

    public static IEnumerator<Wait> LogIn(string[] permissions, Action<SignInAnswer> answered) => SignInSheet.Ask(SocialWay.Friends, permissions, answer =>
    {
        if (answer.Grant is { } grant)
            Remember(grant);
        answered(answer);
    });

    public static void Remember(SocialGrant grant)
    {
        session = [grant.UserId, grant.Token];
        Secrets.Write(SessionKey, string.Join(' ', session));
    }

    public static void LogOut()
    {
        session = [];
        Secrets.Delete(SessionKey);
    }

    /// <summary>Null when it cannot be had.</summary>
    public static void AskName(Action<string?> answered) => SocialClient.Call<SocialProfile>("me?fields=name", new SocialTokenRequest(AccessToken), (profile, error) =>
    {
        if (profile is null)
            Log.Info($"The social network did not tell the player's name: {error}");
        answered(profile?.Name);
    });
}

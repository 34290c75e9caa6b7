namespace Tobrellan.Game;

/// <summary>Asks the player for the social network's permissions, and notes whether he declined one.</summary>
public class FacebookSignInAuthorizer
{
    public const string GetAllAuthorizations = "GetAllFBAuthorizations";

    static readonly string[] permissions = ["public_profile", "user_friends"];

    public SignInAnswer? LoginResult;

    public bool IsLoggedIn => SocialNetwork.IsLoggedIn;

    public IEnumerator<Wait> SignIn()
    {
        yield return UserLogin.Through(SocialNetwork.LogIn(permissions, answer => LoginResult = answer));
        if (LoginResult?.Grant?.DeclinedPermissions is { } declined)
            Prefs.Set(GetAllAuthorizations, declined.Split(',').Any(permissions.Contains) ? -1 : 1);
    }
}

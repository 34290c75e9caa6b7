using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The sign-in that only keeps the progress.</summary>
public class LoginWithApple(Component scriptObject) : LinkingLoginProvider(scriptObject)
{
    public const string AppleIdentityTokenKey = "AppleIdentityToken";
    public const string AppleUserIdKey = "AppleUserId";

    static AppleSignInAuthorizer Authorizer => AppleSignInAuthorizer.Instance;

    public BackendLoginResult? LoginResultWithApple => loginResult;

    public bool IsSupported => Authorizer.IsSupported;

    public override bool IsPlatformAuthrorized => Authorizer.IsAuthorized && Token != "";

    protected override string Token => Secrets.Read(AppleIdentityTokenKey) ?? "";

    protected override bool HasLinked { get => UserLogin.Instance.HasLinkedAppleAccount; set => UserLogin.Instance.HasLinkedAppleAccount = value; }

    public override IEnumerator<Wait> LoginPlatform()
    {
        _isFirstTime = false;
        yield return Through(_loginPlayFabDelegate.WillBeginLoginWithPlatform());
        yield return Through(Authorizer.SignIn());
        if (Authorizer.Error is { Length: > 0 } error)
        {
            yield return Through(error == SignInAnswer.CancelText ? _loginPlayFabDelegate.OnAuthorizeAppleCancelled() : _loginPlayFabDelegate.OnAuthorizeAppleFailed(error));
            yield break;
        }

        Secrets.Write(AppleIdentityTokenKey, Authorizer.IdentityToken);
        Prefs.Set(AppleUserIdKey, Authorizer.AppleId);
        yield return Through(LoginPlayFab());
        yield return Through(hasSucceeded ? _loginPlayFabDelegate.OnLoginAppleCompleted(_isFirstTime) : _loginPlayFabDelegate.OnLoginAppleFailed("no account was reached"));
    }

    public override void LogOut() => Secrets.Delete(AppleIdentityTokenKey);

    protected override IEnumerator<Wait> Login(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?> ended) => PlayFabAPICoroutines.LoginWithApple(request, ended);
    protected override IEnumerator<Wait> Link(Action<BackendNothing?, BackendError?> ended) => _loginPlayFabDelegate.LinkApple(Token, ended);
    protected override IEnumerator<Wait> Unlink() => _loginPlayFabDelegate.UnlinkApple(null);
    protected override IEnumerator<Wait> OnLinked(string playerId) => _loginPlayFabDelegate.OnLinkAppleCompleted(Authorizer.FullName);
}

using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The sign-in that brings friends.</summary>
public class LoginWithFacebook(Component scriptObject) : LinkingLoginProvider(scriptObject)
{
    public BackendLoginResult? LoginResultWithFB => loginResult;

    public override bool IsPlatformAuthrorized => SocialNetwork.IsLoggedIn;

    protected override string Token => SocialNetwork.AccessToken;

    protected override bool HasLinked { get => UserLogin.Instance.HasLinkedFacebookAccount; set => UserLogin.Instance.HasLinkedFacebookAccount = value; }

    public override IEnumerator<Wait> LoginPlatform()
    {
        _isFirstTime = false;
        yield return Through(_loginPlayFabDelegate.WillBeginLoginWithPlatform());
        var authorizer = new FacebookSignInAuthorizer();
        yield return Through(SignInFacebook(authorizer));
        // An older session does not make up for a sheet that was cancelled.
        if (authorizer.LoginResult?.Grant is null)
            yield break;

        yield return Through(_loginPlayFabDelegate.OnAuthorizeFacebookCompleted());
        yield return Through(LoginPlayFab());
        yield return Through(hasSucceeded ? _loginPlayFabDelegate.OnLoginFacebookCompleted(_isFirstTime) : _loginPlayFabDelegate.OnLoginFacebookFailed("no account was reached"));
    }

    public IEnumerator<Wait> SignInFacebook(FacebookSignInAuthorizer facebookSignInAuthorizer)
    {
        yield return Through(facebookSignInAuthorizer.SignIn());
        if (facebookSignInAuthorizer.LoginResult is not { Grant: null } answer)
            yield break;
        Log.Info($"The sign-in with friends has ended: {answer.Error}");
        yield return Through(answer.Cancelled ? _loginPlayFabDelegate.OnAuthorizeFacebookCancelled() : _loginPlayFabDelegate.OnAuthorizeFacebookFailed(answer.Error));
    }

    public override void LogOut() => SocialNetwork.LogOut();

    protected override IEnumerator<Wait> Login(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?> ended) => PlayFabAPICoroutines.LoginWithFacebook(request, ended);
    protected override IEnumerator<Wait> Link(Action<BackendNothing?, BackendError?> ended) => _loginPlayFabDelegate.LinkFacebook(Token, ended);
    protected override IEnumerator<Wait> Unlink() => _loginPlayFabDelegate.UnlinkFacebook(null);
    protected override IEnumerator<Wait> OnLinked(string playerId) => _loginPlayFabDelegate.OnLinkFacebookCompleted(playerId);
}

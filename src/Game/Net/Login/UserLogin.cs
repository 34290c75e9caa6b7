using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Signs the player in: silently at the start, and with another identity when asked. It decides which provider does the work.</summary>
public class UserLogin : SingletonMonoBehaviour<UserLogin>
{
    public const string PermissionsPrefs = FacebookSignInAuthorizer.GetAllAuthorizations;   // -1: the player declined one

    const int NoticeTitle = 300124, NoticeText = 300123, NoticeSubject = 300126;

    readonly LoginWithFacebook _facebookLogin;
    readonly LoginWithApple _appleLogin;
    readonly LoginWithDevice _deviceLogin;

    public bool NewlyCreated;
    public bool HasLinkedAppleAccount;
    public bool HasLinkedFacebookAccount;

    /// <summary>Of the last silent login; null when that signed in nobody.</summary>
    public BackendLoginResult? LoginResult;

    public UserLogin()
    {
        _facebookLogin = new(this);
        _appleLogin = new(this);
        _deviceLogin = new(this);
    }

    public bool IsPlayFabLoggedIn => BackendClient.Session is not null;
    public bool IsFacedbookAuthorized => _facebookLogin.IsPlatformAuthrorized;
    public bool IsFacebookLoggedIn => _facebookLogin.IsLoggedIn;
    public bool IsFacebookAvailable => IsFacedbookAuthorized && HasLinkedFacebookAccount;
    public bool IsAppleLoginSupported => _appleLogin.IsSupported;
    public bool IsAppleAuthorized => _appleLogin.IsPlatformAuthrorized;
    public bool IsAppleLoggedIn => _appleLogin.IsLoggedIn;
    public bool IsAppleAvailable => IsAppleAuthorized && HasLinkedAppleAccount;

    /// <summary>With the social network if it knows the player, else with the device. Shows nothing; after a failure the game goes on offline.</summary>
    public IEnumerator<Wait> Login()
    {
        if (IsFacedbookAuthorized)
            yield return Wait.For(Run(_facebookLogin.LoginPlayFab()));
        if (IsFacebookLoggedIn)
        {
            LoginResult = _facebookLogin.LoginResultWithFB;
            yield break;
        }
        if (_deviceLogin.IsPlatformAuthrorized)
            yield return Wait.For(Run(_deviceLogin.LoginPlayFab()));
        LoginResult = _deviceLogin.LoginResultWithDevice;
    }

    // Each calls back only when it has signed the player in.
    public IEnumerator<Wait> LoginDevice(Action? loginCallback) => SignIn(_deviceLogin, loginCallback);
    public IEnumerator<Wait> LoginAppleCoroutine(Action? loginCallback) => SignIn(_appleLogin, loginCallback);
    public void LoginApple(Action? loginCallback) => Run(LoginAppleCoroutine(loginCallback));
    public void LoginFacebook(Action? loginCallback) => Run(LoginFacebookCoroutine(loginCallback));

    /// <summary>Who declined a permission last time is first told what it is for, and may leave it at that.</summary>
    public IEnumerator<Wait> LoginFacebookCoroutine(Action? loginCallback)
    {
        if (Prefs.Int(PermissionsPrefs) == -1)
        {
            bool? agreed = null;
            var words = LanguageManager.Instance;
            CommonDefine.Common.OpenNormalPopUpDialog(
                words.GetText(NoticeTitle), string.Format(words.GetText(NoticeText), words.GetText(NoticeSubject)), "", "", () => agreed = true, () => agreed = false);
            yield return Wait.Until(() => agreed is not null);
            if (agreed == false)
                yield break;
        }
        yield return Wait.For(Run(SignIn(_facebookLogin, loginCallback)));
    }

    IEnumerator<Wait> SignIn(LoginProvider provider, Action? loginCallback)
    {
        yield return Wait.For(Run(provider.LoginPlatform()));
        // Who has signed out still counts as logged in, and may have cancelled this time.
        if (provider.IsLoggedIn && provider.IsPlatformAuthrorized)
            loginCallback?.Invoke();
    }

    /// <summary>For routines of plain classes: runs the steps here, where no scene change ends them, and waits for them.</summary>
    public static Wait Through(IEnumerator<Wait> steps) => Wait.For(Instance.Run(steps));

    // The session and the links stay as they are.
    public void LogOutFacebook() => _facebookLogin.LogOut();
    public void LogOutApple() => _appleLogin.LogOut();

    /// <summary>The start signs in before there is a record: this puts the ids into it afterwards.</summary>
    public void SavSavePlayFab(BackendLoginResult loginResult) => new LoginPlayFabDelegate(this).SavePlayFab(loginResult);
}

/*
 * Gives the rest of the game a sign-in surface whose answers are fixed. The state properties
 * return false, the login routines end on their first step, and the other methods have empty
 * bodies. Nothing in these bodies fills LoginResult or runs a loginCallback.
 */
namespace Tobrellan.Game;

/// <summary>Signs the player in.</summary>
[Pending]
public partial class UserLogin : SingletonMonoBehaviour<UserLogin>
{
    public bool NewlyCreated;
    public BackendLoginResult? LoginResult;
    public bool HasLinkedAppleAccount;
    public bool HasLinkedFacebookAccount;

    /// <summary>
    /// A constant, like the other state properties, so it does not reflect LoginResult or the
    /// linked-account fields.
    /// </summary>
    public bool IsPlayFabLoggedIn => false;
    public bool IsAppleLoginSupported => false;
    public bool IsFacebookAvailable => false;
    public bool IsAppleAvailable => false;

    public IEnumerator<Wait> Login()
    {
        yield break;
    }

    public void SavSavePlayFab(BackendLoginResult loginResult) { }
    public bool IsFacedbookAuthorized => false;
    public bool IsFacebookLoggedIn => false;
    public bool IsAppleAuthorized => false;
    public bool IsAppleLoggedIn => false;

    /// <summary>
    /// Running this finishes without a wait and leaves loginCallback uncalled, so code that must go
    /// on afterwards should follow the routine itself.
    /// </summary>
    public IEnumerator<Wait> LoginDevice(Action? loginCallback)
    {
        yield break;
    }

    public void LoginFacebook(Action? loginCallback) { }

    public IEnumerator<Wait> LoginFacebookCoroutine(Action? loginCallback)
    {
        yield break;
    }

    public void LoginApple(Action? loginCallback) { }

    public IEnumerator<Wait> LoginAppleCoroutine(Action? loginCallback)
    {
        yield break;
    }

    public void LogOutFacebook() { }
    public void LogOutApple() { }
}

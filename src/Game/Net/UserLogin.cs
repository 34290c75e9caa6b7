namespace Tobrellan.Game;

/// <summary>Signs the player in.</summary>
[Pending]
public partial class UserLogin : SingletonMonoBehaviour<UserLogin>
{
    public object? LoginResult;
    public bool HasLinkedAppleAccount;
    public bool HasLinkedFacebookAccount;

    public bool IsPlayFabLoggedIn => false;
    public bool IsAppleLoginSupported => false;
    public bool IsFacebookAvailable => false;
    public bool IsAppleAvailable => false;

    public IEnumerator<Wait> Login()
    {
        yield break;
    }

    public void SavSavePlayFab(object loginResult) { }
}

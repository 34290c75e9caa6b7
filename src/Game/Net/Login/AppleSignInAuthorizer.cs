namespace Tobrellan.Game;

[Pending]
public partial class AppleSignInAuthorizer : SingletonMonoBehaviour<AppleSignInAuthorizer>
{
    public string IdentityToken = "";
    public string AppleId = "";
    public string FullName = "";
    public string Error = "";
    public bool IsSupported => false;
    public bool IsAuthorized => false;

    public IEnumerator<Wait> SignIn()
    {
        yield break;
    }
}

using Tobrellan.Services;

namespace Tobrellan.Game;

[Pending]
public class LoginWithFacebook(Component scriptObject) : LoginProvider(scriptObject)
{
    public static bool HasSession;
    public BackendLoginResult? LoginResultWithFB;

    public override bool IsPlatformAuthrorized => HasSession;
}

namespace Tobrellan.Game;

[Pending]
public class LoginWithApple(Component scriptObject) : LoginProvider(scriptObject)
{
    public bool IsSupported => false;

    public override bool IsPlatformAuthrorized => false;
}

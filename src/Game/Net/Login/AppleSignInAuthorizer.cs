/*
 * Signs the player in through a sheet and keeps the grant's id, token and name in public fields.
 * On the first frame it also asks the backend whether the user id saved in Prefs still stands.
 * SignIn starts the sheet and waits for Keep to set isDone; read Error and the token only after
 * that.
 */
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Gets the token of the second way to sign in, and knows whether the user of an earlier run is still allowed.</summary>
public class AppleSignInAuthorizer : SingletonMonoBehaviour<AppleSignInAuthorizer>
{
    public string IdentityToken = "";
    public string AppleId = "";
    public string FullName = "";

    /// <summary>Of the last attempt; empty when it succeeded.</summary>
    public string Error = "";

    bool isDone;

    public bool IsSupported => true;

    public bool IsAuthorized { get; private set; }

    public override void OnFirstFrame() => Run(CheckAuthorizeStatus());

    public IEnumerator<Wait> CheckAuthorizeStatus()
    {
        if (Prefs.Text(LoginWithApple.AppleUserIdKey) is not { Length: > 0 } user)
            yield break;
        // Null means that no answer has come yet. A missing standing counts as false, so the wait
        // ends on failure too.
        bool? isKnown = null;
        SocialClient.Call<SocialStanding>($"standing/{SocialWay.Apple}", new SocialUserRequest(user), (standing, _) => isKnown = standing?.IsAuthorized == true);
        yield return Wait.Until(() => isKnown is not null);
        // Only ever adds: a sign-in that succeeded while this check was waiting is not undone by a
        // "no".
        IsAuthorized |= isKnown == true;
        Log.Info("Platform sign-in: " + (isKnown == true ? "Authorized" : "NotFound"));
    }

    public IEnumerator<Wait> SignIn()
    {
        LoginWithAppleId();
        yield return Wait.Until(() => isDone);
    }

    /// <summary>
    /// Resets isDone before asking, or a second SignIn would end at once with the first one's
    /// result.
    /// </summary>
    public void LoginWithAppleId()
    {
        (isDone, Error) = (false, "");
        Run(SignInSheet.Ask(SocialWay.Apple, [], Keep));
    }

    void Keep(SignInAnswer answer)
    {
        isDone = true;
        if (answer.Grant is not { } grant)
        {
            Error = answer.Error;
            Log.Info("Platform sign-in failed: " + Error);
            return;
        }
        (AppleId, IdentityToken, IsAuthorized) = (grant.UserId, grant.Token, true);
        // A grant without a name keeps the one already known.
        FullName = grant.Name ?? FullName;
    }
}

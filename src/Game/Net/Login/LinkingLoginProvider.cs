/*
 * Tries to log in with the other service's token and, if the backend knows no such account, links
 * that identity to the account of the current session. LoginPlayFab drives the abstract steps:
 * Login first, then LinkTo, which may call Unlink before Link and ends with OnLinked. Subclasses
 * supply the token and the calls. The outcome is left in hasSucceeded, loginResult and
 * _isFirstTime, to be read once the coroutine has ended.
 */
using Tobrellan.Services;
using Ended = System.Action<Tobrellan.Services.BackendNothing?, Tobrellan.Services.BackendError?>;

namespace Tobrellan.Game;

/// <summary>Signs in with the token of another service. One that the backend does not know is linked to the device's account.</summary>
public abstract class LinkingLoginProvider(Component scriptObject) : LoginProvider(scriptObject)
{
    /// <summary>The last sign-in has linked an identity to an account that had none of its kind.</summary>
    protected bool _isFirstTime;

    /// <summary>The last sign-in has reached an account, whatever earlier ones did.</summary>
    protected bool hasSucceeded;

    protected BackendLoginResult? loginResult;

    protected abstract string Token { get; }
    protected abstract bool HasLinked { get; set; }

    protected abstract IEnumerator<Wait> Login(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?> ended);
    protected abstract IEnumerator<Wait> Link(Ended ended);
    protected abstract IEnumerator<Wait> Unlink();
    protected abstract IEnumerator<Wait> OnLinked(string playerId);

    public override IEnumerator<Wait> LoginPlayFab()
    {
        hasSucceeded = false;
        if (!IsPlatformAuthrorized)
            yield break;
        (BackendLoginResult? Result, BackendError? Error) answer = default;
        // Waits for the callback to fill answer, so exactly this attempt's result is looked at
        // below.
        yield return Through(Login(new(BackendClient.TitleId, Token), (result, error) => answer = (result, error)));
        if (answer.Result is { } login)
        {
            loginResult = login;
            IsLoggedIn = hasSucceeded = true;
            yield return Through(_loginPlayFabDelegate.OnLoginPlayFabCompleted(login));
            yield break;
        }

        Log.Info($"{GetType().Name} could not sign in: {answer.Error?.Message}");
        // Only an unknown account leads on to linking. Other failures, such as code 0 for an
        // answer that never came, end here, since they do not show that the identity is free.
        if (answer.Error?.Code != BackendError.AccountNotFound)
            yield break;
        // Linking needs an account to link to, so the device is logged in first if nobody is.
        if (!UserLogin.Instance.IsPlayFabLoggedIn)
            yield return Through(UserLogin.Instance.LoginDevice(null));
        // Session stays null when no login has ever succeeded; then there is nothing to link to
        // and hasSucceeded remains false.
        if (BackendClient.Session is { } session)
            yield return Through(LinkTo(session.PlayFabId));
    }

    IEnumerator<Wait> LinkTo(string playerId)
    {
        // Read before HasLinked is cleared below, as _isFirstTime depends on the earlier state.
        var hadLinked = HasLinked;
        if (hadLinked)
        {
            yield return Through(Unlink());
            // Cleared before the new link is tried, so a failed Link leaves the account marked as
            // not linked.
            HasLinked = false;
        }

        BackendError? failure = null;
        // Success brings no data, so a failure that is still null is the sign that the link was
        // made.
        yield return Through(Link((_, error) => failure = error));
        if (failure is not null)
        {
            Log.Info($"{GetType().Name} could not link: {failure.Message}");
            yield break;
        }
        // True only if no identity was linked before; replacing an old one gives false.
        _isFirstTime = !hadLinked;
        IsLoggedIn = hasSucceeded = true;
        yield return Through(OnLinked(playerId));
    }
}

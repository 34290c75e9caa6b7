/*
 * Passes events to the second attribution service and, after sign-in, gives that service the
 * player's id. On the first frame it starts listening for resolved links and feeds in the install
 * link if there is one. A link travels through MessageManager to SendInstallReferral, which starts
 * TellReferrer; that waits for the sign-in and reports the inviter to the server.
 */
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Game.TobrellanApi.Common.Utilities;

namespace Tobrellan.Game;

/// <summary>Speaks to the second attribution service, and tells the server whose invitation brought a new player.</summary>
public class SingularManager : SingletonMonoBehaviour<SingularManager>
{
    const string LinkType = "SingularLink", LinkKey = "SingularLinkResolved";
    const double LongestWait = 20;

    public override void OnFirstFrame()
    {
        // The listener must be registered before the install link is dispatched below, or nothing
        // here would hear of it.
        MessageManager.Instance.RegisterMessage<ResolvedLink>(LinkType, LinkKey, SendInstallReferral);
        // At once: the next change of scene takes the listener away.
        if (Attribution.InstallLink is { } link)
            OnSingularLinkResolved(link);
        SetUserID();
    }

    public void OnSingularLinkResolved(ResolvedLink link)
    {
        Log.Info($"A link led here: {link}");
        MessageManager.Instance.DispatchMessage(LinkType, LinkKey, link);
    }

    public void LogEvent(DAEventData record)
    {
        // An event that comes before the service has started is logged by name and dropped, not
        // queued. Of a transaction, only the Product pair is passed on.
        if (!Attribution.IsSecondStarted)
            Log.Info($"{record.EventName} is dropped: the attribution service has not been started");
        else if (record.EventName == "transaction")
            AnalyticsSink.Take(Receiver.SecondAttribution, record.EventName, ("Product", record.Params.GetValueOrDefault("Product")));
        else
            AnalyticsSink.Take(Receiver.SecondAttribution, record.EventName, record.Pairs);
    }

    public void SetUserID() => Run(TellUserId());

    static IEnumerator<Wait> TellUserId()
    {
        // This wait has no time limit, unlike the one in TellReferrer: without a sign-in the id is
        // not set.
        yield return Wait.Until(() => UserLogin.Instance.IsPlayFabLoggedIn);
        Attribution.CustomUserId = Global.FBPFmanager.GetLocalPlayFabID() ?? "";
    }

    public void SendInstallReferral(ResolvedLink link) => Run(TellReferrer(link));

    static IEnumerator<Wait> TellReferrer(ResolvedLink link)
    {
        var (login, end) = (UserLogin.Instance, Clock.Now + LongestWait);
        // Ends at the sign-in or after LongestWait, whichever comes first; the check below tells
        // which it was.
        yield return Wait.Until(() => login.IsPlayFabLoggedIn || Clock.Now >= end);
        if (!login.IsPlayFabLoggedIn)
        {
            Log.Info("The invitation is not reported: the player is not signed in");
            yield break;
        }
        // All three are needed: an account just created, a deferred link and a non-empty
        // "referral" parameter. An existing player who follows an invitation causes no report.
        if (!login.NewlyCreated || !link.IsDeferred || LinkUtils.ExtractDeepLinkQueryParameter(link.Address, "referral") is not { Length: > 0 } referrer)
            yield break;
        ServerApi.InstallReferral(
            new() { userId = Global.FBPFmanager.GetLocalPlayFabID(), referrerId = referrer },
            _ => Log.Info("The invitation was reported"),
            error => Log.Info($"The invitation could not be reported: {error.ErrorMessage}"));
    }
}

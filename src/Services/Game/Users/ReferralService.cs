/*
 * Keeps who came by whose invitation and which of these guests were paid for. Install notes a real
 * player under the one who invited him. Referrals joins these with neighbours, whose arrivals are
 * worked out from the invitations that SocialServer stored, and both the list and Claim go through
 * it, so only a guest who is in the list can be claimed.
 */
namespace Tobrellan.Services;

/// <summary>Who came by a player's invitation, and for whom he was paid.</summary>
public sealed class ReferralState
{
    /// <summary>Real players, with the time when they came.</summary>
    public Dictionary<string, DateTime> Came { get; set; } = [];

    /// <summary>
    /// Ids of real players and of neighbours alike; for a neighbour this is all that is stored
    /// here.
    /// </summary>
    public List<string> Claimed { get; set; } = [];
}

public sealed partial class GameState
{
    /// <summary>By the account that invited.</summary>
    public Dictionary<string, ReferralState> Referrals { get; set; } = [];
}

/// <summary>Each of a player's first invitations brings a neighbour a day later, and at most one a day.</summary>
sealed class ReferralService : IEndpoints
{
    const int NotPossible = 1;

    public void Map(Routes routes)
    {
        routes.Post<InstallReferralRequest>(ApiCalls.InstallReferral, Install);
        routes.Post<GetInstallReferralsRequest, GetInstallReferralsResult>(ApiCalls.GetInstallReferrals, static (call, _) => new() { InstallReferrals = Referrals(call) });
        routes.Post<ClaimReferralRewardsRequest>(ApiCalls.ClaimReferralRewards, Claim);
    }

    public void Forget(GameState state, string account) => state.Referrals.Remove(account);

    static void Install(Call call, InstallReferralRequest request)
    {
        if (request.referrerId == call.Account.Id || !call.People.Exists(person => person.Id == request.referrerId))
            call.Refuse(NotPossible, "No such player");
        // A player counts for one inviter only, the first. A later call for another changes
        // nothing.
        if (!call.State.Referrals.Values.Any(known => known.Came.ContainsKey(call.Account.Id)))
            StateOf(call, request.referrerId!).Came[call.Account.Id] = call.Now;
    }

    // The game pays for every success, so a second claim must not be one.
    static void Claim(Call call, ClaimReferralRewardsRequest request)
    {
        if (!Referrals(call).Exists(referral => referral.referralId == request.referralId && !referral.rewardsClaimed))
            call.Refuse(NotPossible, "There is nothing to claim for this player");
        StateOf(call, call.Account.Id).Claimed.Add(request.referralId!);
    }

    static List<InstallReferral> Referrals(Call call)
    {
        // The new state is not put into the game's, so looking at the list creates no entry.
        var state = call.State.Referrals.GetValueOrDefault(call.Account.Id) ?? new();
        return [.. state.Came.Concat(InvitedNeighbours(call)).OrderBy(static guest => guest.Value).Select(guest =>
        {
            var profile = call.Profile<UserProfile>(guest.Key);
            return new InstallReferral
            {
                referralId = guest.Key,
                displayName = profile?.displayName,
                avatarUrl = profile?.avatarUrl,
                installTime = guest.Value,
                rewardsClaimed = state.Claimed.Contains(guest.Key),
            };
        })];
    }

    /// <summary>
    /// Each arrival is a day after the invitation or after the arrival before it, whichever is
    /// later. Invitations on Monday at 10:00 and 11:00 and on Thursday at 9:00 bring guests on
    /// Tuesday at 10:00, Wednesday at 10:00 and Friday at 9:00. A new invitation at the end of the
    /// list moves no earlier arrival.
    /// </summary>
    static IEnumerable<KeyValuePair<string, DateTime>> InvitedNeighbours(Call call)
    {
        var shared = new StateFile<SocialState>(SocialState.FileName).State.Invitations.GetValueOrDefault(call.Account.Id) ?? [];
        var arrival = DateTime.MinValue;
        // Pairs by position and stops at the shorter list. The seed is the account alone, so that
        // an invitation keeps its neighbour.
        foreach (var (time, neighbour) in shared.Zip(call.Neighbours.Group(SocialServer.MostInvitations, Hash.Text(call.Account.Id))))
        {
            arrival = (time > arrival ? time : arrival).AddDays(1);
            if (arrival <= call.Now)
                yield return new(neighbour.Id, arrival);
        }
    }

    /// <summary>
    /// Creates the entry if there is none, so it is for writing only.
    /// </summary>
    static ReferralState StateOf(Call call, string account)
    {
        call.State.Referrals.TryAdd(account, new());
        return call.State.Referrals[account];
    }
}

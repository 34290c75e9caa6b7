/*
 * Tests the rewards for invited guests and the gift for a player who returns after a week.
 * Invitations go through the panel and the share sheet, then time is moved on until guests fill
 * the slots. Both payment tests disturb the first claim and repeat it, checking that the total
 * never exceeds one reward.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.DremloCooking.Activity.InviteFriends;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Net;

/// <summary>What the services pay for inviting, and for coming back.</summary>
public class InvitationTests : SocialTest
{
    const string Panel = "InviteFriendsPanel";

    static int Guests => InviteFriendsMgr.Slots.Count(slot => slot.UserId is not null);

    void Invite(int times)
    {
        var panel = Open<InviteFriendsWindow>(Panel);
        for (var i = 0; i < times; i++)
        {
            Press(Panel, "BG/MainPanel/BtnInvite");
            Press("ShareSheet", "BG/OkBtn");
            Run.Seconds(1);
        }
        Close(panel);
    }

    void WaitForGuests(double days)
    {
        TravelAndAsk(TimeSpan.FromDays(days));
        // The task is not awaited; the half second below gives its answer time to arrive.
        _ = InviteFriendsMgr.Instance.UpdateInviteFriendInfo();
        Run.Seconds(0.5);
    }

    /// <summary>
    /// Gives the id of the only item in the player's inventory, or null when it is empty. More than
    /// one item throws, so a doubled gift fails the test here.
    /// </summary>
    string? Waiting()
    {
        BackendInventory? inventory = null;
        PlayFabAPICoroutines.GetUserInventory(new("en"), answer => inventory = answer, _ => { });
        Run.Until(() => inventory is not null);
        return inventory!.Items.SingleOrDefault()?.ItemInstanceId;
    }

    [Test]
    public void EachOfFiveInvitationsBringsOneNeighbourADay()
    {
        Arrive();
        Invite(6);
        Assert.That(Platform.Clipboard, Does.EndWith($"%2FA?referral={Social.GetLocalPlayFabID()}&_smtype=3"));
        // The days add up: 0.9, 1.1, 2.1 and 6.1 since inviting. By the last step six days have
        // passed and six invitations went out, yet only five guests have come.
        foreach (var (days, guests) in new[] { (0.9, 0), (0.2, 1), (1, 2), (4, 5) })
        {
            WaitForGuests(days);
            Assert.That((Guests, InviteFriendsMgr.CheckRedPoint()), Is.EqualTo((guests, guests > 0)));
        }
    }

    /// <summary>
    /// The amounts are diamonds gained before the restart and in the end. Where the first claim
    /// failed, a retry brings the 25; where only its answer was lost, the retries bring nothing.
    /// </summary>
    [TestCase(null, 25, 25)]
    [TestCase(NetFault.Slow, 25, 25)]
    [TestCase(NetFault.Silent, 0, 25)]
    [TestCase(NetFault.Error, 0, 25)]
    [TestCase(NetFault.Nonsense, 0, 25)]
    [TestCase(NetFault.AnswerLost, 0, 0)]
    public void AGuestIsNeverPaidTwice(NetFault? fault, int paidAtOnce, int paidInAll)
    {
        Arrive();
        Invite(1);
        WaitForGuests(1.1);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Open<InviteFriendsWindow>(Panel);
        if (fault is not null)
            Faults.Set("ClaimReferralRewards", fault.Value, times: 1);
        Press(Panel, "BG/MainPanel/Items/1/Taken/BtnClaim");
        Run.Until(() => !IsOpen("BusynessDialog"));

        KillAndComeBack();
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds + paidAtOnce));
        // Index 0 is the same place as Items/1 in the button path above.
        var place = Open<InviteFriendsWindow>(Panel).Items[0].Get<InviteFriendsItem>()!;
        for (var attempt = 0; attempt < 2; attempt++)
        {
            _ = place.ClaimInviteReward();
            Run.Seconds(1);
        }
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds + paidInAll));
    }

    /// <summary>
    /// One of three attempts may succeed. After a failed first attempt the second one does; after
    /// AnswerLost the gift is already consumed, so none reports success.
    /// </summary>
    [TestCase(null, 1)]
    [TestCase(NetFault.Slow, 1)]
    [TestCase(NetFault.Silent, 1)]
    [TestCase(NetFault.Error, 1)]
    [TestCase(NetFault.Nonsense, 1)]
    [TestCase(NetFault.AnswerLost, 0)]
    public void AWeekAwayBringsAGiftThatIsHandedOutOnce(NetFault? fault, int handedOut)
    {
        PlayerStand.Start(Run);
        TravelAndAsk(TimeSpan.FromDays(6));
        Assert.That(Waiting(), Is.Null);
        TravelAndAsk(TimeSpan.FromDays(7));
        var gift = Waiting();

        if (fault is not null)
            Faults.Set("/consume", fault.Value, times: 1);
        List<bool> answers = [];
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            Social.GetCompensationGiftListByInfo(gift, answers.Add);
            // Each attempt waits for its answer, so the next one meets the state that the last one
            // left.
            Run.Until(() => answers.Count == attempt);
        }
        TravelAndAsk(TimeSpan.FromDays(1));
        Assert.That((answers.Count(yes => yes), Waiting()), Is.EqualTo((handedOut, (string?)null)));
    }
}

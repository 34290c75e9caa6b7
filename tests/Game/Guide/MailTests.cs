/*
 * Plays claims of mails and pushed gifts against a server that can be made to fail, and compares
 * the gold or diamonds gained with what each case allows. A test usually calls Start, OpenMailbox
 * and Press in that order, because the circulars must be set before the map is entered and the
 * button must be on screen. Faults are set only after the mailbox is open, so that they hit the
 * claim and not the loading of the list. The balance is read before the press and again
 * afterwards, in many cases across a killed and restarted game.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Guide;

public class MailTests : ServiceTest
{
    const string Page = "MailBoxPanel/BG/Box";

    /// <summary>
    /// Looked up anew on each use, so after a restart it gives the mailbox of the new run, provided
    /// one has been opened.
    /// </summary>
    static MailBoxPanel Panel => World.First<MailBoxPanel>()!;
    static bool DotIsLit => World.Find("MenuPanel/LeftPanel/MailBoxBtn/RedPoint/Dot") is not null;

    /// <summary>
    /// Without arguments the mail has an empty reward list. Ids must differ within one mail,
    /// because ToDictionary throws on a duplicate key.
    /// </summary>
    static Circular Holding(params (string Id, int Count)[] items) => new() { Subject = { ["en"] = "Hello" }, Rewards = items.ToDictionary() };

    /// <summary>
    /// No arguments sets Circulars to null, not to an empty list; the tests that start this way
    /// claim the welcome mail instead.
    /// </summary>
    void Start(params Circular[] mails)
    {
        MailService.Circulars = mails.Length > 0 ? [.. mails] : null;
        PlayerStand.EnterMap(Run, "en", 12);
        Run.Seconds(1);
    }

    void OpenMailbox()
    {
        Run.Until(() => MapIsFree, 30, "the map");
        Run.Seconds(1);
        Run.Tap("MenuPanel/LeftPanel/MailBoxBtn");
        Run.Seconds(1);
    }

    /// <summary>
    /// Waits up to 20 seconds for the busy dialog to go, so slow and silent servers are waited out
    /// before a test looks at the result.
    /// </summary>
    void Press(string button)
    {
        Run.Tap($"{Page}/{button}");
        Run.Until(() => !IsOpen("BusynessDialog"), 20, "the answer");
        Run.Frames(1);
    }

    /// <summary>
    /// The three mails give 10 + 20 + 30 and the gift 400, so 460 in all; the unknown id, the hat,
    /// the negative count and the gift's "x" entry add nothing. When the server fails, the mails
    /// stay unclaimed and only the gift's 400 is paid.
    /// </summary>
    [TestCase(false, 10 + 20 + 30 + 400, 0)]
    [TestCase(true, 400, 3)]
    public void ClaimAllShowsOneSumOfWhatWasReallyTaken(bool serverFails, int gold, int left)
    {
        Start(Holding(("100402", 10)), Holding(("100402", 20), ("999999", 1)), Holding(("hat", 1), ("100401", -50), ("100402", 30)));
        PushGiftManager.Instance.AddGiftInfo(new(RewardGiftType.RGT_DDNAGift, null, new() { ["100402"] = "400", ["x"] = "y" }));
        OpenMailbox();
        var (panel, before) = (Panel, PlayerRuntimeData.PlayerGolds());
        if (serverFails)
            Faults.Set("/mail", NetFault.Error);
        Press("GroupBtn");

        var shown = UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel")!;
        // Comparing with a one-element array also proves that the four amounts were merged into a
        // single entry.
        Assert.That(shown.propIds.Zip(shown.propCount), Is.EqualTo(new[] { (100402, gold) }));
        Assert.That(PlayerRuntimeData.PlayerGolds() - before, Is.EqualTo(gold));
        Assert.That(panel.listMailAndGiftInfo.Count(mail => !mail.isClaimed), Is.EqualTo(left));
        Assert.That(PushGiftManager.Instance.GetGiftList(), Is.Empty);
    }

    // The welcome holds 200 gold.
    [TestCase(null, 200, false)]
    [TestCase(NetFault.Slow, 200, false)]
    [TestCase(NetFault.Silent, 0, true)]
    [TestCase(NetFault.Error, 0, true)]
    [TestCase(NetFault.Nonsense, 0, true)]
    [TestCase(NetFault.AnswerLost, 0, false)]
    public void AClaimPaysOnceOrNotAtAllThoughTheGameDies(NetFault? fault, int paid, bool isClaimable)
    {
        Start();
        OpenMailbox();
        var before = PlayerRuntimeData.PlayerGolds();
        // The fault is used up by the claim, so the requests made after the restart get normal
        // answers.
        if (fault is not null)
            Faults.Set("/mail", fault.Value, times: 1);
        Press("InfoBG/Parent/SingleBtn");
        KillAndComeBack();
        Run.Seconds(2);
        Assert.That(PlayerRuntimeData.PlayerGolds() - before, Is.EqualTo(paid));
        // A lost answer is the odd case: the server has booked the claim, so after the restart the
        // mail is neither paid nor claimable. After the other failures it stays open and the dot
        // is lit.
        Assert.That(MailInfoManager.Instance.PanelToGetAllMails()!.Single().isClaimed, Is.EqualTo(!isClaimable));
        Assert.That(DotIsLit, Is.EqualTo(isClaimable));
    }

    [TestCase(RewardGiftType.RGT_PushNotificationGift)]
    [TestCase(RewardGiftType.RGT_DDNAGift)]
    public void APushedGiftIsPaidOnceThoughTheGameDies(RewardGiftType kind)
    {
        Start(Holding());
        PushGiftManager.Instance.AddGiftInfo(new(kind, null, new() { ["100402"] = "400" }));
        OpenMailbox();
        var before = PlayerRuntimeData.PlayerGolds();
        Press("GroupBtn");
        // The game dies right after the answer, so both the payment and the removal of the gift
        // must have been saved by then.
        KillAndComeBack();
        Assert.That(PlayerRuntimeData.PlayerGolds() - before, Is.EqualTo(400));
        Assert.That(PushGiftManager.Instance.GetGiftList(), Is.Empty);
    }

    [TestCase(null, true, 0)]
    [TestCase(NetFault.Slow, true, 0)]
    [TestCase(NetFault.Silent, false, 1)]
    [TestCase(NetFault.Error, false, 1)]
    [TestCase(NetFault.Nonsense, false, 1)]
    [TestCase(NetFault.AnswerLost, false, 0)]
    public void TheGiftForComingBackIsNeverPaidTwice(NetFault? fault, bool isPaid, int giftsLeft)
    {
        Start(Holding());
        Run.Travel(TimeSpan.FromDays(8));
        PlayerStand.HearTheNews();
        KillAndComeBack();
        OpenMailbox();
        var before = PlayerRuntimeData.PlayerDiamons();
        // The claim button acts on the entry shown, so the gift has to be selected first.
        Panel.RefreshList(Panel.listMailAndGiftInfo.FindIndex(mail => mail.isGift));
        // This gift is claimed through a different call than a mail, hence the other path. If its
        // answer is lost, the gift is gone without pay, which is accepted here because paying
        // twice is not.
        if (fault is not null)
            Faults.Set("/consume", fault.Value, times: 1);
        Press("InfoBG/Parent/SingleBtn");
        KillAndComeBack();
        Run.Seconds(2);
        Assert.That((PlayerRuntimeData.PlayerDiamons() > before, PushGiftManager.Instance.GetGiftList().Count), Is.EqualTo((isPaid, giftsLeft)));
    }

    [Test]
    public void TheMailboxKnowsTheDateAfter2038()
    {
        Start(Holding());
        // This moves the clock beyond January 2038, where a signed 32-bit count of seconds since
        // 1970 overflows and would wrap to a date in the past.
        Run.Travel(TimeSpan.FromDays(15 * 365));
        PlayerStand.HearTheNews();
        KillAndComeBack();
        PushGiftManager.Instance.AddGiftInfo(new(RewardGiftType.RGT_DDNAGift, null, new() { ["100402"] = "400" }));
        OpenMailbox();
        Assert.That(Panel.listMailAndGiftInfo.Select(mail => mail.Sent.Year), Is.Not.Empty.And.All.GreaterThan(2038));
    }

    [Test]
    public void AClaimWhoseAnswerWasLostCanBeRepeated()
    {
        Start();
        OpenMailbox();
        var before = PlayerRuntimeData.PlayerGolds();
        Faults.Set("/mail", NetFault.AnswerLost, times: 1);
        Press("InfoBG/Parent/SingleBtn");
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Press("InfoBG/Parent/SingleBtn");
        // The first claim was booked but its answer lost; the second, in the same session, must
        // bring the 200 once, not 0 or 400.
        Assert.That(PlayerRuntimeData.PlayerGolds() - before, Is.EqualTo(200));
    }

    [Test]
    public void DeleteAllSparesAMailThatCameWhileTheListWasOpen()
    {
        Start(Holding());
        // This mail reaches the service after the map was entered, so the open list still has one
        // entry. The press must remove the empty mail and leave the one with an accessory.
        MailService.Circulars!.Add(Holding(("100402", 10)));
        OpenMailbox();
        Assert.That(Panel.listMailAndGiftInfo, Has.Count.EqualTo(1));
        Press("GroupBtn");
        Assert.That(Panel.listMailAndGiftInfo.Single().accessory, Is.Not.Empty);
    }

    [Test]
    public void EachSeasonBringsOneMailWhichIsKeptAFortnight()
    {
        Start();
        Dictionary<int, int> daysListed = [];
        // Asks for the list once a day and counts on how many days each mail appears. Exactly 14
        // for all four also shows that neither end of the 100 days cuts a mail's time short.
        for (var day = 0; day < 100; day++)
        {
            foreach (var mail in Get<GetMailListResult>((done, failed) => ServerApi.GetMailList(new() { userId = Me }, done, failed)).mails!)
                daysListed[mail.mailId] = daysListed.GetValueOrDefault(mail.mailId) + 1;
            Run.Travel(TimeSpan.FromDays(1));
        }
        Assert.That(daysListed.Keys, Has.Count.EqualTo(4).And.Ordered);
        Assert.That(daysListed.Values, Is.All.EqualTo(14));
    }
}

/*
 * Plays through the mailbox in one run. A gift is put in before the panel opens; then one letter
 * is claimed, the next read, the rest claimed and the box emptied. The order matters, because
 * GroupBtn claims on its first tap and deletes on its second.
 */
namespace Tobrellan.Game;

/// <summary>The mailbox, from a new player's letters and a gift to the empty box.</summary>
public sealed class MailStage : Stage
{
    const string Page = "MailBoxPanel/BG/Box";

    protected override void Play()
    {
        Step("open the mailbox", () =>
        {
            PlayerStand.EnterMap(Run, Language, 12);
            PushGiftManager.Instance.AddGiftInfo(new(RewardGiftType.RGT_DDNAGift, null, new() { ["100101"] = "2", ["100402"] = "500", ["100401"] = "10" }));
            Seconds(1);
            Tap("MenuPanel/LeftPanel/MailBoxBtn");
            Seconds(1);
        });
        Step("claim the first", () => Take($"{Page}/InfoBG/Parent/SingleBtn"));
        Step("read the next", () => Tap($"{Page}/ListBG/Content/1/BG"));
        Step("claim all", () => Take($"{Page}/GroupBtn"));
        Expect("something is left", () => Get<MailBoxPanel>().listMailAndGiftInfo.Exists(static mail => !mail.isClaimed), false);
        Step("delete all", () =>
        {
            Tap($"{Page}/GroupBtn");
            Seconds(1);
        });
        Expect("rows", () => Get<MailBoxPanel>().listMailAndGiftInfo.Count, 0);
        Step("read the news", () => Tap("MailBoxPanel/BG/Mark/Announcement_Toggle"));
    }

    void Take(string button)
    {
        // Tapping the rewards away before the wait leaves the panel free for the next step.
        Tap(button);
        RewardsStand.TapAway(Run);
        Seconds(2);
    }
}

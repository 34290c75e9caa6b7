/*
 * Tests the list in which gifts from several sources wait to be claimed. Gifts are added directly,
 * by a raised push message or by fetching the remote configuration as days pass, and then read
 * back from the manager's list.
 */
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Services;
using static Tobrellan.Game.RewardGiftType;

namespace Tobrellan.Tests.Game.Net;

public class PushedGiftTests : ServiceTest
{
    static PushGiftManager Gifts => PushGiftManager.Instance;

    static IEnumerable<string> Waiting => Gifts.GetGiftList().Select(gift => gift.description);

    static PushGiftInfo Gift(RewardGiftType kind, string name) => new(kind, name, new() { ["100402"] = "500" });

    [Test]
    public void AfterAKillOnlyTheUnclaimedStoredGiftIsThere()
    {
        PlayerStand.Start(Run, reached: 3);
        Gifts.AddGiftInfo(Gift(RGT_PushNotificationGift, "pushed"));
        Gifts.AddGiftInfo(Gift(RGT_DDNAGift, "claimed"));
        Gifts.AddGiftInfo(Gift(RGT_DDNAGift, "kept"));
        Gifts.ReFreshPlayfabGiftList([Gift(RGT_CompensationGift, "inventory")]);
        // The order follows the kind of gift, not the time of adding: the pushed one came first
        // and stands last.
        Assert.That(Waiting, Is.EqualTo(new[] { "inventory", "claimed", "kept", "pushed" }));

        Gifts.RemoveGift(Gifts.GetGiftList()[1]);
        KillAndComeBack();
        // The inventory and pushed gifts were unclaimed too, but only the RGT_DDNAGift kind
        // outlives the restart.
        Assert.That(Waiting, Is.EqualTo(new[] { "kept" }));
        Assert.That(Gifts.PopGiftItem()!.itemDict["100402"], Is.EqualTo("500"));
    }

    [Test]
    public void OnlyAPushOfNothingButItemsIsAGift()
    {
        PlayerStand.Start(Run);
        FirebaseManager.Instance!.InitializeMessaging();
        // No data, empty data and an item mixed with another key are all ignored; only the last
        // message counts.
        foreach (var data in new Dictionary<string, string>?[] { null, [], new() { ["100402"] = "500", ["note"] = "x" }, new() { ["100402"] = "500" } })
            PushMessaging.MessageReceived.Raise(new("test", data));
        Assert.That(Waiting, Is.EqualTo(new[] { "There is a gift for you!" }));
    }

    [Test]
    public void EachWednesdayBringsOne()
    {
        Calendar.UseShipped();
        PlayerStand.Start(Run, reached: 6);
        // Makes 56 steps of six hours, so a Wednesday is fetched several times but must give only
        // one gift. Any fourteen days hold two Wednesdays.
        for (var hours = 0; hours < 14 * 24; hours += 6)
        {
            Run.Travel(TimeSpan.FromHours(6));
            RemoteConfigManager.Instance.FetchConfigs();
            Run.Frames(4);
        }
        Assert.That(Gifts.GetGiftList().Count(gift => gift.giftType == RGT_PushNotificationGift), Is.EqualTo(2));
    }
}

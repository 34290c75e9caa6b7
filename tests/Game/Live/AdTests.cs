/*
 * Checks what a video does to the game around it: its single answer and the music it silences, and
 * the limits on offers kept by AdvertisingData. The first test drives AdOffer through the screen;
 * the others ask AdvertisingData directly and move its pools or the server time.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Game.Ui;
using static Tobrellan.Game.AdvertisingData;

namespace Tobrellan.Tests.Game.Live;

public class AdTests : PanelTest
{
    /// <summary>
    /// A source that plays at volume zero counts as silent, and no live source gives false.
    /// </summary>
    static bool MusicPlays => VoiceManager.musicAudioSource.Live() is { Playing: true, Volume: > 0 };

    [TestCase("watch", "completed")]
    [TestCase("cross", "skipped")]
    [TestCase("escape", "skipped")]
    [TestCase("scene ends", "skipped")]
    [TestCase("fail", "skipped")]
    public void AnAdvertisementIsAnsweredOnceAndGivesTheSoundBack(string what, string answer)
    {
        var heard = new List<string>();
        VoiceManager.PlayMusic(1, 1, true);
        Run.Seconds(1);
        HouseAds.IsBroken = what == "fail";
        Assert.That(AdOffer.Watch(AdPlacement.RewardedVideoGameFail, null, () => heard.Add("completed"), () => heard.Add("skipped")));
        Run.Seconds(1);
        // A video on screen has silenced the music by now; a broken one never takes the sound.
        Assert.That(MusicPlays, Is.EqualTo(what == "fail"));

        if (what == "cross")
            Run.Tap("AdScreen(Clone)/CloseBtn");
        else if (what == "escape")
            Run.Key(Key.Escape);
        else if (what == "scene ends")
            Scenes.Replace("CityStand");
        // Waiting the full length lets "watch" finish and gives the other cases time to show a
        // wrong second answer.
        Run.Seconds(AdScreen.Seconds);

        Assert.That(heard, Is.EqualTo(new[] { answer }));
        Assert.That(MusicPlays);
        Assert.That(Scenes.Active.Name, Is.EqualTo("CityStand"));
    }

    [Test]
    public void ARestaurantStopsOfferingGoldWhenItsPoolIsEmpty()
    {
        var data = AdvertisingData.Instance;
        var paid = 0;
        // The cap ends the loop if the pool never empties, and the range check below then fails.
        // The loop asks for EART_Failed but draws EART_Upgrade, so both must share the
        // restaurant's pool.
        while (data.CheckNeedShowAdsNodeByRestaurantID(1, EAdsRewardType.EART_Failed) && paid < 100_000)
        {
            var gold = data.GetADSReward(1, EAdsRewardType.EART_Upgrade, 0).Single().itemCount;
            data.GetReward(EAdsRewardType.EART_Upgrade, 1, gold);
            paid += gold;
        }
        Assert.That(paid, Is.InRange(1, 99_999));
        Assert.That(data.CheckNeedShowAdsNodeByRestaurantID(1, EAdsRewardType.EART_Upgrade), Is.False);
        // Restaurant 2 has paid nothing, so emptying the first pool must leave its offer standing.
        Assert.That(data.CheckNeedShowAdsNodeByRestaurantID(2, EAdsRewardType.EART_Upgrade));
    }

    [Test]
    public void GoingOnForAnAdvertisementIsOfferedOnceInADay()
    {
        static bool Offered() => AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(1, EAdsRewardType.EART_WaitFinish);
        var used = Global.GetServerTimeUtc();
        Assert.That(Offered());
        // Marks the offer as used at the time held in "used"; 23.9 hours later it is still closed,
        // 24.1 hours later it is open.
        AdvertisingData.Instance.ReFreshLastUseWaitFinishDate();
        Global.SetServerTimeUtc(used.AddHours(23.9));
        Assert.That(Offered(), Is.False);
        Global.SetServerTimeUtc(used.AddHours(24.1));
        Assert.That(Offered());
    }
}

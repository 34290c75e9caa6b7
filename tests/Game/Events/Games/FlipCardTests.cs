/*
 * Tests the event in which coins turn over eight cards for prizes. An event begins when
 * ParsingMessage reads a message with its dates, and Message builds one that lasts seven days. Two
 * tests work on ActivityFlipCardDataMgr alone, for the first coins and for the sharing out of
 * prizes; the other two open the panel and break in with Escape or a restart while a card is
 * turning. Coins, opened cards and the event all live in the one manager, so the event has to be
 * parsed before the panel is opened.
 */
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Events.Games;

public class FlipCardTests : MapTest
{
    static ActivityFlipCardDataMgr Cards => ActivityFlipCardDataMgr.Instance;

    static string Message(DateTime start) => $$"""{ "startDate": "{{start:yyyy-MM-ddTHH:mm:ssZ}}", "endDate": "{{start.AddDays(7):yyyy-MM-ddTHH:mm:ssZ}}" }""";

    [Test]
    public void AnEventGivesItsFirstCoinsOnce()
    {
        PlayerStand.Start(Run, reached: 25);
        var start = Global.GetServerTimeUtc().AddHours(-1);
        // A date that is a number cannot be read, and must leave the game without an event or
        // coins instead of stopping it.
        Cards.ParsingMessage("{ \"startDate\": 7 }");
        Assert.That((Cards.CheckFlipCardState(), Cards.GetUserCoinCount()), Is.EqualTo((false, 0)));
        // The same event is read on days 0, 1, 8 and 2. On day 8 it is over, on day 2 it runs
        // again, and the coins stay at 5 throughout.
        foreach (var days in (int[])[0, 1, 8, 2])   // the clock may be set back
        {
            Global.SetServerTimeUtc(start.AddDays(days).AddHours(1));
            Cards.ParsingMessage(Message(start));
            Assert.That((Cards.CheckFlipCardState(), Cards.GetUserCoinCount()), Is.EqualTo((days < 7, 5)));
        }
        Global.SetServerTimeUtc(start.AddDays(30).AddHours(1));
        // A new start date makes it another event, so 5 more coins join the 5 left over.
        Cards.ParsingMessage(Message(start.AddDays(30)));
        Assert.That(Cards.GetUserCoinCount(), Is.EqualTo(10));
    }

    [Test]
    public void ADealPaysEveryCardThatItShows()
    {
        PlayerStand.Start(Run, reached: 25);
        ActivityFlipCardDataMgr.Begin();
        for (var deal = 0; deal < 20; deal++)
        {
            var faces = Cards.RefreshRewardList();
            // Tops the purse up to 230, the price of all eight cards together, which is why 0 must
            // be left at the end.
            PropManager.AddProp(ActivityFlipCardDataMgr.CoinId, 230 - Cards.GetUserCoinCount(), false);
            int[] drawn = [.. Enumerable.Range(0, 8).Select(Cards.UserOpenCard)];
            Assert.That(drawn, Is.EquivalentTo(faces).And.Unique);
            // Each deal holds exactly one super prize, and after the eighth card nothing is left
            // to draw.
            Assert.That((Cards.GetUserCoinCount(), Cards.HasRewardData(), drawn.Count(Cards.IsSuper)), Is.EqualTo((0, false, 1)));
        }
    }

    [Test]
    public void NobodyLeavesACardThatTurns()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Cards.ParsingMessage(Message(Global.GetServerTimeUtc().AddHours(-1)));
        UIManager.OpenPanel("ActivityFlipCardPanel");
        Run.Seconds(8);
        Run.Tap("Cards/Card2/Back/Btn");
        Run.Seconds(0.3);
        // Pressed 0.3 seconds into the turn, this must not close the panel, or the prize would not
        // appear. The same key works once the prize has been taken.
        Run.Key(Tobrellan.Engine.Key.Escape);
        Run.Until(() => IsOpen("RewardsPanel"), 5, "the prize");
        RewardsStand.TapAway(Run);
        Run.Seconds(1);
        Run.Key(Tobrellan.Engine.Key.Escape);
        Run.Seconds(1);
        Assert.That(IsOpen("ActivityFlipCardPanel"), Is.False);
    }

    [Test]
    public void ACardIsPaidAndItsPrizeKeptBeforeItTurns()
    {
        PlayerStand.EnterMap(Run, "en", 25);
        Cards.ParsingMessage(Message(Global.GetServerTimeUtc().AddHours(-1)));
        // Gives all prizes the same content, 7 diamonds, so the sum does not depend on which one
        // is drawn.
        foreach (var card in CDManager.Data<ActivityFlipCardInfoTable>().InfoDic.Values)
            card.rewards = [new() { itemId = 100401, itemCount = 7 }];
        UIManager.OpenPanel("ActivityFlipCardPanel");
        Run.Seconds(8);
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        Run.Tap("Cards/Card2/Back/Btn");
        // The first coins pay for one card, so this second tap must open nothing.
        Run.Tap("Cards/Card3/Back/Btn");
        Run.Seconds(0.1);
        KillAndComeBack();
        // The restart comes 0.1 seconds after the taps, before the prize is shown; coin, prize and
        // opened card must all have been stored by then.
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Cards.GetUserCoinCount()), Is.EqualTo((7, 0)));
        Assert.That(Cards.OpenedCardDict().Keys, Is.EqualTo(new[] { 2 }));
    }
}

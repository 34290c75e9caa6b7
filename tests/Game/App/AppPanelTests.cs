/*
 * Plays the app without a window and checks its panels as a player would use them: opening,
 * tapping by path, typing and pressing keys. StartRun opens the assets and starts a fresh Headless
 * run, which the helpers share and EndRun disposes. PlayerStand first brings the game to the place
 * a test needs, such as the title or the map. Open, Click and Command then act and let time pass,
 * so the next step meets a settled screen. Results are read from the live panels and from
 * PlayerRuntimeData.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Tests.Game.App;

public class AppPanelTests : GameTest
{
    Headless run = null!;

    [SetUp]
    public void StartRun()
    {
        Assets.Open(Bakery.EnsureReady());
        run = Headless.Start();
    }

    [TearDown]
    public void EndRun() => run.Dispose();

    void Open(string panel, UIParam? param = null)
    {
        UIManager.OpenPanel(panel, param);
        // Gives the panel time to come in; a tap sent at once could miss its buttons.
        run.Seconds(0.8);
    }

    void Click(string path)
    {
        run.Tap(path);
        run.Seconds(0.8);
    }

    /// <summary>
    /// Runs one row of the developer panel. A null text ticks the row, any other text is typed in
    /// and leaves it unticked. The setting developerPanel must be on, or F9 opens nothing and the
    /// lookup below fails.
    /// </summary>
    void Command(string name, string? text)
    {
        run.Key(Key.F9);
        run.Seconds(0.8);
        var row = World.First<DebugDlalog>()!.Page.Child(name)!.Get<DebugRow>()!;
        (row.Input.Text, row.Tick.IsOn) = (text ?? "", text is null);
        Click("DebugDlg/BG/confirmBtn");
        run.Seconds(4);
    }

    [Test]
    public void ANameIsRefusedForTheFirstRuleThatItBreaks()
    {
        // Fault 0 means the name is accepted. 25 letters pass and 26 do not. Tags, emoji and the
        // mark that reverses writing direction share one fault. Bad words are found through
        // digits, spaces and wide letters, yet "Kit Watson" passes although one is spelled across
        // its gap.
        PlayerStand.Start(run);
        (string Name, int Fault)[] names =
        [
            ("", 300035), (new('a', 25), 0), (new('a', 26), 300036), ("<b>Bo</b>", 300037), ("Bo😀", 300037), ("\u202EoB", 300037),
            ("Sh1t cook", 300096), ("f u c k", 300096), ("ＳＨＩＴ", 300096), ("傻 逼", 300096), ("Kit Watson", 0), ("小厨师", 0), ("שרה", 0),
        ];
        Assert.That(names.Select(row => (row.Name, ModifyNameDialog.FaultOf(row.Name))), Is.EqualTo(names));
        Assert.That(BadWordFilter.Replace("Oh Sh1t!"), Is.EqualTo("Oh ****!"));
    }

    [Test]
    public void TheBackpackStacksAndGoldIsExchangedInWholeCoins()
    {
        PlayerStand.EnterMap(run, "en", 12);
        // Adds only what is missing to 250, so the stacks come out as 99 + 99 + 52 whatever the
        // player already had.
        PropManager.AddProp(100104, 250 - PropManager.GetPropCount(100104), false);
        Open("BackpackPanel");
        Assert.That(World.First<BackpackPanel>()!.ItemsList.Where(stack => stack.Prop == 100104).Select(stack => stack.Count), Is.EqualTo([99, 99, 52]));
        Click("BackpackPanel/BG/CloseBtn");

        const string Row = "ExchangeCurrencyDialog/BG/Well/List/Content/0";
        var coins = PlayerRuntimeData.YachtGolds();
        PlayerRuntimeData.PlayerGolds(25, false, 1, EExpendTargetType.Undefined, 0, 0);
        Open("ExchangeCurrencyDialog");
        // Asks for three coins, but 25 gold pays for only two at ten each; the 5 left over stay
        // with the city.
        for (var i = 0; i < 3; i++)
            Click($"{Row}/Add");
        Click($"{Row}/Button");
        Assert.That((PlayerRuntimeData.GetGoldsOfCity(1), PlayerRuntimeData.YachtGolds() - coins), Is.EqualTo((5, 2)));
    }

    [Test]
    public void FeedbackOutlastsAMissingNetworkAndRatingEndsTheAsking()
    {
        PlayerStand.EnterMap(run, "en", 12);
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.ContinuousOnline, false);
        Open("RateDialog");
        Click("RateDialog/BG/RateUsPanel/EmailUsBtn");
        run.Type("More cake");
        // Without a network the message cannot go out. The dialog must stay open and keep the
        // text, so that the same tap succeeds once the network is back.
        Platform.Reach = Reach.None;
        Click("RateDialog/BG/FeedBackPanel/SendBtn");
        Platform.Reach = Reach.Local;
        run.Key(Key.Escape);
        run.Seconds(1);
        Assert.That(World.First<RateDialog>()!.FeedBackInput.Text, Is.EqualTo("More cake"));
        Click("RateDialog/BG/FeedBackPanel/SendBtn");
        run.Until(() => World.First<RateDialog>() is null && World.First<BusynessDialog>() is null, 5);

        Open("RateDialog");
        Click("RateDialog/BG/RateUsPanel/EnterBtn");
        Click("WebPagePanel/BG/CloseBtn");
        // Asks for another occasion than before; having gone on to the rating page must silence
        // this one too.
        PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.PlayerRetention3, false);
        Assert.That(PlayerRuntimeData.NeedAutoOpenRateUs(), Is.False);
    }

    [Test]
    public void ANewPlayerCanReadTermsAndPolicyOnTheTitle()
    {
        PlayerStand.ReachTitle(run);
        run.Seconds(4);
        Click("PrivacyPolicyDialog/TermsBtn");
        Assert.That(World.First<WebPagePanel>()!.Words.Text, Does.Contain("No real money"));
        // Closes only the web page; the dialog below must still be there for the next click.
        run.Key(Key.Escape);
        run.Seconds(1);
        Click("PrivacyPolicyDialog/PolicyBtn");
        Assert.That(World.First<WebPagePanel>()!.Words.Text, Does.Contain(Files.Data));
    }

    [Test]
    public void TheDeveloperPanelOpensOnlyByItsSettingAndMovesThePlayer()
    {
        PlayerStand.EnterMap(run, "en", 2);
        run.Key(Key.F9);
        run.Seconds(0.8);
        // The setting is not on yet, so the key must do nothing.
        Assert.That(World.First<DebugDlalog>(), Is.Null);

        Settings.Override("developerPanel", "on");
        Command("SetDiamonds", "many");
        Assert.That(World.First<DebugDlalog>()!.Report.Text, Does.Contain("many"));
        // A refused command leaves the panel open with its report, so it is closed before Command
        // presses F9 again.
        Click("DebugDlg/BG/CloseBtn");
        Command("JumpLevel", "12");
        Assert.That((PlayerRuntimeData.PlayerLevelInfo(11), PlayerRuntimeData.PlayerLevelInfo(12), PlayerRuntimeData.PlayerKeys()), Is.EqualTo((4, 3, 12)));
        DebugDlalog.cleanSaveData();
        // The player is read only after the game has had time to go on from the wiped save.
        run.Seconds(4);
        Assert.That(PlayerRuntimeData.PlayerKeys(), Is.LessThanOrEqualTo(0));
    }

    [Test]
    public void InAKitchenTheDeveloperChangesTheLevelsNumbers()
    {
        PlayerStand.Start(run);
        Settings.Override("developerPanel", "on");
        Tobrellan.Dev.Level.Enter(run, 10010021);
        run.Key(Key.F9);
        run.Seconds(0.5);
        // Typed as text and turned into a number on saving; the check reads the running level's
        // own limits, so the change holds without entering the level again.
        World.First<LevelDebugDialog>()!.Page.Child("Seconds")!.Get<DebugRow>()!.Input.Text = "77";
        Click("BG/SaveBtn");
        Assert.That(PlayerRuntimeData.LevelInfo!.limits.timer, Is.EqualTo(77));
    }
}

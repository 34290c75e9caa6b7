/*
 * Plays through downloads of held-back content: at the start, over mobile data, for a single
 * restaurant and for all that is left. Begin opens the assets and slows the content server, and
 * each test holds back labels before it starts the game or enters the map. From there it works
 * through real taps and keys and breaks the server in the middle where a failure is wanted. The
 * asserted percentages depend on the server's speed and on the waiting times, so these must be
 * changed together.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Core;

/// <summary>Content that is missing, as the player meets it.</summary>
public class DownloadTests : GameTest
{
    const string Play = "LocalLoginBtn/LocalLoginBtn";

    Headless run = null!;

    /// <summary>
    /// Before the title exists the chain gives null and the pattern is simply false, so a test can
    /// wait for this from the first frame.
    /// </summary>
    static bool PlayIsOffered => Global.Instance.Live()?.PlayBtn.Live() is { Usable: true, Object.ShownInTree: true };

    static string Words(string path) => World.Find(path)!.Get<Label>()!.Text;

    [SetUp]
    public void Begin()
    {
        run = Headless.Start();
        Assets.Open(Bakery.EnsureReady());
        // 2 << 20 is 2 MB a second, slow enough to look at a download halfway.
        ContentServer.BytesPerSecond = 2 << 20;
    }

    [TearDown]
    public void End() => run.Dispose();

    /// <summary>
    /// The 0.6 seconds also count as download time in the tests that read a progress afterwards.
    /// </summary>
    void TapAndWait(string path)
    {
        run.Tap(path);
        run.Seconds(0.6);
    }

    [Test]
    public void WhatTheStartNeedsComesFirstAndPlayTriesAgainAfterAFailure()
    {
        const string percent = "ForceDownloadDialog/Background/Slider/LoadPercentTxt";
        ContentServer.HoldBack(HotUpdaterConfigHelper.NecessaryAssetKey);
        GameStart.Run();
        run.Until(() => AssetUpdateHelper.IsHaveAssetDownloading, 10);
        // The necessary package has 3 MB, so 0.75 seconds bring 1.5 MB, about 50%; the pattern
        // allows 30 to 69.
        run.Seconds(0.75);
        Assert.That(Words(percent), Does.Match("^[3-6][0-9]%$"));
        Assert.That(PlayIsOffered, Is.False);

        // A failed download must still give the play button back, with the content reported as
        // missing and no version stored.
        ContentServer.IsBroken = true;
        run.Until(() => PlayIsOffered, 10);
        Assert.That(AssetUpdateHelper.CheckGameStartAssetNeedDownload());
        Assert.That(Prefs.Text("DefaultPackage"), Is.Empty);

        ContentServer.IsBroken = false;
        run.Seconds(1);
        // Play now starts the download again instead of the game. About 0.6 seconds at 2 MB a
        // second make 1.2 of 3 MB, or 40%.
        TapAndWait(Play);
        Assert.That(Words(percent), Does.Match("^[2-5][0-9]%$"));
        run.Until(() => PlayIsOffered, 10);
        Assert.That(AssetUpdateHelper.CheckGameStartAssetNeedDownload(), Is.False);
        Assert.That(Prefs.Text("DefaultPackage"), Is.Not.Empty, "the version that was downloaded is remembered");
    }

    [Test]
    public void OverMobileDataThePlayerIsAskedAndGetsHisPlayButtonEitherWay([Values] bool agrees)
    {
        Platform.Reach = Reach.Mobile;
        ContentServer.HoldBack(HotUpdaterConfigHelper.NecessaryAssetKey);
        GameStart.Run();
        run.Until(() => UIManager.CheckPanelOpeningByName("DownloadConfirmDialog"), 10);
        run.Seconds(1);
        Assert.That(Words("DownloadConfirmDialog/BG/FileSizeTxt"), Is.EqualTo("(3.00MB)"));

        if (agrees)
            run.Tap("DownloadConfirmDialog/BG/EnterBtn");
        else
            run.Key(Key.Escape);
        // Both answers lead to the play button, but only the agreement fetches the content.
        run.Until(() => PlayIsOffered, 10);
        Assert.That(AssetUpdateHelper.CheckGameStartAssetNeedDownload(), Is.EqualTo(!agrees));
    }

    [Test]
    public void WhoDeclinedMobileDataIsAskedAnew()
    {
        PlayerStand.EnterMap(run, "en", 2);
        // The refusal comes first, so that the second round shows it was not remembered.
        foreach (var (button, agrees) in ((string, bool)[])[("CloseBtn", false), ("EnterBtn", true)])
        {
            // The task stays open as long as the dialog is unanswered; its result is the player's
            // answer.
            var answer = AssetUpdateHelper.CheckUseMobileDataTraffic(["Label_City_2"]);
            run.Seconds(3);
            Assert.That(answer.IsCompleted, Is.False);
            TapAndWait("DownloadConfirmDialog/BG/" + button);
            run.Seconds(1);
            Assert.That(answer, Has.Property("IsCompleted").True.And.Property("Result").EqualTo(agrees));
        }
    }

    [Test]
    public void AMissingRestaurantIsFetchedOnRequestAlsoAtTheSecondTry()
    {
        const string dialog = "BackstageUpdateDialog/BG/";
        ContentServer.HoldBack("Label_GameScene_2");
        PlayerStand.EnterMap(run, "en", 2);
        run.Seconds(1);

        Ask();
        Assert.That(World.Find(dialog + "DownloadSlider")!.Get<Slider>()!.Value, Is.InRange(0.2f, 0.6f));
        ContentServer.IsBroken = true;
        run.Seconds(1);
        Assert.That(Words(dialog + "StaticFileSizeTxt/Words"), Does.Contain("broke off"));
        // Closing the dialog after the break must not leave the restaurant marked as present,
        // otherwise the next jump would not ask again.
        TapAndWait(dialog + "SureBtn");
        Assert.That(AssetsManager.IsExistGameSceneRes(2), Is.False);

        ContentServer.IsBroken = false;
        run.Seconds(1);
        Ask();
        run.Until(() => World.Find("BackstageUpdateDialog") is null, 5, "the dialog's end");
        Assert.That(AssetsManager.IsExistGameSceneRes(2));

        // The jump is given up because the restaurant is missing, and a small dialog offers the
        // download; its button starts it. Needed twice, before and after the failure.
        void Ask()
        {
            Global.JumpSceneAsync("GameScene2", true);
            run.Seconds(1);
            Assert.That(Global.IsJumpingScene, Is.False);
            TapAndWait("CommonSmallDialog/BG/EnterBtn");
        }
    }

    [Test]
    public void AllThatIsLeftCanBeFetchedAtOnce()
    {
        const string button = "DownloadAllDialog/BG/InnerBG/DownloadBtn";
        ContentServer.HoldBack("Label_City_2");
        ContentServer.HoldBack("Label_City_3");
        PlayerStand.EnterMap(run, "en", 2);
        UIManager.OpenPanel("DownloadAllDialog");
        run.Seconds(1);
        // Two held-back labels of 3 MB each add up.
        Assert.That(Words("DownloadAllDialog/BG/InnerBG/FileSizeTxt"), Is.EqualTo("6.00MB"));

        TapAndWait(button);
        // After some 0.6 seconds only about 1.2 of the 6 MB have come, so the break hits an
        // unfinished download and the same button has to start it again.
        ContentServer.IsBroken = true;
        run.Seconds(1);
        ContentServer.IsBroken = false;
        TapAndWait(button);
        run.Until(() => World.Find("DownloadAllDialog") is null, 5, "the dialog's end");
        Assert.That(AssetUpdateHelper.IsExistsAsset(["Label_City_2", "Label_City_3"]));

        // Opened again, the dialog must count anew and find nothing left.
        UIManager.OpenPanel("DownloadAllDialog");
        run.Seconds(1);
        Assert.That(Words("DownloadAllDialog/BG/NothingLeft/Text"), Does.Contain("nothing to download"));
    }
}

using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Core;

/// <summary>The real title, from the first picture to the play button and away from it.</summary>
public class TitleTests : GameTest
{
    Headless run = null!;

    [SetUp]
    public void Begin()
    {
        run = Headless.Start();
        Assets.Open(Bakery.EnsureReady());
    }

    [TearDown]
    public void End() => run.Dispose();

    void Start()
    {
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 10, "the play button");
        run.Seconds(1.5);
    }

    static bool PlayIsOffered => Global.Instance.PlayBtn is { Usable: true, Object.ShownInTree: true };

    void Arrive(string scene)
    {
        run.Until(() => Scenes.Active.Name == scene, 10, scene);
        run.Frames(3);
    }

    [Test]
    public void AFreshGameOffersToPlayWhateverTheNetDoes([Values] bool online)
    {
        if (!online)
            Platform.Reach = Reach.None;
        ContentServer.IsBroken = true;
        Start();
        Assert.That(PlayIsOffered);
        Assert.That(Global.IsLogoAnimEnd);
        Assert.That(World.Find("LogoBg/MainLogo/VersionText")!.Get<Label>()!.Text, Is.EqualTo("v:2.0.0"));
    }

    [Test]
    public void TheTitleCanBeLeftAndEnteredAgain()
    {
        Start();
        var app = Global.Instance;
        var tables = Tobrellan.Game.ConfigureTable.CDManager.Configuries;
        Global.JumpSceneAsync("Showcase", true);
        Global.JumpSceneAsync("WorldMap", true);
        Arrive("Showcase");
        Assert.That(TouchEventsManager.CheckTouchEnable() && !Global.IsJumpingScene);

        MessageManager.Instance.RegisterMessage("kitchen", "ready", () => Assert.Fail("this listener belonged to the scene before"));
        Global.JumpSceneAsync("StartUp", true);
        Arrive("StartUp");
        run.Until(() => PlayIsOffered, 10);
        MessageManager.Instance.DispatchMessage("kitchen", "ready");

        var apps = new List<Global>();
        World.All(apps);
        Assert.That(apps, Is.EqualTo(new[] { app }));
        Assert.That(Tobrellan.Game.ConfigureTable.CDManager.Configuries, Is.SameAs(tables));
        Assert.That(TouchEventsManager.TouchEventsDict, Is.Empty);
    }

    [Test]
    public void TheFirstPressOfPlayLeadsIntoARestaurantLaterOnesToTheCity()
    {
        Start();
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        run.Until(() => World.Find("RightPanel/DebugBtn") is not null, 2, "the way past the film");
        run.Tap("RightPanel/DebugBtn");
        Arrive("GameScene1");
        Global.JumpSceneAsync("City1_LosAngeles", true);
        Arrive("City1_LosAngeles");
        run.Until(() => ShipMoveManager.Instance is { IsStart: false }, 15, "the ship's first arrival");
        run.Seconds(1);
        run.Key(Key.Escape);
        run.Until(() => Scenes.Active.Name == "StartUp" && PlayIsOffered, 10, "the way back to the title");
        run.Seconds(1);
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        Arrive("City1_LosAngeles");
    }

    [Test]
    public void TheFilmBeforeTheFirstLevelEndsByItself()
    {
        Start();
        run.Tap("LocalLoginBtn/LocalLoginBtn");
        run.Seconds(1);
        var words = World.Find("GameStartAnims(Clone)/Words/Text")!.Get<Label>()!;
        var lines = new HashSet<string>();
        for (var left = 20 * 60; left > 0 && !Global.IsJumpingScene; left--)
        {
            lines.Add(words.Text);
            run.Frames(1);
        }
        Assert.That(lines, Has.Count.EqualTo(4));
        Arrive("GameScene1");
    }

    [Test]
    public void EnergyComesBackWhileTheGameIsMinimised()
    {
        Start();
        PlayerRuntimeData.PlayerEnergy(-1, false);
        PlayerRuntimeData.PlayerEnergy(-1, false);
        Loop.Pause(true);
        Loop.Frame(31 * 60);
        Loop.Pause(false);
        run.Seconds(1);
        Assert.That(Global.CurrentPower, Is.EqualTo(4));
        Assert.That(Global.CurrPowerRevTime, Is.InRange(28 * 60, 29 * 60));
    }

    [Test]
    public void ASceneThatCannotBeLoadedBringsThePlayerBack()
    {
        Start();
        Global.JumpSceneAsync("Atlantis", true);
        run.Until(() => Scenes.Active.Name == "StartUp" && PlayIsOffered && !Global.IsJumpingScene, 10);
        ExpectLog("The scene Atlantis cannot be loaded");
        Assert.That(TouchEventsManager.CheckTouchEnable());
    }

    [Test]
    public void EscAsksBeforeItEndsTheGame()
    {
        Start();
        run.Key(Key.Escape);
        run.Seconds(1);
        run.Tap("QuitGamePanel/BG/CanCelBtn");
        run.Seconds(1);
        Assert.That(UIManager.CheckPanelOpeningByName("QuitGamePanel"), Is.False);
        Assert.That(Loop.QuitAsked, Is.False);

        run.Key(Key.Escape);
        run.Seconds(1);
        run.Tap("QuitGamePanel/BG/QuitBtn");
        Assert.That(Loop.QuitAsked);
    }

    [Test]
    public void TheBarOfAJumpOnlyGrowsAndTipsDoNotRepeat()
    {
        Start();
        var tips = new HashSet<int>();
        foreach (var scene in (string[])["Showcase", "StartUp", "Showcase"])
        {
            var last = 0f;
            Global.JumpSceneAsync(scene, true);
            run.Until(() => UIManager.GetExistencePanelByName<AsyncLoadPanel>("AsyncLoadPanel") is { LoadSlider: not null }, 5);
            var panel = UIManager.GetExistencePanelByName<AsyncLoadPanel>("AsyncLoadPanel")!;
            Assert.That(tips.Add(panel.CurrentTipKey), "a tip came twice");
            while (panel != null)
            {
                Assert.That(panel.LoadSlider!.Value, Is.GreaterThanOrEqualTo(last));
                last = panel.LoadSlider.Value;
                run.Frames(1);
            }
            Assert.That(last, Is.EqualTo(1));
            run.Until(() => Scenes.Active.Name == scene && (scene != "StartUp" || PlayIsOffered), 10);
        }
    }

    [Test]
    public void MissingContentComesBeforeTheGameCanBePlayed()
    {
        ContentServer.BytesPerSecond = 2 << 20;
        ContentServer.HoldBack(HotUpdaterConfigHelper.NecessaryAssetKey);
        GameStart.Run();
        run.Until(() => AssetUpdateHelper.IsHaveAssetDownloading, 10);
        var download = AssetUpdateHelper.GetDownLoader()!;
        run.Seconds(1);
        Assert.That(download.DownloadPercentage, Is.InRange(0.3f, 0.9f));
        Assert.That(PlayIsOffered, Is.False);

        run.Until(() => PlayIsOffered, 10);
        Assert.That(download.IsSucceed);
        Assert.That(Prefs.Text("DefaultPackage"), Is.Not.Empty, "the version that was downloaded is remembered");
    }

    [Test]
    public void AFailedDownloadCanBeTriedAgain()
    {
        Start();
        List<string> labels = ["Label_City_2"];
        ContentServer.HoldBack(labels[0]);
        Component.Go(AssetUpdateHelper.UpdateVersionAndManifest());
        run.Seconds(1);

        ContentServer.IsBroken = true;
        var first = AssetUpdateHelper.CheckUpdateAsset(labels, true);
        run.Until(() => !AssetUpdateHelper.IsHaveAssetDownloading, 10);
        Assert.That(first.Result!.IsSucceed, Is.False);
        Assert.That(AssetUpdateHelper.IsAssetLack(labels));

        ContentServer.IsBroken = false;
        var second = AssetUpdateHelper.CheckUpdateAsset(labels, true);
        run.Until(() => !AssetUpdateHelper.IsHaveAssetDownloading, 20);
        Assert.That(second.Result!.IsSucceed);
        Assert.That(AssetUpdateHelper.IsExistsAsset(labels));
    }
}

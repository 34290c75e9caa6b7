/*
 * Gives tests a whole running game and the moves a player makes when a level ends. SetUp starts a
 * fresh headless run, and a test calls Enter before any other move. WaitForOffer, GiveUp and Play
 * then advance the game's clock until a panel or video has come or gone, so the next tap finds its
 * target. The static properties read the state of whichever game is running now.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>The whole game, and what a player does at the end of a level.</summary>
public abstract class ResultTest : EngineTest
{
    protected const int GoldLevel = 10010091, ClockLevel = 10010041;
    protected const int MoreTime = 100301, MoreGuests = 100302, MoreChance = 100303;
    protected const string Offer = "WaitFinishPanel/BG/";
    protected const string Retry = "GameFailPanel/BG/LevelSelectInfo/";

    public enum Video { Watched, ClosedEarly, Failed }

    protected Headless Run { get; private set; } = null!;

    protected static GameLogicManager Kitchen => GameLogicManager.InScene!;
    protected static bool IsRunning => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning;
    protected static int Gold => PlayerRuntimeData.PlayerGolds();
    protected static int Diamonds => PlayerRuntimeData.PlayerDiamons();

    [SetUp]
    public void StartRun()
    {
        Bakery.EnsureReady();
        Run = Headless.Start();
    }

    [TearDown]
    public void EndRun() => Run.Dispose();

    protected void Enter(int level, params int[] boosters)
    {
        // The level's number without its last digit gives the player's progress: 10010041 / 10 %
        // 1000 is 4.
        PlayerStand.Start(Run, "en", level / 10 % 1000);
        Assert.That(Dev.Level.Enter(Run, level, boosters));
    }

    /// <summary>The game gets no word of its end: only what is in the files by now comes back.</summary>
    protected void KillAndStartAgain()
    {
        // The files are read into memory before the new run starts and written back before
        // GameStart.Run, so that the game loads them as it starts.
        var files = Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Files.Data, file), File.ReadAllBytes);
        Run = Headless.Start();
        foreach (var (name, bytes) in files)
            Files.Write(name, bytes);
        GameStart.Run();
        Run.Until(() => Global.GameInitialized, 30, "the title");
    }

    protected static bool IsSeen(string path) => World.Find(path) is not null;

    /// <summary>
    /// Throws when the thing or its label is missing, so a check of the text also checks that it is
    /// there.
    /// </summary>
    protected static string Text(string path) => World.Find(path)!.Get<Label>()!.Text;

    protected static string Text(int id) => LanguageManager.Instance.GetText(id);

    protected void TapAnywhere() => Run.Tap(Screen.Width / 2, Screen.Height / 2);

    protected void WaitForOffer()
    {
        // The long limit leaves room for a level that is lost by itself. The 0.7 seconds let the
        // offer open before it is tapped.
        Run.Until(() => WaitFinishPanel.IsWork, 900, "the offer");
        Run.Seconds(0.7);
    }

    protected void GiveUp()
    {
        // The loss must already be settled or on its way, as nothing here brings it about.
        WaitForOffer();
        Run.Tap(Offer + "ConfirmBtn");
        Run.Until(() => IsSeen("GameFailPanel"), 10, "the lost level's panel");
        Run.Seconds(1.5);
    }

    protected void Play(Video video, string button)
    {
        // Set on each call, so that one failed video does not spoil the next.
        HouseAds.IsBroken = video == Video.Failed;
        Run.Tap(button);
        Run.Seconds(1);
        Assert.That(AdScreen.IsPlaying, Is.EqualTo(video != Video.Failed));
        if (video == Video.ClosedEarly)
            Run.Tap("AdScreen(Clone)/CloseBtn");
        // A failed video is not playing, so this passes at once; a watched one runs to its end.
        Run.Until(() => !AdScreen.IsPlaying, 10, "the video's end");
        Run.Seconds(0.5);
    }

    /// <summary>
    /// The scene's name alone is not enough, because the jump may still be under way.
    /// </summary>
    protected void WaitForMap() => Run.Until(() => Scenes.Active.Name == PlayerStand.Map && !Global.IsJumpingScene, 20, "the map");
}

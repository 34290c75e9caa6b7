/*
 * Drives a player who only taps from the title through the map into a kitchen, then through a win
 * or two losses and back to the map. GoFromTitleToKitchen begins both tests and notes what was
 * open on the way; the result panels are handled with the base class's helpers.
 */
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>A player who only taps, from the title through a level and back.</summary>
public class LevelEndTests : ResultTest
{
    /// <summary>Tells the scenes and panels on the way.</summary>
    List<string> GoFromTitleToKitchen()
    {
        var opened = new List<string>();
        PlayerStand.Start(Run, "en", 3);
        Log.Written += Note;
        Assert.That(new Traveller(Run, null, []).GoToKitchen());
        Log.Written -= Note;
        return opened;

        // Runs on each log entry and samples the active scene and the open windows, so names
        // repeat; the caller asks only whether certain ones occur.
        void Note(LogEntry entry)
        {
            opened.Add(Scenes.Active.Name);
            opened.AddRange(UIManager.WinDic.Keys);
        }
    }

    [Test]
    public void FromTheTitleOverTheMapToAWinAndBack()
    {
        Assert.That(GoFromTitleToKitchen(), Is.SupersetOf(["StartUp", PlayerStand.Map, "LevelSelectPanel"]));
        var (before, stars) = (Gold, PlayerRuntimeData.PlayerGetTotalStars());
        new LevelBot(Run, 1, 0.8f).Play();
        Run.Until(() => IsSeen("Buttons/Back"), 20, "the way back");
        var won = World.First<GameWinPanel>()!.FinalGolds;
        // The gold has to be paid by the time the way back appears, and exactly as the panel says.
        Assert.That((won > 0, Gold - before), Is.EqualTo((true, won)));
        Run.Seconds(0.3);
        Run.Tap("Buttons/Back");
        WaitForMap();
        Run.Seconds(3);
        Assert.That((Gold - before, PlayerRuntimeData.PlayerGetTotalStars(), Text("GoldsTxt")), Is.EqualTo((won, stars + 1, $"{Gold}")));
    }

    [Test]
    public void ALostLevelGoesOnIsLostAgainBeginsAnewAndIsLeft()
    {
        GoFromTitleToKitchen();
        WaitForOffer();
        Run.Tap(Offer + "RescuedBtns/BuyItemBtn");
        Run.Seconds(1);
        Assert.That(IsRunning);

        // The rescued level is lost a second time, which leads to the retry button.
        GiveUp();
        Run.Tap(Retry + "Btns/Normal/PlayBtn");
        Run.Until(() => !IsSeen("GameFailPanel") && IsRunning, 40, "the same level again");
        Run.Seconds(4);

        Run.Tap("UICanvas/Bottom/InteractionPanel/PauseBtn");
        Run.Seconds(1);
        Run.Tap("UICanvas/Medium/PauseBgPanel/BG/PauseReturnMainBtn");
        Run.Seconds(1);
        Run.Tap("UICanvas/Top/EnterReturnMainPanel/BG/EnterBtn");
        WaitForMap();
    }
}

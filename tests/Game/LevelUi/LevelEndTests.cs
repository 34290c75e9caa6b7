using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.LevelUi;

/// <summary>What a player sees after a level, and where it leads.</summary>
public class LevelEndTests : GameTest
{
    const int bakery = 10010011;
    const int moreGuests = 100302;

    static Headless Enter()
    {
        var run = Headless.Start(1);
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 30, "the game's start");
        Assert.That(Dev.Level.Enter(run, bakery));
        return run;
    }

    static T Panel<T>() where T : WinBase => World.First<T>()!;

    [Test]
    public void PrizesAreInTheSaveBeforeTheyFlyAndTheMapFollows()
    {
        using var run = Enter();
        var before = PlayerRuntimeData.PlayerGolds();
        new LevelBot(run, 1, 0.8f).Play();
        run.Until(() => World.First<GameWinPanel>() is { }, 10, "the prizes");
        var won = Panel<GameWinPanel>().FinalGolds;
        Assert.That((won > 0, PlayerRuntimeData.PlayerGolds() - before), Is.EqualTo((true, won)));
        run.Until(() => Panel<GameWinPanel>().OpenPanelOver, 20, "the way on");
        run.Seconds(0.5);
        run.Tap("UICanvas/Medium/GameWinPanel/GameWin/bg/Buttons/Back");
        run.Until(() => !Scenes.Active.Name.StartsWith("GameScene"), 20, "the map");
        Assert.That(PlayerRuntimeData.PlayerGolds() - before, Is.EqualTo(won));
    }

    [Test]
    public void ALostLevelGoesOnForABoosterOrBeginsAgainOrIsLeft()
    {
        using var run = Enter();
        PropManager.AddProp(moreGuests, 1, false);
        run.Until(() => WaitFinishPanel.IsWork, 600, "the offer");
        run.Seconds(1);
        run.Tap("UICanvas/Medium/WaitFinishPanel/BG/RescuedBtns/BuyItemBtn");
        run.Seconds(1);
        Assert.That((GameInstance.LevelCurrentStatus, PropManager.GetPropCount(moreGuests)), Is.EqualTo((EGameStatus.EGSRunning, 0)));

        run.Until(() => WaitFinishPanel.IsWork, 600, "the next offer");
        run.Seconds(1);
        run.Tap("UICanvas/Medium/WaitFinishPanel/BG/ConfirmBtn");
        run.Until(() => World.First<GameFailPanel>() is { OpenPanelOver: true }, 20, "the way back in");
        run.Seconds(2);
        run.Tap("UICanvas/Bottom/GameFailPanel/BG/LevelSelectInfo/Btns/Normal/PlayBtn");
        run.Until(() => World.First<GameFailPanel>() is null && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 40, "the same level again");
        run.Seconds(4);

        run.Tap("UICanvas/Bottom/InteractionPanel/PauseBtn");
        run.Seconds(1);
        run.Tap("UICanvas/Medium/PauseBgPanel/BG/PauseReturnMainBtn");
        run.Seconds(1);
        run.Tap("UICanvas/Top/EnterReturnMainPanel/BG/EnterBtn");
        run.Until(() => !Scenes.Active.Name.StartsWith("GameScene"), 20, "the map");
    }
}

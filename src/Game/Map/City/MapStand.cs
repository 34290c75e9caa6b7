using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Brings a player back to the map from a level that ended as it was told to, for pictures and tests. The game has started.</summary>
public static class MapStand
{
    /// <summary>Wins the part of a level that holds its key, and stops in the map's first frames.</summary>
    public static void WinKey(Headless run, int level)
    {
        PlayerRuntimeData.PlayerLevelInfo(level, CDManager.Data<LevelInfoTable>().GetRewardGoldenCardSubLevel(PlayerRuntimeData.PlayerSelectedWorld, level), IsForce: true);
        if (level % 10 == 0)    // a star is left, or the restaurant's poster would come first
            PlayerRuntimeData.PlayerLevelInfo(level - 1, (int)CommonDefine.Common.ELevelStatus.LS_Passed2, IsForce: true);
        Cook(run, level);
        Win(run);
        Return(run);
    }

    /// <summary>Into the kitchen, for the level's next part.</summary>
    public static void Cook(Headless run, int level)
    {
        PlayerRuntimeData.PlayerSelectedLevel = level;
        PlayerRuntimeData.LevelInfo = null;
        Global.JumpSceneAsync($"GameScene{PlayerRuntimeData.LevelRegion}", false);
        WaitForGuests(run);
    }

    public static void WaitForGuests(Headless run) =>
        run.Until(() => GameLogicManager.InScene != null && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && !Global.IsJumpingScene, 30, "the level's start");

    /// <summary>The whole city from above, without the bars around it.</summary>
    public static void ShowWhole(Headless run)
    {
        var lens = CameraHandle.Instance!.Camera2D!;
        var (edges, camera) = (lens.Edges!.Value, lens.Get<Camera>()!);
        lens.Enabled = false;
        camera.Object.Position = camera.Object.Position with { X = 0, Y = 0 };
        camera.HalfHeight = Math.Max(edges.Height, edges.Width * 9 / 16) / 2;
        World.Tagged("UICanvas")?.Shown = false;
        run.Frames(2);
    }

    public static void Win(Headless run)
    {
        GameLogicManager.InScene!.Settlement(ECheckResult.ECR_CustomerOverWin);
        run.Frames(2);
        PlayerStand.HearTheNews();
    }

    public static void Return(Headless run)
    {
        Global.JumpToLastSelectCity(false);
        run.Until(() => MainSceneManager.instance.Live()?.levelBtns.Count > 0, 10, "the map");
    }
}

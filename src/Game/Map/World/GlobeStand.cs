using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Brings a player to the globe, for pictures and tests. The game has started.</summary>
public static class GlobeStand
{
    /// <summary>From a city that is just begun, or passed. Ends when the camera has come down.</summary>
    public static void Enter(Headless run, int city, bool isPassed = false)
    {
        PlayerStand.Travel(city, 8);
        if (isPassed)
            PlayerStand.Reach(CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(city), city, isPassed: true);
        PlayerStand.HearTheNews();
        Global.JumpSceneAsync(CommonDefine.Common.GameWorldMapName, false);
        Await(run);
    }

    public static void Await(Headless run) =>
        run.Until(() => World.First<TheEarthCtrl>() is { CanTouch: true } || BeginnerGuideManager.IsTutorialOpening, 10, "the globe");
}

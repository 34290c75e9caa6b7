using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Takes a new player straight into a level.</summary>
public static class Level
{
    /// <summary>Tables, a new record and the restaurant's scene. False when there is no such level.</summary>
    public static bool Enter(Headless run, int level, params int[] boosters)
    {
        if (CDManager.Configuries is null)
            CDManager.LoadConfig();
        if (CDManager.Data<LevelInfoTable>().GetLevelInfo(level) is not { } info)
            return false;
        PlayerRuntimeData.Load(false);
        PlayerRuntimeData.PlayerSelectedWorld = info.cityId;
        for (var city = 1; city <= info.cityId; city++)
            PlayerRuntimeData.MakeWorldInfoIfNull(city);
        PlayerRuntimeData.PlayerSelectedLevel = info.lvl;
        PlayerRuntimeData.LevelInfo = info;
        PlayerRuntimeData.MakeShopInfoIfNull(info.region);
        PlayerRuntimeData.LastEnterMaxLevel(info.lvl, info.cityId);
        PlayerRuntimeData.PlayerLevelInfo(info.lvl, info.subLvl, true);   // open, with the stars before this one
        foreach (var booster in boosters)
        {
            PropManager.AddProp(booster, 1, false);
            PropManager.UseProp(booster, BoostUsedLocation.LEVEL_START, 1, false);
        }
        Scenes.Replace($"GameScene{info.region}");
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 30, "the level's start");
        return true;
    }
}

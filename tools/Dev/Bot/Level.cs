using System.Runtime.CompilerServices;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Takes a new player straight into a level.</summary>
public static class Level
{
    // As the tables have them: several games share these.
    static readonly ConditionalWeakTable<MachineInfo, List<int>> recommended = [];

    /// <summary>Tables, a new record and the restaurant's scene. False when there is no such level.</summary>
    public static bool Enter(Headless run, int level, params int[] boosters) => EnterUpgraded(run, level, 1, boosters);

    /// <summary>The same with all machines and foods of the restaurant at least at this level. 0 leaves an event's machines as the level has them.</summary>
    public static bool EnterUpgraded(Headless run, int level, int upgrades, params int[] boosters) => Enter(run, level, info =>
    {
        Upgrade(info.region, upgrades);
        Use(boosters);
    });

    /// <summary>The same with the upgrades that the level reckons with.</summary>
    public static bool EnterPrepared(Headless run, int level, params int[] boosters) => Enter(run, level, info =>
    {
        if (!IsOfEvent(info))
            PlayerStand.Upgrade(info.region, info.lvl);
        Use(boosters);
    });

    /// <summary>The same for a player who is given something before the scene is built.</summary>
    public static bool Enter(Headless run, int level, Action<LevelInfo> equip)
    {
        if (CDManager.Configuries is null)
            CDManager.LoadConfig();
        if ((CDManager.Data<LevelInfoTable>().GetLevelInfo(level) ?? Weekly(level)) is not { } info)
            return false;
        PlayerRuntimeData.Load(false);
        PlayerRuntimeData.LevelInfo = info;
        if (PlayerRuntimeData.IsChallengeLevel)
            PlayerRuntimeData.MakeShopInfoIfNull(info.region);   // its own kitchen; the player is anywhere
        else if (IsOfEvent(info))
            ReachEvent(info);
        else
            ReachCity(info);
        equip(info);
        if (BeginnerGuideManager.GivesLessons)
            Pupil.KnowAllBut(level);
        Scenes.Replace($"GameScene{info.region}");
        run.Until(() => GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning, 30, "the level's start");
        return true;
    }

    // A level of the cooking challenge or the stock exchange
    static LevelInfo? Weekly(int level)
    {
        foreach (var table in new ShopLevelTable[] { CDManager.Data<RestaurantChallengeLevelInfoTable>(), CDManager.Data<StockLevelInfoTable>() })
            if (table.LevelInfos.GetValueOrDefault(level) is { } info)
                return table.GetLevelByShopTypeAndLevelIndex(info.region, info.lvl);
        return null;
    }

    /// <summary>In an event's restaurant nothing is bought: its machines follow the levels.</summary>
    public static bool IsOfEvent(LevelInfo level) => Game.CommonDefine.Common.CheckIsActivityWorld(level.cityId);

    static void ReachCity(LevelInfo info)
    {
        PlayerRuntimeData.PlayerSelectedWorld = info.cityId;
        for (var city = 1; city <= info.cityId; city++)
            PlayerRuntimeData.MakeWorldInfoIfNull(city);
        PlayerRuntimeData.PlayerSelectedLevel = info.lvl;
        PlayerRuntimeData.MakeShopInfoIfNull(info.region);
        PlayerRuntimeData.LastEnterMaxLevel(info.lvl, info.cityId);
        PlayerRuntimeData.UnlockNewLevels(info.lvl, info.cityId);
        PlayerRuntimeData.PlayerLevelInfo(info.lvl, info.subLvl, true);   // open, with the stars before this one
    }

    static void ReachEvent(LevelInfo info)
    {
        PlayerRuntimeData.MakeWorldInfoIfNull(1);
        CDManager.Data<LevelInfoTable>().GetLevelInfo(info.cityId, info.lvl, 0);   // stamps it as an event's
        EventMapStand.Reach(info);
    }

    static void Use(int[] boosters)
    {
        foreach (var booster in boosters)
        {
            PropManager.AddProp(booster, 1, false);
            PropManager.UseProp(booster, BoostUsedLocation.LEVEL_START, 1, false);
        }
    }

    static void Upgrade(int region, int to)
    {
        if (Game.CommonDefine.Common.CheckIsActivityRegion(region))
        {
            foreach (var machine in CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(machine => machine.region == region))
            {
                var written = recommended.GetValue(machine, row => row.recomLevels);
                machine.recomLevels = to < 1 ? written : [to > 1 ? 0 : KitchenFile.NeverOnSale, to > 2 ? 0 : KitchenFile.NeverOnSale];
            }
            return;
        }
        for (var level = 1; level < to; level++)
        {
            foreach (var machine in CDManager.Data<MachineInfoTable>().MachineInfos.Values.Where(machine => machine.region == region))
                if (PlayerRuntimeData.PlayerDeviceLevel(region, machine.id % 100) == level)
                    PlayerRuntimeData.PlayerUpgradeDevice(region, machine.id % 100);
            foreach (var food in CDManager.Data<IngredientInfoTable>().IngredientInfos.Values.Where(food => food.region == region))
                if (PlayerRuntimeData.PlayerIngredientLevel(region, food.id % 100) == level)
                    PlayerRuntimeData.PlayerUpgradeIngredient(region, food.id % 100);
        }
    }
}

/*
 * Picks the camera's target on the map by trying its checks in a fixed order joined with ||, so
 * the first one that returns true stops the rest. An unopened first restaurant comes before a
 * building that can be opened, then a key level, then a level with stars left, and last the
 * selected level. LockBuildingDialog uses the same entry for its find-key button.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Where the player should look when the map opens: the first of these that has something to show.
public partial class CameraHandle
{
    public bool CheckContentMove(float duration) =>
        CheckUnlockFirstRestauant(duration)
        || CheckUnlockBuinding(duration)
        || CheckMoveToKeyLevel(duration)
        || CheckMoveToUnPassed3Level(duration)
        || CheckMoveToLevel(duration);

    /// <summary>
    /// Takes the first child as the first restaurant, so the order of the buildings in the scene
    /// matters.
    /// </summary>
    public bool CheckUnlockFirstRestauant(float duration) =>
        MainSceneManager.instance.Live() is { } city
        && !city.CheckFirstRestauantUnlocked()
        && Map?.Child(BuildingsPath) is { Count: > 0 } buildings
        && buildings[0].Get<CityBuilding>() is not null
        && MoveToTarget(buildings[0], duration);

    public bool CheckUnlockBuinding(float duration)
    {
        if (Map?.Child(BuildingsPath) is not { } buildings)
            return false;
        for (var i = 0; i < buildings.Count; i++)
        {
            // The first match in child order decides; if the move to it returns false, later
            // buildings are not tried.
            if (buildings[i].Get<CityBuilding>()?.UnlockEnable() == true)
                return MoveToTarget(buildings[i], duration);
        }
        return false;
    }

    public bool CheckMoveToKeyLevel(float duration) =>
        MainSceneManager.instance.Live()?.CheckMoveToKeyLevel(duration, false) ?? false;

    /// <summary>At the end of the world tour: the first level that still has stars to give.</summary>
    public bool CheckMoveToUnPassed3Level(float duration)
    {
        if (MainSceneManager.instance.Live() is not { } city || CDManager.Data<LevelInfoTable>() is not { } levels)
            return false;
        var world = PlayerRuntimeData.PlayerSelectedWorld;
        // Goes on only when the selected world is the one that CanSelectWorld gives and the ship
        // is at the last restaurant.
        if (world != PlayerRuntimeData.CanSelectWorld() || PlayerRuntimeData.ShipShopType() != CityInfoTable.LastRestaurant)
            return false;
        levels.GetBeginAndEndLevelFromRestaurant(world, CityInfoTable.LastRestaurant, out _, out var last);
        // The restaurant's last level must also be the highest one entered, and its level info
        // above the golden card sub-level, before the stars are searched.
        return last == PlayerRuntimeData.LastEnterMaxLevelByWorld(world, -1)
            && PlayerRuntimeData.PlayerLevelInfo(last) > levels.GetRewardGoldenCardSubLevel(world, last)
            && city.CheckMoveToStarLevel(0, 4);
    }

    public bool CheckMoveToLevel(float duration)
    {
        var level = PlayerRuntimeData.PlayerSelectedLevel;
        // A selected level of 1 gives way to an unfinished level, if one above 0 is found.
        if (level == 1 && MainSceneManager.instance.Live()?.GetBeforeStarLevel(4) is > 0 and var unfinished)
            level = unfinished;
        // Tested after the replacement, so either choice falls back to the highest selectable
        // level when it is invalid.
        if (!PlayerRuntimeData.IsVaildLevel(level))
            level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true);
        return MoveToLevel(level, duration);
    }
}

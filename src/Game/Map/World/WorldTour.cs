using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>How far the tour goes, and how far the player has come on it.</summary>
public static class WorldTour
{
    static CityInfoTable Cities => CDManager.Data<CityInfoTable>();

    /// <summary>The last city that is open on the globe.</summary>
    public static int Newest => PlayerRuntimeData.EnableWorldMapCity();

    public static bool NewestIsPassed => PlayerRuntimeData.PlayerKeysInCity(Newest) == CDManager.Data<LevelInfoTable>().GetCurrentCityMaxKey(Newest);

    public static bool NextIsDue => NewestIsPassed && IsBuilt(Newest + 1);

    /// <summary>It has its map and all its kitchens. No ship sails to one that has not.</summary>
    public static bool IsBuilt(int city)
    {
        if (city > PlayerRuntimeData.GetCityFromRegion(CommonDefine.UnLockDefine.CanUnlockMaxShopID) || !Scenes.Exists(CommonDefine.Common.GetCitySceneName(city)))
            return false;
        var (first, last) = (Cities.GetFirstRestauantID(city), Cities.GetLastRestauantID(city));
        return Enumerable.Range(first, last - first + 1).All(static region => Assets.FindFile($"kitchens/{region}", ".xml") is not null);
    }

    public static bool NeedsDownload(int city) => AssetUpdateHelper.CheckCityAssetNeedUpdate(city, true);

    public static int NameOf(int city) => Cities.GetCityNameTextID(city);
}

namespace Tobrellan.Game.ConfigureTable;

/// <summary>All machines. A table id is 2000000 + restaurant x 100 + the number that the machine has in its kitchen ("game id").</summary>
public sealed class MachineInfoTable() : KitchenTable<MachineInfo>(Repeats.Fail, Repeats.Fail)
{
    public const int MachineCityMask = 2000000;
    public const int MachineSubMask = 100;
    public const int ActivityMachineCityMask = 13000000;
    public const int DefaultBurnTime = 10;

    public List<MachineInfo> MachineInfo { get => Rows; set => Rows = value; }   // without those of the event restaurants
    public Dictionary<int, MachineInfo> MachineInfos { get => ById; set => ById = value; }

    protected override (int Id, int Restaurant, int City) PlaceOf(MachineInfo row) => (row.id, row.region, row.cityId);

    // Ids
    public int GetPlayerCurrentDeviceTableIDFormGameID(int ShopType, int GameDeviceID) => GameDeviceID + (ShopType * MachineSubMask) + MachineCityMask;
    public int GetGameDeviceIndexByDeviceID(int ShopType, int DeviceID) => DeviceID - (ShopType * MachineSubMask) - MachineCityMask;
    public int GetDeviceIDFromTableID(int TableID) => TableID % MachineSubMask;
    public int GetMachineRestaurantIDByID(int id) => (id - MachineCityMask) / MachineSubMask;

    // One machine
    public int GetDeviceRegion(int DeviceID) => Of(DeviceID, machine => machine.region, -1);
    public int GetDeviceCity(int DeviceID) => Of(DeviceID, machine => machine.cityId, -1);
    public int GetMachineNameID(int DeviceID) => Of(DeviceID, machine => machine.textId, -1);
    public string? GetDeviceName(int DeviceID) => Of(DeviceID, machine => machine.text, null);
    public bool IsDeviceDropAnim(int DeviceID) => Of(DeviceID, machine => machine.dropAnim, false);
    public bool IsDeviceDropUseImg(int DeviceID) => Of(DeviceID, machine => machine.dropUseImg, false);
    public float GetDeviceStoreImageScale(int DeviceID) => Of(DeviceID, machine => machine.storeImgScale > 0 ? machine.storeImgScale / 100f : 1, 1);
    public int GetDeviceMaxLevel(int DeviceID) => Of(DeviceID, machine => machine.portions.Count, -1);
    public int GetDeviceMinUsaleLevel(int DeviceID) => Of(DeviceID, machine => IsChallenge && machine.challengeUnlockLeve is [var first, ..] ? first : machine.minLevel, -1);
    public List<int> GetMachineRecomLevelsByID(int DeviceID) => Of(DeviceID, machine => machine.recomLevels, null) ?? [];
    public List<int> GetMachineChallengeUnlockLevelsByID(int DeviceID) => Of(DeviceID, machine => machine.challengeUnlockLeve, null) ?? [];

    // One machine at a level, from 1
    public int GetDeviceProductTime(int DeviceID, int Lv) => AtLevel(DeviceID, Lv, machine => machine.cookTime);
    public int GetDeviceUsableCount(int DeviceID, int Lv) => AtLevel(DeviceID, Lv, machine => machine.portions);
    public int GetMachineSlot(int DeviceID, int Lv) => GetDeviceUsableCount(DeviceID, Lv);
    public int GetDeviceUpgradeGold(int DeviceID, int Lv) => AtLevel(DeviceID, Lv, machine => machine.upgradeGold);
    public int GetDeviceUpgradeDiamond(int DeviceID, int Lv) => AtLevel(DeviceID, Lv, machine => machine.upgradeDiamond);
    public int GetDeviceOvercookTime(int DeviceID, int level) => AtLevel(DeviceID, level, machine => machine.overcook);
    public int GetRecommandSort(int DeviceID, int itemLv) => AtLevel(DeviceID, itemLv, machine => machine.recomLevels);
    public int GetUpgradeTime(int DeviceID, int Lv) => DeliverySeconds(DeviceID, Lv, machine => machine.upgradeTime);

    // A machine of the restaurant being played, at the player's level
    public int GetDeviceOvercookTime(int DeviceID) => AtLevel(DeviceID, PlayersLevel(DeviceID), machine => machine.overcook);
    public int GetDevicePortions(int DeviceID) => AtLevel(DeviceID, PlayersLevel(DeviceID), machine => machine.portions);

    // The same by its number in the kitchen
    public int WorkSeconds(int gameId) => AtLevel(IdHere(gameId), PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, gameId), machine => machine.cookTime);
    public int BurnSeconds(int gameId) => GetDeviceOvercookTime(IdHere(gameId));

    int IdHere(int gameId) => GetPlayerCurrentDeviceTableIDFormGameID(PlayerRuntimeData.LevelRegion, gameId);

    int PlayersLevel(int tableId)
    {
        var restaurant = PlayerRuntimeData.LevelRegion;
        return PlayerRuntimeData.PlayerDeviceLevel(restaurant, GetGameDeviceIndexByDeviceID(restaurant, tableId));
    }

    // Pictures
    public string? GetDeviceImage(int DeviceID, int level) => ById.TryGetValue(DeviceID, out var machine) ? machine.useImg + level : null;
    public string? GetDeviceStoreImage(int DeviceID, int level) => ById.TryGetValue(DeviceID, out var machine) ? machine.storeImg + level : null;
    public string? GetDeviceImagePath(int id, int level) => Picture(id, "Device", GetDeviceImage(id, level));
    public string? GetDeviceStoreImagePath(int id, int level) => Picture(id, "Device", GetDeviceStoreImage(id, level), "_");
    public string? GetDeviceStoreSpritePath(int id, int level) => Picture(id, "Device", $"Device_{id}_{level}");

    // Several machines
    public int GetDeviceIDsByShop(int Shop, out List<int> Devices) => IdsOf(Shop, out Devices);

    /// <summary>Leaves out the event restaurants, like the one below.</summary>
    public List<int> MachinesForRegionAndLevel(int region, int level) =>
        [.. Rows.Where(machine => machine.region == region && machine.minLevel <= level).Select(machine => machine.id)];

    /// <summary>One of the level's machines can burn what lies in it. The first ones of some restaurants cannot, and a farm has none.</summary>
    public bool BurnsIn(LevelInfo level)
    {
        var reached = level.levelType is (int)LevelType.LT_Challenge or (int)LevelType.LT_StockExchanege
            ? int.MaxValue   // all its machines are there
            : Math.Max(level.lvl, PlayerRuntimeData.LastEnterMaxLevelByWorld(level.cityId, level.region));
        return ById.Values.Any(machine => machine.region == level.region && machine.minLevel <= reached && machine.overcook.Exists(static seconds => seconds > 0));
    }

    public List<MachineInfo> GetMachinesByRegion(int region) => Rows.FindAll(machine => machine.region == region && machine.flag != 0);

    /// <summary>Level of a machine in an event restaurant, after how far the player has come.</summary>
    public int GetActivityDeviceLevelByDeviceID(int deviceGameID, int preSelectMaxLevel)
    {
        var machine = IdHere(deviceGameID);
        var reached = GetMachineRecomLevelsByID(machine).FindLastIndex(from => from <= preSelectMaxLevel);
        return reached < 0 ? 1 : reached + 2;
    }

    /// <summary>Level of a machine in the restaurant challenge and the stock exchange. Takes a game id or a table id.</summary>
    public int GetChallengeDeviceLevelByDeviceID(int deviceGameId)
    {
        var machine = deviceGameId < MachineCityMask ? IdHere(deviceGameId) : deviceGameId;
        return ChallengeLevel(GetMachineChallengeUnlockLevelsByID(machine));
    }
}

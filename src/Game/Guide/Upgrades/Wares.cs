/*
 * Gives shelf code one way to ask about devices and ingredients, though each kind has its own
 * config table with its own method names. A caller picks the kind with one of the Of methods,
 * turns a shop and a game ID into a table ID with TableId, and passes that ID with a level to the
 * price, time and picture methods. Level and Raise take the shop and game ID instead, because they
 * go to the player's data and not to a table. The two shared instances hold no state, so nothing
 * has to be refreshed when a level changes.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Devices and ingredients as the shelves see them: each has levels, and a price and a picture for every level.</summary>
abstract class Wares
{
    public static readonly Wares Devices = new DeviceWares();
    public static readonly Wares Ingredients = new IngredientWares();

    public static Wares Of(bool isDevice) => isDevice ? Devices : Ingredients;
    /// <summary>
    /// The ID's range decides: from MachineCityMask up to, but not including, IngredientIDMask it
    /// is a device. Any other number counts as an ingredient, also one below the machine range, so
    /// an ID that belongs to neither table is not noticed here.
    /// </summary>
    public static Wares Of(int tableId) => Of(tableId is >= MachineInfoTable.MachineCityMask and < IngredientInfoTable.IngredientIDMask);

    /// <summary>
    /// Fetched at each use and not kept in a field, so creating the static instances above touches
    /// no table.
    /// </summary>
    protected static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();
    protected static IngredientInfoTable Foods => CDManager.Data<IngredientInfoTable>();

    public abstract List<int> IdsOf(int shop);
    public abstract int TableId(int shop, int gameId);
    public abstract int Shop(int tableId);
    public abstract int NameId(int tableId);

    // Levels, counted from 1. A price at a level is that of the next one.
    public abstract int Level(int shop, int gameId);
    public abstract bool Raise(int shop, int gameId);
    public abstract int MaxLevel(int tableId);
    public abstract int FirstUsableLevel(int tableId);
    public abstract int Gold(int tableId, int level);
    public abstract int Diamonds(int tableId, int level);
    public abstract int DeliverySeconds(int tableId, int level);
    public abstract int Recommendation(int tableId, int level);

    public abstract string? StorePath(int tableId, int level);
    /// <summary>
    /// Candidates for Picture, best first. An entry may be null or name a picture that does not
    /// exist, as Picture passes over both; if none is left it returns null.
    /// </summary>
    protected abstract string?[] Paths(int tableId, int level);

    /// <summary>The first of its pictures that there is.</summary>
    public Sprite? Picture(int tableId, int level) =>
        Array.Find(Paths(tableId, level), path => path is not null && Assets.Has(path)) is { } found ? Assets.Load<Sprite>(found) : null;

    /// <summary>Shows the time until a delivery is here, and tells of every second.</summary>
    public static void CountDown(Countdown clock, int seconds, Action<double> tick) => clock.Until(Global.GetServerTimeUtc().AddSeconds(seconds), left =>
    {
        // The end is fixed once, as server time plus the seconds given, and the time left is
        // measured against it. The tick comes before the text is made, so the caller hears of the
        // same number that the clock is about to show.
        tick(left);
        return CommonDefine.Common.GetActivityRemainTimeTxt(left);
    });

    /// <summary>The card that something of this level lies on: its colour is that of the level's trims.</summary>
    public static Sprite? Card(int level) => Assets.Load<Sprite>(level switch { <= 1 => "art/ui/card-sea", 2 => "art/ui/card-honey", _ => "art/ui/card-plum" });

    /// <summary>
    /// Private to Wares: other code gets it through Devices or Of and sees the abstract members
    /// alone.
    /// </summary>
    sealed class DeviceWares : Wares
    {
        public override List<int> IdsOf(int shop)
        {
            Machines.GetDeviceIDsByShop(shop, out var ids);
            return ids;
        }

        /// <summary>
        /// Asks the table for the player's current device, whereas an ingredient's table ID is made
        /// from the shop and game ID.
        /// </summary>
        public override int TableId(int shop, int gameId) => Machines.GetPlayerCurrentDeviceTableIDFormGameID(shop, gameId);
        public override int Shop(int tableId) => Machines.GetMachineRestaurantIDByID(tableId);
        public override int NameId(int tableId) => Machines.GetMachineNameID(tableId);
        public override int Level(int shop, int gameId) => PlayerRuntimeData.PlayerDeviceLevel(shop, gameId);
        public override bool Raise(int shop, int gameId) => PlayerRuntimeData.PlayerUpgradeDevice(shop, gameId);
        public override int MaxLevel(int tableId) => Machines.GetDeviceMaxLevel(tableId);
        public override int FirstUsableLevel(int tableId) => Machines.GetDeviceMinUsaleLevel(tableId);
        public override int Gold(int tableId, int level) => Machines.GetDeviceUpgradeGold(tableId, level);
        public override int Diamonds(int tableId, int level) => Machines.GetDeviceUpgradeDiamond(tableId, level);
        public override int DeliverySeconds(int tableId, int level) => Machines.GetUpgradeTime(tableId, level);
        public override int Recommendation(int tableId, int level) => Machines.GetRecommandSort(tableId, level);
        public override string? StorePath(int tableId, int level) => Machines.GetDeviceStoreSpritePath(tableId, level);

        /// <summary>
        /// Store sprite first, then store image, then the general image. If the first is null and
        /// the second has no asset, the third is loaded. All three paths are looked up even when
        /// the first one will do.
        /// </summary>
        protected override string?[] Paths(int tableId, int level) =>
            [StorePath(tableId, level), Machines.GetDeviceStoreImagePath(tableId, level), Machines.GetDeviceImagePath(tableId, level)];
    }

    sealed class IngredientWares : Wares
    {
        /// <summary>
        /// Ingredients take their highest level from this constant and not from their table, so
        /// MaxLevel gives 3 whatever the ID. A table with more levels needs a change here too.
        /// </summary>
        const int Levels = 3;

        public override List<int> IdsOf(int shop)
        {
            Foods.GetIngredientIDsByShop(shop, out var ids);
            return ids;
        }

        public override int TableId(int shop, int gameId) => Foods.MakeIngredientTableID(shop, gameId);
        public override int Shop(int tableId) => Foods.GetIngredientRestaurantIDByID(tableId);
        public override int NameId(int tableId) => Foods.GetIngredientNameID(tableId);
        public override int Level(int shop, int gameId) => PlayerRuntimeData.PlayerIngredientLevel(shop, gameId);
        public override bool Raise(int shop, int gameId) => PlayerRuntimeData.PlayerUpgradeIngredient(shop, gameId);
        public override int MaxLevel(int tableId) => Levels;
        public override int FirstUsableLevel(int tableId) => Foods.GetUsableLevel(tableId);
        public override int Gold(int tableId, int level) => Foods.GetUpgradeGold(tableId, level);
        public override int Diamonds(int tableId, int level) => Foods.GetUpgradeDiamond(tableId, level);
        public override int DeliverySeconds(int tableId, int level) => Foods.GetUpgradeTime(tableId, level);
        public override int Recommendation(int tableId, int level) => Foods.GetRecommandSort(tableId, level);
        public override string? StorePath(int tableId, int level) => Foods.GetIngredientStoreSpritePath(tableId, level);

        /// <summary>
        /// Keeps the same order of preference as the devices, so both kinds fall back alike.
        /// </summary>
        protected override string?[] Paths(int tableId, int level) =>
            [StorePath(tableId, level), Foods.GetIngredientStoreImagePath(tableId, level), Foods.GetIngredientImagePath(tableId, level)];
    }
}

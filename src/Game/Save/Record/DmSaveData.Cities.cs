/*
 * Holds the saved state of the cities as a tree: DmWorld lists cities, a WorldInfo lists its
 * restaurants, and a ShopInfo lists devices and ingredients with their levels. The refresh levels
 * and the gold exchange stand beside it. The classes are plain data that check nothing on
 * assignment. Their lists start empty, and MakeSound later refuses a record whose cities have lost
 * Levels or Shops.
 */
using System.Text.Json.Serialization;

namespace Tobrellan.Game.DremloFile;

// Cities, restaurants and what is cooked with in them.
public sealed partial class DmSaveData
{
    /// <summary>The player's cities in their order: city n lies at n - 1.</summary>
    public sealed class DmWorld
    {
        public List<WorldInfo> Worlds { get; set; } = [];
        public int Count => Worlds.Count;

        /// <summary>
        /// A shorthand for Worlds, which is what the file stores. Assigning replaces a city that is
        /// already there; an index equal to Count throws, so a new city has to go through Add.
        /// </summary>
        [JsonIgnore]
        public WorldInfo this[int index] { get => Worlds[index]; set => Worlds[index] = value; }

        public void Add(WorldInfo world) => Worlds.Add(world);
    }

    public sealed class WorldInfo
    {
        /// <summary>
        /// MakeSound finds the active city by this number, not by its place in the list: one city
        /// must carry LastActiveCity, or 1 if that is lower.
        /// </summary>
        public int ID { get; set; }
        public int Golds { get; set; }
        public int Keys { get; set; }
        public int LeftTickets { get; set; }
        public List<ShopInfo> Shops { get; set; } = [];   // the restaurants entered so far
        /// <summary>
        /// A null here or in Shops makes MakeSound refuse the whole record, because progress would
        /// be lost. A null in GivenPropLevel or RefreshInf is only replaced by an empty list.
        /// </summary>
        public List<int> Levels { get; set; } = [];   // by main level: an ELevelStatus
        public List<int> GivenPropLevel { get; set; } = [];
        public List<CityRefreshLevel> RefreshInf { get; set; } = [];   // by section
        public int LastEnterMaxLevel { get; set; }
        public int LastPassedMaxLevel { get; set; }
        public int ShipShopId { get; set; }

        public WorldInfo() { }

        public WorldInfo(int WorldID) => ID = WorldID;
    }

    public sealed class ShopInfo
    {
        public int ID { get; set; }
        public List<DeviceInfo> Devices { get; set; } = [];
        public List<IngredientInfo> Ingredients { get; set; } = [];

        public ShopInfo() { }

        public ShopInfo(int ShopID) => ID = ShopID;
    }

    public sealed class DeviceInfo
    {
        public int ID { get; set; }
        /// <summary>
        /// The initialiser runs before a file's values are set, so a device saved without a level
        /// is read as level 1, not 0.
        /// </summary>
        public int Level { get; set; } = 1;

        public DeviceInfo() { }

        public DeviceInfo(int DeviceID) => ID = DeviceID;
    }

    public sealed class IngredientInfo
    {
        public int ID { get; set; }
        public int Level { get; set; } = 1;

        public IngredientInfo() { }

        public IngredientInfo(int IngredientID) => ID = IngredientID;
    }

    public sealed class IngredientTypeInfo
    {
        public List<IngredientInfo> Ingredients { get; set; } = [];
    }

    /// <summary>A level of a section that may be played again for another goal.</summary>
    public sealed class CityRefreshLevel
    {
        public int Level { get; set; } = -1;   // -1: none
        public int Count { get; set; }   // refreshes left
        /// <summary>
        /// Starts as the four-letter text "null", not as a null reference, so a null test does not
        /// tell that the time is missing.
        /// </summary>
        public string? RefreshTime { get; set; } = "null";
        public int ActivityType { get; set; }

        public CityRefreshLevel() { }

        public CityRefreshLevel(int InLevel, int InCount, string InRefreshTime, int AType) =>
            (Level, Count, RefreshTime, ActivityType) = (InLevel, InCount, InRefreshTime, AType);
    }

    /// <summary>The exchange of a finished city's gold. It holds one city at most.</summary>
    public sealed class LastCityExchange
    {
        /// <summary>
        /// Add appends without a check, so the limit of one city rests with the caller.
        /// </summary>
        public List<ExchangeItemsInfoData> ExchangeList { get; set; } = [];
        public int Count => ExchangeList.Count;

        [JsonIgnore]
        public ExchangeItemsInfoData this[int index] { get => ExchangeList[index]; set => ExchangeList[index] = value; }

        public void Add(ExchangeItemsInfoData e) => ExchangeList.Add(e);
    }

    public sealed class ExchangeItemsInfoData
    {
        public int cityId { get; set; }
        public int activateState { get; set; }   // an EActivateState
        public string activateTime { get; set; } = "";
        public List<CityGoldExchangeItemData> CityGoldExchangeItems { get; set; } = [];

        public ExchangeItemsInfoData() { }

        /// <summary>
        /// Keeps the given list itself, not a copy: later changes to it show in this record.
        /// </summary>
        public ExchangeItemsInfoData(int cityId, int activateState, string activateTime, List<CityGoldExchangeItemData> items) =>
            (this.cityId, this.activateState, this.activateTime, CityGoldExchangeItems) = (cityId, activateState, activateTime, items);
    }

    public sealed class CityGoldExchangeItemData
    {
        public int propId { get; set; }
        public int usedNum { get; set; }

        public CityGoldExchangeItemData() { }

        public CityGoldExchangeItemData(int propId, int usedNum) => (this.propId, this.usedNum) = (propId, usedNum);
    }
}

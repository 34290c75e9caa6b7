/*
 * Finds offers, prices and rewards by a day counted from 0, and the day by its store id.
 * MakeDirectory fills both dictionaries from the rows, and the questions read only these, so it
 * must run again when the rows change.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The advent calendar. All questions count its rows from 0, one less than their ids.</summary>
public sealed class ChristmasAdventCalendarInfoTable : ConfigTable<ChristmasAdventCalendarInfo>
{
    const int extraRewards = -1;   // in place of a price

    public List<ChristmasAdventCalendarInfo> ChristmasAdventCalendarInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, ChristmasAdventCalendarInfo> ChristmasAdventInfoIDKeys { get; set; } = [];
    public Dictionary<string, int> IapChristmasAdventInfos { get; set; } = [];

    public override void MakeDirectory()
    {
        ChristmasAdventInfoIDKeys.Clear();
        IapChristmasAdventInfos.Clear();
        // The key is the id less 1: id 1 goes under 0, id 25 under 24.
        Index(ChristmasAdventInfoIDKeys, Rows, offer => offer.Id - 1, Repeats.Fail);
        // Only offers with a store id get in, and Add throws if two of them share one.
        foreach (var offer in Rows)
            if (offer.Iap.Length > 0)
                IapChristmasAdventInfos.Add(offer.Iap, offer.Id - 1);
    }

    public List<ChristmasAdventRewardItem>? GetChristmasAdventRewardItemByID(int ID) => Get(ChristmasAdventInfoIDKeys, ID, offer => offer.Reward, null);
    /// <summary>
    /// Null for an unknown day as well as for an index outside its rewards.
    /// </summary>
    public ChristmasAdventRewardItem? GetChristmasAdventRewardItemByIndex(int ID, int index) => GetChristmasAdventRewardItemByID(ID)?.ElementAtOrDefault(index);
    public int GetDiscountByID(int ID) => Get(ChristmasAdventInfoIDKeys, ID, offer => offer.discount, 0);
    /// <summary>
    /// An unknown day costs 0, not -1, so behind the last row GetExRewardItemByMainGroup finds no
    /// extra rewards.
    /// </summary>
    public int GetPriceByID(int ID) => Get(ChristmasAdventInfoIDKeys, ID, offer => offer.Diamond, 0);
    public int GetIDByIapID(string iapID) => IapChristmasAdventInfos.GetValueOrDefault(iapID, -1);

    /// <summary>The extra reward of a day; it stands in the row behind the offer.</summary>
    public ChristmasAdventRewardItem? GetExRewardItemByMainGroup(int ID, int index) =>
        GetChristmasAdventRewardItemByIndex(ID, index) is not null && GetPriceByID(ID + 1) == extraRewards ? GetChristmasAdventRewardItemByIndex(ID + 1, index) : null;
}

/*
 * Works out which boosters the streak lends and which of them are left in the level. Lent is
 * derived from the current progress at each question, while mTmpActivityPackage is a copy that
 * InitTmpPackage makes, so that method has to run before a level asks for its items. A used item
 * leaves the copy but stays in Lent.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EProp;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

// What the winning streak lends to the next level.
public partial class LocalActivityManager
{
    /// <summary>
    /// Row n - 1 belongs to n wins, so 3 wins lend EP_PropCandy alone. The ten rows match
    /// contUninterruptMaxValue.
    /// </summary>
    public static readonly EProp[][] srTmpItems =
    [
        [EP_PropSnack],
        [EP_PropCandy, EP_PropAddTime],
        [EP_PropCandy],
        [EP_PropSnack, EP_PropGreenFood],
        [EP_PropAutoServer, EP_PropSpeed],
        [EP_PropAutoServer, EP_PropNoBurn],
        [EP_PropAddTime, EP_PropOnlyDrink, EP_PropNoBurn],
        [EP_PropAddCustomer, EP_PropAutoServer, EP_PropSpeed],
        [EP_PropSnack, EP_PropAddTime, EP_PropGreenFood],
        [EP_PropAddMoreChance, EP_PropNoBurn, EP_PropSpeed],
    ];

    readonly List<int> mTmpActivityPackage = [];   // not yet used in this level

    EProp[] Lent => GetUninterruptActivityProgress() is > 0 and var wins ? srTmpItems[Math.Min(wins, srTmpItems.Length) - 1] : [];

    public void InitTmpPackage()
    {
        mTmpActivityPackage.Clear();
        mTmpActivityPackage.AddRange(Lent.Select(static prop => (int)prop));
    }

    public bool IsHaveItemInTmpPackage(int itemID) => Lent.Contains((EProp)itemID);

    public bool IsHaveItemInLevelTmpPackage(int itemID) => IsUsableActivity(ELAT_Uninterrupt) && mTmpActivityPackage.Contains(itemID);

    /// <summary>
    /// Remove takes out one item and answers false when none is left, so a lent item cannot be used
    /// twice.
    /// </summary>
    public bool UseItemAtTmpPackage(int id) => IsUsableActivity(ELAT_Uninterrupt) && mTmpActivityPackage.Remove(id);

    public List<int> GetTmpItemFromType(EItemType iType) =>
        [.. Lent.Select(static prop => (int)prop).Where(prop => CDManager.Data<BoosterInfoTable>().GetType(prop) == (int)iType)];
}

/*
 * Looks up avatars by their own id or by the item that unlocks them, and decides whether the
 * player owns that item. The dictionary is keyed by the avatar's id, and Source passes the item
 * and its events to LookTable for the lists. Two old items have successors, which count for
 * ownership and in GetItemIDByID.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The avatars.</summary>
public sealed class HeadImageInfoTable : LookTable<HeadImageInfo>
{
    public List<HeadImageInfo> HeadImageInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, HeadImageInfo> HeadImageInfoDic { get; set; } = [];

    public override void MakeDirectory()
    {
        HeadImageInfoDic.Clear();
        Index(HeadImageInfoDic, Rows, head => head.id, Repeats.Fail);
    }

    protected override (int Item, List<int> Events, List<string> Parameters) Source(HeadImageInfo row) => (row.itemID, row.OutputType, row.OutputTypeParam);
    protected override int OfMixGiftPack => MixGiftPackMgr.Instance.GetAvatarId();
    protected override int OfPuzzle => PuzzleActivityManager.Instance.GetAvatarId();
    /// <summary>
    /// Replaces the plain check so that a successor counts: 101301 is owned when the player holds
    /// 101305. It does not work backwards: asking for 101305 ignores 101301.
    /// </summary>
    protected override bool HasItem(int item) => CheckItemUnLock(item);

    // Two items were replaced by others; players may hold either.
    static int Successor(int item) => item switch
    {
        101301 => 101305,
        101304 => 101306,
        _ => item,
    };

    /// <summary>Whether the player owns an avatar's item.</summary>
    public bool CheckItemUnLock(int id) => PropManager.GetPropCount(id) > 0 || (Successor(id) != id && PropManager.GetPropCount(Successor(id)) > 0);

    // Lists
    public Dictionary<int, HeadImageInfo> GetHeadImageInfoDic() => HeadImageInfoDic;
    /// <summary>
    /// The table's own list, so sorting or trimming it would change the table.
    /// </summary>
    public List<HeadImageInfo> GetHeadImageInfoList() => Rows;
    public List<HeadImageInfo> GetAllHeadImageInfoList() => Refill();
    public List<HeadImageInfo> GetUnLockHeadImageInfoList() => Refill(IsOwned);
    public List<HeadImageInfo> GetActivatedHeadImages() => OwnedAndOffered();
    public List<HeadImageInfo> GetAllNotHaveHeadImages() => OutOfReach();

    // One avatar
    public string GetHeadImageInfoRouteByID(int id) => Get(HeadImageInfoDic, id, head => head.route, "normal");
    /// <summary>
    /// An unknown id falls back to the picture named normal.
    /// </summary>
    public string GetHeadImageInfoDAvatareByID(int id) => Get(HeadImageInfoDic, id, head => head.dAvatar, "");
    /// <summary>
    /// Gives the replacement, not the number in the row: an avatar with item 101304 answers 101306.
    /// An unknown id gives -1.
    /// </summary>
    public int GetItemIDByID(int id) => Get(HeadImageInfoDic, id, head => Successor(head.itemID), -1);
    /// <summary>
    /// Compares with the item as the row has it, before any replacement.
    /// </summary>
    public int GetHeadIDByItemID(int id) => First(head => head.itemID == id, head => head.id, -1);

    /// <summary>Takes the avatar's own id, whatever the name says.</summary>
    public HeadImageInfo? GetHeadItemByItemID(int id) => Rows.Find(head => head.id == id);
}

/*
 * Looks up avatar frames by their own id or by the prop that grants them, two numbers that must
 * not be mixed. The dictionary is keyed by the frame's id, while searches by prop scan the rows.
 * Source and the two event properties give LookTable what it needs for its lists of frames.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The frames around avatars.</summary>
public sealed class FrameInfoTable : LookTable<FrameInfo>
{
    const int lastOldFrame = 104000;

    public List<FrameInfo> FrameInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, FrameInfo> FrameInfoDic { get; set; } = [];

    public override void MakeDirectory()
    {
        FrameInfoDic.Clear();
        Index(FrameInfoDic, Rows, frame => frame.Id, Repeats.Fail);
    }

    protected override (int Item, List<int> Events, List<string> Parameters) Source(FrameInfo row) => (row.FrameId, row.OutputType, row.OutputTypeParam);
    /// <summary>
    /// Asked anew on each read, so it follows the manager's current frame.
    /// </summary>
    protected override int OfMixGiftPack => MixGiftPackMgr.Instance.GetFrameId();
    protected override int OfPuzzle => PuzzleActivityManager.Instance.GetFrameId();

    public List<FrameInfo> GetAllFrameInfoToList() => Refill();
    public List<FrameInfo> GetActiviedFrameList() => OwnedAndOffered();
    public List<FrameInfo> GetAllHaveNotFrames() => OutOfReach();

    public FrameInfo? GetFrameInfoByItem(int itemId) => Rows.Find(frame => frame.FrameId == itemId);
    public bool GetSpecialMaskByFrameId(int itemId) => GetFrameInfoByItem(itemId) is { SpecialMask: true };

    /// <summary>The prop of a frame, told by that prop or by the frame's own id.</summary>
    public int GetPropIdByItemId(int itemId)
    {
        // A number above 104000 that some row has as its prop is returned unchanged. Any other is
        // taken as a frame's own id, where a frame that everybody has (-1) and an unknown id both
        // give 0.
        if (itemId > lastOldFrame && GetFrameInfoByItem(itemId) is not null)
            return itemId;
        return Get(FrameInfoDic, itemId, frame => frame.FrameId == -1 ? 0 : frame.FrameId, 0);
    }
}

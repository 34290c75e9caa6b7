/*
 * Keeps the skins in two directions: by item and then festival, and by festival with the items
 * that have a skin for it. MakeDirectory fills both from the rows and has to run before the
 * lookups. Those for one skin go through Find; the one for the decoration path also knows the
 * everyday skin, which is in no list.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>The skins that festivals sell for the yacht. A festival's id is the place of its skin in an item's list.</summary>
public sealed class ActivityYachtDecoInfoTable : ConfigTable<ActivityYachtDecoInfo>
{
    public const string normalPrePtah = "yachtItem_";

    public List<ActivityYachtDecoInfo> ActivityYachtDecoInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, ActivityYachtDecoInfo> ActivityYachtDecoInfoDic { get; set; } = [];
    public Dictionary<int, List<SingleActivityYachtDecoInfo>> SingleActivityYachtDecoInfoDic { get; set; } = [];   // by festival

    public override void MakeDirectory()
    {
        ActivityYachtDecoInfoDic.Clear();
        SingleActivityYachtDecoInfoDic.Clear();
        Index(ActivityYachtDecoInfoDic, Rows, item => item.id, Repeats.Fail);
        foreach (var item in Rows)
            for (var festival = 0; festival < item.typeActivity.Count; festival++)
            {
                // An item appears under as many festivals as it has skins. If item 5 has three and
                // item 6 has one, festival 0 lists both, while 1 and 2 list just item 5. A place
                // in such a list therefore doesn't tell the item; its id does.
                if (!SingleActivityYachtDecoInfoDic.TryGetValue(festival, out var skins))
                    SingleActivityYachtDecoInfoDic[festival] = skins = [];
                // Shares the skin object with the row, so a change to it shows in both directions.
                skins.Add(new() { id = item.id, typeActivity = item.typeActivity[festival] });
            }
    }

    /// <summary>
    /// Gives null for an unknown item and for a festival below 0 or past the end. Skin -1 thus has
    /// no icon, and its unlock item and quantity come out as -1.
    /// </summary>
    Typeactivity? Find(int id, int festival) => ActivityYachtDecoInfoDic.TryGetValue(id, out var item) ? item.typeActivity.ElementAtOrDefault(festival) : null;

    public int GetActivityYachtDecoCount() => ActivityYachtDecoInfoDic.Count;
    public string? GetActivityYachtDecoIconPath(int id, int skinid) => Find(id, skinid)?.iconPath;
    public int GetActivityYachtDecoUnlockItemID(int id, int skinid) => Find(id, skinid)?.itemId ?? -1;
    public int GetActivityYachtDecoQuantity(int id, int skinid) => Find(id, skinid)?.quantity ?? -1;
    /// <summary>
    /// Null, not an empty list, for a festival without skins.
    /// </summary>
    public List<SingleActivityYachtDecoInfo>? GetSingleActivityYachtInfoListByActivityID(int id) => SingleActivityYachtDecoInfoDic.GetValueOrDefault(id);
    /// <summary>
    /// The index is an item's id, not its position among the rows.
    /// </summary>
    public List<Typeactivity>? GetYachtInfoListBItemIndex(int index) => ActivityYachtDecoInfoDic.GetValueOrDefault(index)?.typeActivity;

    /// <summary>Skin -1 is the everyday one.</summary>
    public string? GetActivityYachtDecoDecorationPath(int id, int skinid, out int decoType)
    {
        // Type 1 holds for the everyday skin and also stays when no skin is found, so a caller has
        // to look at the returned path to tell the two apart.
        decoType = 1;
        // Item 7 gives "yachtItem_7". The id is not looked up, so an unknown one gets a path too.
        if (skinid == -1)
            return normalPrePtah + id;
        if (Find(id, skinid) is not { } skin)
            return null;
        decoType = skin.decorativeType;
        return skin.decorationAddress;
    }
}

/*
 * Keeps one item's record and moves the item between locked, unlocked, active and inactive. The
 * manager calls initItemDate to tie it to the save, then SetLockState, then Activate or Deactivate
 * where the save lists the item as activated. These steps change the record, the tint and what is
 * shown, and the last two draw the skin through ReplaceSkin. In the skin list, entry 0 belongs to
 * skin 1, and a value above 0 means owned.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>A piece of a room: dark while the room is locked, shabby or absent until a task brings it, then in the skin that the player chose.</summary>
public partial class YachtItem : Component, ILessonItem
{
    const int FirstFlowerSkin = 4;

    public static readonly Color GreyColor = new(90 / 255f, 90 / 255f, 90 / 255f, 1);
    public static readonly Color LightColor = new(1, 1, 1, 1);

    public int ID;
    public List<Vector3>? SpecialChildPosition;   // of its only child, for each skin
    public Vector3[]? OffsetPosition;             // its own place, for each skin
    public bool IsStaticImg;
    public string ItemName = "";

    YachtItemData? record;

    public YachtItemData YachtItemData
    {
        // Made on first reading and then kept, so ID must be set before anything asks for the
        // record.
        get => record ??= new YachtItemData(ID);
        set => record = value;
    }

    public int UseCount { get; set; }
    public int DefaultUseCount { get; set; }

    public int ItemID => ID;
    public YachtStatus Status => YachtItemData.Status;
    public int UsingSkinIndex => YachtItemData.UsingSkinIndex;
    /// <summary>
    /// A missing list is stored in the record, not just returned, so that what FillSkins adds stays
    /// there.
    /// </summary>
    public List<int> Skins => YachtItemData.Skins ??= [];

    /// <summary>The bedside lamps also wear the greenhouse's flowers.</summary>
    bool WearsFlowers => Table.GetHomeItemSourceSkinName(ID) is "tableLamp1" or "tableLamp2";

    static YachtDecoInfoTable Table => CDManager.Data<YachtDecoInfoTable>();
    static YachtInfo? Yacht => PlayerRuntimeData.SaveDataRef?.YachtInfo;
    /// <summary>
    /// Built anew at each reading, in the order of the greenhouse's list. Skin 4 is the first owned
    /// flower, so a newly gained one can move those after it.
    /// </summary>
    static List<int> OwnedFlowers => [.. GreenHouseManager.Instance.FlowerList.Where(static flower => PropManager.HaveProp(flower.Key)).Select(static flower => flower.Value)];

    public int GetID() => ID;
    public int GetUsingSkinIndex() => UsingSkinIndex;
    public List<int> GetBoughtSkins() => Skins;
    public bool HasSkinUnlocked() => Skins.Exists(static skin => skin != 0);
    /// <summary>
    /// With three entries only skins 1 to 3 can be owned; 0 and DefaultSkinID fall outside the
    /// range and give false.
    /// </summary>
    public bool Owns(int skin) => skin >= 1 && skin <= Skins.Count && Skins[skin - 1] > 0;
    public bool IsAlwaysShow() => Table.GetInitial(ID);
    public Vector2 GetWorldPosition() => new(Object.Position.X, Object.Position.Y);
    public void UpdateCount() { }

    /// <summary>The save's own record where it has one, else a new one.</summary>
    public void initItemDate() => record = Yacht?.FindYachtItem(ID) ?? YachtItemData;

    // Skins
    public void UpdateYachitemDataUseSkin(int skinIndex) => YachtItemData.UseSkin(skinIndex);

    public void UnlockSkin(int skinIndex)
    {
        // A skin that is owned already leaves the record untouched.
        if (!Owns(skinIndex))
            YachtItemData.UnlockSkin(skinIndex);
    }

    public void UnlockAndUseSkin(int skinIndex)
    {
        UnlockSkin(skinIndex);
        UseSkin(skinIndex);
    }

    // States

    public void Activate()
    {
        // Must come before ReplaceSkin, because ShowParts gives pictures only to parts that are
        // shown.
        SetActive(true);
        YachtItemData.Activate();
        Yacht?.ActivateYachtItem(YachtItemData);
        YachtItemManager.Instance.Register(this);
        FillSkins();
        // Set as initial, so that entering a floor plays no effect of change.
        ReplaceSkin(ID, UsingSkinIndex, isInit: true);
    }

    // The table may have more skins than an older save knows.
    void FillSkins()
    {
        // Only adds: a save with one entry and a table with three skins gets two locked ones, and
        // a longer list is not cut.
        while (Skins.Count < Table.GetHomeItemSkinCount(ID))
            Skins.Add((int)YachtItemSkinStatus.Locked);
        // Two owned flowers unlock skins 4 and 5; other items skip the loop.
        for (var flower = 0; WearsFlowers && flower < OwnedFlowers.Count; flower++)
            UnlockSkin(FirstFlowerSkin + flower);
    }

    public void Deactivate()
    {
        YachtItemData.Deactivate();
        Yacht?.DeactivateYachtItem(ID);
        // Skin 0 becomes the default look in ReplaceSkin, which an item that is always shown then
        // wears.
        ReplaceSkin(ID, 0, isInit: true);
        SetActive(IsAlwaysShow());
    }

    public void SetLockState(bool state)
    {
        if (state)
            Unlock();
        else
            Lock();
    }

    /// <summary>
    /// Gives back the full colours, but an item that is not always shown stays hidden until
    /// Activate.
    /// </summary>
    public void Unlock() => Stand(YachtStatus.Unlocked, LightColor);

    public void Lock() => Stand(YachtStatus.Locked, GreyColor);

    void Stand(YachtStatus status, Color light)
    {
        YachtItemData.Status = status;
        ChangeBodyColor(light);
        ChangeChildrenColor(light);
        // Hides an active item too, so the lock state has to be set before Activate, not after it.
        SetActive(IsAlwaysShow());
    }

    public void SetActive(bool value)
    {
        Object.Shown = value;
        for (var i = 0; i < Object.Count; i++)
        {
            // Children without the tag keep their own state.
            if (Object[i].Tag == YachtItemManager.YachtItemTag)
                Object[i].Shown = value;
        }
    }

    public void ChangeBodyColor(Color colour) => mSpriteRenderer.Tint = colour;

    public void ChangeChildrenColor(Color colour)
    {
        // Every child with a sprite is tinted, tagged or not, and its alpha is forced to 1.
        for (var i = 0; i < Object.Count; i++)
            Object[i].Get<SceneSprite>()?.Tint = colour.WithAlpha(1);
    }
}

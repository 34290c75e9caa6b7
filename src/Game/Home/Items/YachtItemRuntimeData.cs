namespace Tobrellan.Game;

public enum EYachtItemStatus
{
    EYIS_LockedAndHideen = 0,
    EYIS_Locked = 1,
    EYIS_Unlocked = 2,
    EYIS_Usable = 3,
    EYIS_Using = 4,
}

/// <summary>An item's state as plain values.</summary>
public sealed class YachtItemRuntimeData
{
    /// <summary>The look before the first purchase.</summary>
    public const int DefaultSkinID = 65535;

    public int ID;
    public int UsingSkin = -1;
    public List<int> Skins = [];
    public EYachtItemStatus Status;
    public int UseCount;
    public int DefaultUseCount;
    public YachtItem? YachtItemObj;

    public int UsingYachtItemID { get; set; }
}

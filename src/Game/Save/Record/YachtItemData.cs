/*
 * Holds the state of each skin as a number in a list, which callers address from 1. UseSkin
 * releases the skin in use, marks the chosen one and saves the player's data, while SetSkin guards
 * the range. The lock status is kept in memory only and starts as LockedAndHidden after loading.
 */
using System.Text.Json.Serialization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.DremloFile;

/// <summary>A decoration of the yacht with its skins.</summary>
public sealed class YachtItemData
{
    public int Id { get; set; }
    public List<int>? Skins { get; set; }   // by skin: a YachtItemSkinStatus

    [JsonIgnore]
    public YachtStatus Status { get; set; }

    /// <summary>From 1; 0 when no skin is in use.</summary>
    [JsonIgnore]
    public int UsingSkinIndex => Skins is null ? 0 : Skins.IndexOf((int)YachtItemSkinStatus.Using) + 1;

    [JsonConstructor]
    public YachtItemData() { }

    public YachtItemData(int itemId)
    {
        Id = itemId;
        Status = YachtStatus.Locked;
        // A count of 3 gives [0, 0, 0], all Locked; without a table the list is empty.
        Skins = [.. new int[Math.Max(0, CDManager.Data<YachtDecoInfoTable>()?.GetHomeItemSkinCount(itemId) ?? 0)]];
    }

    public void Activate() => Status = YachtStatus.Activated;

    public void Deactivate() => Status = YachtStatus.Unlocked;

    public void Unlock() => Status = YachtStatus.Unlocked;

    public void Lock() => Status = YachtStatus.Locked;

    public void UseSkin(int skinIndex)
    {
        if (skinIndex <= 0 || Skins is not { Count: > 0 } skins)
            return;

        // Comes before the new mark, because UsingSkinIndex finds just the first Using. With none
        // in use it passes 0, which SetSkin ignores.
        UnlockSkin(UsingSkinIndex);
        // With three skins, 4 appends a fourth that is already in use.
        if (skinIndex == skins.Count + 1)
            skins.Add((int)YachtItemSkinStatus.Using);
        else
            SetSkin(skinIndex, YachtItemSkinStatus.Using);
        PlayerRuntimeData.Save();
    }

    public void UnlockSkin(int skinIndex) => SetSkin(skinIndex, YachtItemSkinStatus.Unlocked);

    void SetSkin(int skinIndex, YachtItemSkinStatus status)
    {
        if (skinIndex > 0 && skinIndex <= Skins?.Count)
            Skins[skinIndex - 1] = (int)status;
    }
}

using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The hall's part of the save record.</summary>
public sealed class DMActivityYachtItemData : Singleton<DMActivityYachtItemData>
{
    static Dictionary<int, int>? Skins => PlayerRuntimeData.SaveDataRef?.ActivityYachtItemInfo?.activityYachtItemDic;

    /// <summary>Gives every item a key, also those that the table has gained since the last visit.</summary>
    public void MakeYachtItemDate()
    {
        for (var id = 1; id <= CDManager.Data<ActivityYachtDecoInfoTable>().GetActivityYachtDecoCount(); id++)
            Skins?.TryAdd(id, ActivityYachtData.EverydaySkin);
    }

    public int GetItemUseSkinIndexByID(int id) => Skins?.GetValueOrDefault(id, ActivityYachtData.EverydaySkin) ?? ActivityYachtData.EverydaySkin;

    public void SaveSkinID(int id, int skinID)
    {
        if (Skins is { } skins && skins.ContainsKey(id))
            skins[id] = skinID;
    }
}

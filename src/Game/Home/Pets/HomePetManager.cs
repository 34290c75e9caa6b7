using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Remembers which of its pets each place shows.</summary>
public sealed class HomePetManager : Singleton<HomePetManager>
{
    /// <summary>Asked for each time: a save from the cloud may have replaced the one before.</summary>
    public Dictionary<int, int>? LocalSaveDic => PlayerRuntimeData.SaveDataRef?.HomePetData?.HomePetDic;

    public void Init() => PlayerRuntimeData.GetLocalHomePetData();

    public void SetPetAtPos(int pos, int petId)
    {
        if (GetPetAtPosInLocal(pos) != petId)
            PlayerRuntimeData.SetPetAtPos(pos, petId);
    }

    public int GetPetAtPosInLocal(int pos) => LocalSaveDic?.GetValueOrDefault(pos, -1) ?? -1;

    public int CheckLocalSaveByPosIndex(int posIndex) => GetPetAtPosInLocal(posIndex);

    [DebugCommand("Own every pet and its house")]
    public static void OwnAll()
    {
        var places = CDManager.Data<PetReplaceInfoTable>().PetReplaceInfo;
        foreach (var prop in places.SelectMany(static place => place.pets).SelectMany(static group => group).Where(static prop => !PropManager.HaveProp(prop)))
            PropManager.AddProp(prop, 1, false);
    }
}

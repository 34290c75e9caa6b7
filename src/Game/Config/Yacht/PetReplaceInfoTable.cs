namespace Tobrellan.Game.ConfigureTable;

/// <summary>The pets of the yacht: places, and for each place groups of items that may stand there.</summary>
public sealed class PetReplaceInfoTable : ConfigTable<HomePetInfo>
{
    const int pets = 14;   // ids 101400 to 101499

    public int propIdMask = 100000;
    public int petIdMask = 100;

    public List<HomePetInfo> PetReplaceInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, List<List<int>>> HomePetDic { get; private set; } = [];

    public override void MakeDirectory()
    {
        HomePetDic.Clear();
        foreach (var place in Rows)
            HomePetDic.Add(place.id, place.pets);
    }

    public List<List<int>>? GetPetListByPosIndex(int posIndex) => HomePetDic.GetValueOrDefault(posIndex);
    public List<int>? GetPetItemListByPosAndIndex(int posIndex, int petIndex) => GetPetListByPosIndex(posIndex)?.ElementAtOrDefault(petIndex);

    public bool TryGetPosIndexAndPetIndex(int petId, out int posIndex, out int petIndex)
    {
        foreach (var (place, groups) in HomePetDic)
        {
            (posIndex, petIndex) = (place, groups.FindIndex(group => group.Contains(petId)));
            if (petIndex >= 0)
                return true;
        }
        posIndex = petIndex = -1;
        return false;
    }

    /// <summary>The pet of each group, -1 where the player owns nothing of it. A group without a pet shows the one before.</summary>
    public List<int> GetAllPetByPosIndex(int posIndex)
    {
        var shown = new List<int>();
        var pet = -1;
        foreach (var group in GetPetListByPosIndex(posIndex) ?? [])
        {
            pet = group.FindLast(item => (item - propIdMask) / petIdMask == pets) is > 0 and var found ? found : pet;
            shown.Add(group.Exists(PropManager.HaveProp) ? pet : -1);
        }
        return shown;
    }
}

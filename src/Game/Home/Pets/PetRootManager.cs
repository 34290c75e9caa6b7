using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The places of the lowest floor where pets live.</summary>
public sealed class PetRootManager : Component
{
    public const int FirstCat = 101401, SecondCat = 101402;

    public List<PetPosItem> PetPosList = [];
    public SceneObject ReplacePS = null!;
    public bool initComplete;

    /// <summary>The pet of each option of a place, -1 where the player owns nothing of it. The two cats are one option.</summary>
    public static List<int> OptionsAt(int posIndex)
    {
        var options = CDManager.Data<PetReplaceInfoTable>().GetAllPetByPosIndex(posIndex);
        if (options.Remove(SecondCat) && !options.Contains(FirstCat))
            options.Insert(0, FirstCat);
        return options;
    }

    public override void OnCreate()
    {
        HomePetManager.Instance.Init();
        InitHomePet();
        PropManager.AddCurrencyCustomDelegate(MoveIn);
    }

    public override void OnDestroy() => PropManager.RemoveCurrencyCustomDelegate(MoveIn);

    // A pet or house that is won aboard does not wait for the next visit.
    void MoveIn(int prop)
    {
        if (!CDManager.Data<PetReplaceInfoTable>().TryGetPosIndexAndPetIndex(prop, out var position, out _) || GetPetPosItemByPosIndex(position) is not { } place)
            return;
        place.BuildOptions();
        place.Init();
    }

    public void InitHomePet()
    {
        try
        {
            PetPosList.ForEach(static place => place.BuildOptions());
            initComplete = true;
        }
        catch (Exception error)
        {
            DataAnalysis.RecordLogMessage($"[Gather Error] PetRootManager : {error}");
        }
    }

    /// <summary>The pets come out.</summary>
    public void BeforeCameraMove() => PetPosList.ForEach(static place => place.Init());

    public PetPosItem? GetPetPosItemByPosIndex(int posIndex) => PetPosList.ElementAtOrDefault(posIndex - 1);

    public bool SetHoldPetIndexAtPos(int petIndex, int posIndex)
    {
        var place = GetPetPosItemByPosIndex(posIndex);
        place?.HoldPetIndex = petIndex;
        return place is not null;
    }

    public void SetRoomState(int roomId, bool state)
    {
        foreach (var option in PetPosList.SelectMany(static place => place.petItemList))
            option.SetLockedState(roomId, state);
    }

    public void OnReplaceApply(int posIndex)
    {
        if (GetPetPosItemByPosIndex(posIndex) is not { } place)
            return;
        ReplacePS.LocalPosition = place.Object.LocalPosition;
        ReplacePS.Shown = true;
        VoiceManager.PlayFurnitureReplace(true);
        After(1, () => ReplacePS.Shown = false);
    }
}

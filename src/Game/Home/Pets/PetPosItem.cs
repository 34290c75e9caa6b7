/*
 * Holds the options of one place and decides which is out. BuildOptions has to come before Init:
 * PetRootManager builds at its creation, calls Init when the pets come out, and repeats both when
 * a prop of this place is won. Init and HomePetDialog switch through ChangePet, which keeps
 * HoldPetIndex in step with what is shown.
 */
namespace Tobrellan.Game;

/// <summary>A place in a room where one of a few pets lives.</summary>
public sealed class PetPosItem : Component
{
    public int PosIndex;
    public int HoldPetIndex = -1;
    public List<NewPetItem> petItemList = [];

    public bool CheckPosPetState() => HoldPetIndex >= 0;

    public NewPetItem? GetPetItemByIndex(int petIndex) => petItemList.Find(option => option.PetIndex == petIndex);

    public void BuildOptions()
    {
        petItemList.ForEach(static option => option.Object.Destroy());
        petItemList.Clear();
        // The index counts unowned options too, so it means the same pet before and after others
        // are won. The save and the buttons of the dialog rely on it.
        foreach (var (index, pet) in PetRootManager.OptionsAt(PosIndex).Index())
        {
            var made = pet == -1 ? new SceneObject("HomePet_Null", Object) : AssetsManager.LoadInstance($"Assets/Extend/Prefab/HomePet/HomePet_{pet}.prefab", Object);
            if (made is null)
                continue;
            var option = made.Get<NewPetItem>() ?? made.Add<NewPetItem>();
            if (pet != -1)
                (made.Name, option.PetIndex) = ($"HomePet_{pet}", index);
            (made.Shown, option.mPosIndex) = (false, PosIndex);
            petItemList.Add(option);
        }
    }

    /// <summary>Shows the pet that a lesson is about, else the chosen one, else the first that the player owns.</summary>
    public void Init()
    {
        // Owning either the pet or its house is enough.
        var owned = petItemList.FindAll(static option => option.CheckPetState());
        var chosen = HomePetManager.Instance.CheckLocalSaveByPosIndex(PosIndex);
        var shown = owned.Find(option => option.PetIndex == HoldPetIndex) ?? owned.Find(option => option.PetIndex == chosen) ?? owned.FirstOrDefault();
        Get<HitShape>()!.Enabled = shown is not null;
        // The option shown here also becomes the saved one; with -1 none comes out.
        ChangePet(shown?.PetIndex ?? -1, apply: true);
    }

    public void ChangePet(int tarPetIndex, bool apply)
    {
        foreach (var option in petItemList)
            option.SetPetActive(PosIndex, option.PetIndex == tarPetIndex, apply);
        HoldPetIndex = tarPetIndex;
    }

    public void OpenPetDialog()
    {
        // The dialog needs its place before it opens, or it would stay hidden.
        UIManager.GetPanelByName<HomePetDialog>(CommonDefine.Common.HomePetRepDialog)?.FillInfo(PosIndex, HoldPetIndex);
        UIManager.OpenPanel(CommonDefine.Common.HomePetRepDialog);
    }
}

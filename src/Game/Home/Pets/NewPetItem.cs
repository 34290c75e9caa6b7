/*
 * Shows or hides one option of a place and passes the locking of rooms on to its house and pets.
 * PetPosItem.ChangePet calls SetPetActive on its options in turn, and the one that is shown writes
 * itself to the save.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One option of a place: a pet with its house. The player may own either without the other.</summary>
public sealed class NewPetItem : Component
{
    public int PetIndex = -1;   // -1: nothing of it is owned
    public PetItem? MPet, SecondCatItem;
    public PetItem? PetHouse;
    public int mPosIndex;

    IEnumerable<PetItem> Figures => new[] { MPet, SecondCatItem }.OfType<PetItem>();

    public bool CheckPetState() => CDManager.Data<PetReplaceInfoTable>().GetPetItemListByPosAndIndex(mPosIndex, PetIndex)?.Exists(PropManager.HaveProp) == true;

    public void SetPetActive(int posIndex, bool active, bool apply)
    {
        // A place without a pet is asked for as -1 too, so an unowned option would match and be
        // saved.
        if (PetIndex == -1)
            return;
        (mPosIndex, Object.Shown) = (posIndex, active);
        if (!active)
            return;
        // Previews are saved as well, which is why cancelling must show the earlier option again.
        HomePetManager.Instance.SetPetAtPos(posIndex, PetIndex);
        // With only the house owned there is no pet to make an entrance, so the house moves
        // instead.
        if (!Figures.Any(static figure => PropManager.HaveProp(figure.propID)))
            PopHouse();
        foreach (var figure in Figures)
        {
            if (apply)
                figure.PlayAppearAnim();
            else
                figure.ShowPet();
        }
    }

    public void SetLockedState(int roomId, bool state)
    {
        PetHouse?.SetLockedState(roomId, state);
        foreach (var figure in Figures)
            figure.SetLockedState(roomId, state);
    }

    void PopHouse()
    {
        if (PetHouse?.Object is not { } house)
            return;
        Tweens.Line(house)
            .Then(house.ScaleTo(new Vector3(1, 1.2f, 1), 0.2))
            .Then(house.ScaleTo(new Vector3(1.2f, 1, 1), 0.2))
            .Then(house.ScaleTo(1, 0.2));
    }
}

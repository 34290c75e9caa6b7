namespace Tobrellan.Game;

[Pending]
public partial class PetPosItem : Component
{
    public bool CheckPosPetState() => false;

    /// <summary>Fills "HomePetReplaceDialog" with this place and its pet, and opens it.</summary>
    public void OpenPetDialog() { }
}

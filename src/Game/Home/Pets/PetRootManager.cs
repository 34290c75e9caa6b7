namespace Tobrellan.Game;

[Pending]
public partial class PetRootManager : Component
{
    public PetPosItem? GetPetPosItemByPosIndex(int posIndex) => null;
    public bool SetHoldPetIndexAtPos(int petIndex, int posIndex) => false;
    public void SetRoomState(int roomId, bool state) { }
    public void BeforeCameraMove() { }
}

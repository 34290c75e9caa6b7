namespace Tobrellan.Game;

[Pending]
public partial class PetPosItem : Component;

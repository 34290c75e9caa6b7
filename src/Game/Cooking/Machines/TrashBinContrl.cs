namespace Tobrellan.Game;

public partial class TrashBinContrl : Component;

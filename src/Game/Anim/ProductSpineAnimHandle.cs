namespace Tobrellan.Game;

public partial class ProductSpineAnimHandle : DmProductDBAnimHandle;

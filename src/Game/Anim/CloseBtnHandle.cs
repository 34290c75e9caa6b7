namespace Tobrellan.Game;

[Pending]
public partial class CloseBtnHandle : Component;

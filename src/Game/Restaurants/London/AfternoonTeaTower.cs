namespace Tobrellan.Game;

[Pending]
public partial class AfternoonTeaTower : Component;

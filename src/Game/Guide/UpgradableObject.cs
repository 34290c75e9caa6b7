namespace Tobrellan.Game;

[Pending]
public partial class UpgradableObject : Component;

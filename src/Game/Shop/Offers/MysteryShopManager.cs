namespace Tobrellan.Game;

[Pending]
public partial class MysteryShopManager : Component;

namespace Tobrellan.Game;

[Pending]
public partial class CityPassGiftShowAnim : Component;

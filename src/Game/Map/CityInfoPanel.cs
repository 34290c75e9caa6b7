namespace Tobrellan.Game;

[Pending]
public partial class CityInfoPanel : WinBase;

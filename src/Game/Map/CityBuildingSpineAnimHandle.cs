namespace Tobrellan.Game;

[Pending]
public partial class CityBuildingSpineAnimHandle : DragonBonesAnimHandle;

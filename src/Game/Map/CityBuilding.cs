namespace Tobrellan.Game;

[Pending]
public partial class CityBuilding : Component
{
    public static bool isFristUnlock;
}

namespace Tobrellan.Game;

[Pending]
public partial class WorldCtiyPoint : Component
{
    public int CityNum;
}

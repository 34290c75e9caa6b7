namespace Tobrellan.Game;

[Pending]
public partial class ChaoprayaPancakePlate : Component
{
    public float workTime = -1;
}

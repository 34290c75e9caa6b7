namespace Tobrellan.Game;

[Pending]
public partial class JackpotLuckyWheelManager : Singleton<JackpotLuckyWheelManager>
{
    public void RestaurantGameDoneProcess(bool isWined) { }
}

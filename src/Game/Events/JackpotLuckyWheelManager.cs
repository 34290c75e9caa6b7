/*
 * Answers the questions about the lucky wheel with fixed values: its time is out, nothing is
 * displayed or announced, and a finished game changes nothing here.
 */
namespace Tobrellan.Game.DmJackpotLuckyWheel;

[Pending]
public partial class JackpotLuckyWheelManager : Singleton<JackpotLuckyWheelManager>
{
    public static double CurrentEndtimeTicks;

    public bool CheckIfTimeOut() => true;
    public bool CheckIfCanDisplayLuckyWheel() => false;
    public bool CheckNeedOpenDiscontinueRemindPanel() => false;
    public bool CheckNeedShowNotice() => false;
    public int GetHavenSequenWinTimes() => 0;
    public int GetNeedWinTotalCount() => 10;
    public void RestaurantGameDoneProcess(bool isWined) { }
}

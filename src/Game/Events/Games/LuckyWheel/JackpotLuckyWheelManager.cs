namespace Tobrellan.Game.DmJackpotLuckyWheel;

[Pending]
public partial class JackpotLuckyWheelManager : Singleton<JackpotLuckyWheelManager>
{
    public static double CurrentEndtimeTicks;

    public static void DDNAInfoSetJackpotInfo(string text) { }
    public bool CheckIfTimeOut() => true;
    public int GetEventID() => 0;
    public bool CheckIfCanDisplayLuckyWheel() => false;
    public virtual bool CheckNeedOpenDiscontinueRemindPanel() => false;
    public bool CheckNeedShowNotice() => false;
    public virtual int GetHavenSequenWinTimes() => 0;
    public int GetNeedWinTotalCount() => 10;
    public void RestaurantGameDoneProcess(bool isWined) { }
}

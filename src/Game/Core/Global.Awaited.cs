/*
 * Static state and small energy helpers of Global: SetCurrentPower and SetPowerRevTime write the
 * values, and ReduceTime counts the waiting time down.
 */
namespace Tobrellan.Game;

// Stand-ins that go as soon as the same members stand in files of their own.
public partial class Global
{
    public static bool GameInitialized { get; set; }
    public static bool IsFirstEnterGame;
    public static int CurrPowerRevTime;
    public static int SuperHeartTime;
    public static DmFacebookPlayFabManager? FBPFmanager;
    public static MessageLogicClient? MsgClient;
    public bool AfterCompareTimeStamp_NeedReplace;
    public static void SetCurrentPower(int Value, bool IsInc) => CurrentPower = IsInc ? CurrentPower + Value : Value;
    public static void SetPowerRevTime(int Value) => CurrPowerRevTime = Value;
    /// <summary>
    /// Never goes below zero: 2 becomes 1 and gives false, 1 becomes 0 and gives true, and at 0
    /// each further call gives true again.
    /// </summary>
    public static bool ReduceTime() => (CurrPowerRevTime = Math.Max(0, CurrPowerRevTime - 1)) == 0;
    public static void ChangeHubAddTimeBtnStatus(bool isImmediate) { }
    public static void BeginJumpNum(RewardType rType) { }
    public static int GetServerUTcTimeStamp() => (int)(GetServerTimeUtc() - DateTime.UnixEpoch).TotalSeconds;
}

public partial class SpecialWordManager
{
    public static string? ReplSpecialSign(string? word) => word;
}

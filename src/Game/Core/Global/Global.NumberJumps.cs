namespace Tobrellan.Game;

// Whoever adds money tells the top bars here that they may count it up.
public partial class Global
{
    public static bool waitJumpNumAnim;
    public static Action? CheckJumpNumTextCb;

    public static bool IsJumpGoldNumber;
    public static bool IsJumpYachtGoldNumber;
    public static bool IsJumpDiamondNumber;
    public static bool IsJumpStarNumber;
    public static bool IsJumpTicketNumber;
    public static bool IsJumpMultifariousNumber;

    public static void BeginJumpNum(RewardType rType)
    {
        switch (rType)
        {
            case RewardType.Gold: IsJumpGoldNumber = true; break;
            case RewardType.Diamond: IsJumpDiamondNumber = true; break;
            case RewardType.Ticket: IsJumpTicketNumber = true; break;
            case RewardType.YGold: IsJumpYachtGoldNumber = true; break;
            case RewardType.Multifarious: IsJumpMultifariousNumber = true; break;
            case RewardType.Star: IsJumpStarNumber = true; break;
            default: return;
        }
        WaitJumpNum();
    }

    /// <summary>Calls the bars, or waits until there is one.</summary>
    public static void WaitJumpNum()
    {
        waitJumpNumAnim = CheckJumpNumTextCb is null;
        CheckJumpNumTextCb?.Invoke();
    }

    /// <summary>A new bar looks at once, and so do the others.</summary>
    public static void SetJumpNumTextCb(Action? checkCb)
    {
        CheckJumpNumTextCb += checkCb;
        if (!waitJumpNumAnim && CheckJumpNumTextCb is null)
            return;
        waitJumpNumAnim = false;
        CheckJumpNumTextCb?.Invoke();
    }

    public static void RemoveJumbTextCb(Action? checkCb) => CheckJumpNumTextCb -= checkCb;
}

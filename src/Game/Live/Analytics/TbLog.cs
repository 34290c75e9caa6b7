namespace Tobrellan.Game;

[Pending]
public static partial class TbLog
{
    public static void LogCost(VirtualCurrency exType, EExpendTargetType tarType, int exID, int tarID, int exCount, int tarCount) { }
}

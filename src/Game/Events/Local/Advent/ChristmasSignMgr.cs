namespace Tobrellan.Game.ChristmasSign;

[Pending]
public partial class ChristmasSignMgr : Singleton<ChristmasSignMgr>
{
    public static void BuyChristmasSignTicket(int groupIndex) { }
    public static void SetConfig(string parametersDic) { }
    public bool CheckCanClaim() => false;
    public bool CheckIsOpenAct() => false;
}

namespace Tobrellan.Game;

[Pending]
public partial class PropManager
{
    public static bool IsUseSuperHeart;
    public static void AddProp(int PropID, int Count, bool IsUseSuperHeart) { }
    public static int GetPropCount(int PropID) => 0;
    public static bool HaveProp(int PropID) => false;
    public static bool IsUseFreezeCombo;
    public static void SuperHeartCtl(bool CanUse, int id, int count) { }
}

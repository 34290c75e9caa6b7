namespace Tobrellan.Game.CommonDefine;

// Stand-ins that go as soon as the same members stand in files of their own.
public static partial class Common
{
    public const int PlayerMaxAssets = 999999999;
    public const int PlayerEnergyRenewSeconds = 1800;
    public const int MaxVaildDeviceLv = 3;
    public const int MaxValidIngredientLv = 3;
    public static string[] ActivityCityScenes = ["ActivityMap1_Christmas"];
    public static bool CheckIsActivityRegion(int value) => value > 699;
    public static bool CheckDateExceededUTCTime(DateTime date) => Global.GetServerTimeUtc() > date;
    public static float GetLeftSec(DateTime date) => (float)Math.Max(0, (date - Global.GetServerTimeUtc()).TotalSeconds);
}

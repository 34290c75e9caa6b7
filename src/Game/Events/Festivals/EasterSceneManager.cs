/*
 * Adds a static reference and a static flag; OnVipBtnClick ignores its source and does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EasterSceneManager : FestivalMapSceneManager
{
    public static EasterSceneManager? instance;
    public static bool IsCurrencyNavigationEnter;

    public void OnVipBtnClick(int source) { }
}

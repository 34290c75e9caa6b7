/*
 * Stores which level a prize came from and whether it is a key, and reports the end of its flight
 * to the caller.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LevelBtnTKFly : Component
{
    public int level;
    public bool isKey;

    public void SetFlyImgStatus(int lev, bool isK)
    {
        level = lev;
        isKey = isK;
        // The flag is static, so setting up one prize clears it for all buildings.
        CityBuilding.isFristUnlock = false;
    }

    /// <summary>
    /// The callback runs before this returns, so the caller's next step follows at once.
    /// </summary>
    public void PlayFlyImgAni(Action? completeCb) => completeCb?.Invoke();
    public void DelayShowLevelPanel() { }
}

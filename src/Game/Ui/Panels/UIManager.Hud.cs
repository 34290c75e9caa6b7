/*
 * Loads the currency bar on first demand, keeps it in UIHud and passes requests on to it. Only the
 * two GetUIHud methods load it; the others use a bar that is already there and otherwise do
 * nothing or return null.
 */
namespace Tobrellan.Game;

// The freely filled currency bar of the scene.
public partial class UIManager
{
    public static GeneralHud? UIHud;

    public static GeneralHud? GetUIHud()
    {
        if (UIHud == null)
            UIHud = AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/Common/GeneralHud.prefab", getCanvasPartByIndex(EUIRootType.EURT_Top))?.Get<GeneralHud>();
        return UIHud;
    }

    public static GeneralHud? GetUIHud(int[] initArray)
    {
        // A bar that is already loaded is filled again too, so the last caller's array decides
        // what it shows.
        var hud = GetUIHud();
        hud?.Initialized(initArray);
        return hud;
    }

    public static void ReplayHudCurrencyByIndex(int index, int itemID) => UIHud.Live()?.ReplayCurrencyByIndex(index, itemID);

    /// <summary>The item's counter, else the bag.</summary>
    public static SceneObject? GetGeneralHudCurrencyTargetByItemID(int itemID) =>
        UIHud.Live() is { } hud ? hud.GetGeneralHudCurrencyTargetByItemID(itemID) ?? hud.BagPos : null;

    public static void SetGeneralHudCurrencyItemCanRefreshCount(int itemID, bool can) => UIHud.Live()?.SetCurrencyItemCanRefreshCount(itemID, can);

    public static void RefreshGeneralHudAllCurrencyCount() => UIHud.Live()?.RefreshAllCurrencyCount();
}

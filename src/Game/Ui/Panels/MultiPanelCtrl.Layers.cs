/*
 * Decides which open panel is visible and which counters and buttons the top bar offers.
 * CtrlPanelShow is the main entry: it refreshes the scene flags, enables the bar's buttons and
 * then shows the last panel in panelShowList or, with none open, the scene's own counters. The
 * flag ishome chooses between the yacht's bar and the city's throughout, and isActivityHome
 * switches nearly all of this off.
 */
namespace Tobrellan.Game;

// Which panel is seen, and what the top bar shows above it.
public partial class MultiPanelCtrl
{
    const string CityHud = "PlayerInfoPanel";
    const string YachtHud = "HomePlayerInfoPanel";

    public void CtrlPanelShow(bool NeedHideHUD, bool hideHomeMenuPanel)
    {
        // Comes first, because the steps below rely on the flags for the current scene.
        CheckCurActivityScene();
        SetHUDInfoBtnsEnable(true);
        var count = GetPanelShowListCount();
        if (isActivityHome)
            return;
        if (ishome && !BeginnerGuideManager.IsTutorialOpening)
            Camera.Main.Live()?.Object.Get<HomeTouchAction>()?.SetIsCanDrag(count == 0);
        if (count > 0)
            ShowTopPanel(NeedHideHUD);
        else if (NeedHideHUD && !(ishome && hideHomeMenuPanel))
            ShowCounters(sceneName);
    }

    void ShowTopPanel(bool chooseCounters)
    {
        // Needs a list that isn't empty; the last entry is the top panel.
        var top = panelShowList[^1];
        if (chooseCounters && (ishome || UIManager.CheckPanelOpeningByName(CityHud)))
            ShowCounters(top.Name);
        top.Object.Shown = true;
        // Starts at the second from the top, so a single panel skips the loop. Panels below are
        // hidden unless they must stay, are device upgrades or are named in filterHideControlList.
        for (var i = panelShowList.Count - 2; i >= 0; i--)
        {
            var panel = panelShowList[i];
            if (!panel.isMandatoryToStay && !panel.Name.Contains("DeviceUpgradePanel_") && !filterHideControlList.Contains(panel.Name))
                panel.Object.Shown = false;
        }
    }

    void ShowCounters(string name) => UIManager.GetPanelByName(ishome ? YachtHud : CityHud)?.Get<HiddenTopUI>()?.PanelNameToHidde2(name);

    void MakeRoomFor(string name)
    {
        if (!isActivityHome)
            UIManager.GetExistencePanelByName<WinBase>(ishome ? YachtHud : CityHud)?.Get<HiddenTopUI>()?.MakeRoomFor(name);
    }

    public void SetHUDInfoBtnsEnable(bool isEnable)
    {
        // In these scenes the bar's buttons are left as they are.
        if (isActivityHome || isStartUp || Scene.Contains("Home4"))
            return;
        if (ishome)
        {
            // A bar that exists but isn't open is left untouched.
            if (UIManager.GetExistencePanelByName<HomePlayerInfo>(YachtHud) is { IsOpened: true } yacht)
                yacht.SetInfoBtnsActive(isEnable);
        }
        else if (UIManager.GetExistencePanelByName<PlayerInfoPanel>(CityHud) is { IsOpened: true } city)
        {
            city.SetInfoBtnsActive(isEnable);
        }
    }

    /// <summary>A panel of this name is about to open.</summary>
    public void SetHUDInfoBtnsEnable(string panelname)
    {
        // Names in filterShowControlList keep the buttons usable; any other panel disables them
        // until CtrlPanelShow enables them again.
        if (!filterShowControlList.Contains(panelname))
            SetHUDInfoBtnsEnable(false);
    }

    public void SetHUDInfoBtnsStatus(bool isEnable) => SetHUDInfoBtnsEnable(isEnable);
}

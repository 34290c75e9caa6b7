namespace Tobrellan.Game;

/// <summary>What the play button of an event does, after its panel has closed: on to the newest level of the city.</summary>
public static class NextLevel
{
    /// <param name="onEventMapsToo">Their levels count for whoever asks.</param>
    public static void Play(bool onEventMapsToo = true)
    {
        var city = PlayerRuntimeData.PlayerSelectedWorld;
        if (MainSceneManager.Instance.Live() is not { } map || !map.CheckFirstRestauantUnlocked())
            return;
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(city, false);
        if (!PlayerRuntimeData.IsVaildLevel(level))
        {
            if (!GoOn(onEventMapsToo))
                CameraHandle.Instance.Live()?.MoveToLevel(PlayerRuntimeData.PlayerMaxLevel(city), 0.5f);
            return;
        }
        // The event's panel may be gone already, or before the camera has arrived: then no closing panel asks for the next one.
        if (CameraHandle.Instance.Live() is { } camera && camera.MoveToLevel(level, 0.1f))
            camera.AddDisplayFinishedCB(MultiPanelCtrl.Instance.CheckAutoOpenPanel);
        UIManager.CheckOpenLevelPanel(level, false);
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear("LevelSelectPanel", false);
    }

    /// <summary>All levels of the city are won: off to the newest one, or there to an event with levels of its own. False if nothing is left.</summary>
    public static bool GoOn(bool onEventMapsToo = true)
    {
        if (PlayerRuntimeData.PlayerSelectedWorld != PlayerRuntimeData.CanSelectWorld())
            Global.JumpSceneAsync(CommonDefine.Common.GameWorldMapName, true);
        else if (HubEntries.WithLevels.Find(entry => onEventMapsToo || entry.Button != HubEntries.FestivalMap) is { } running)
            running.Open();
        else
            return false;
        return true;
    }

    /// <summary>The same without a way for the camera.</summary>
    public static void Show()
    {
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(PlayerRuntimeData.PlayerSelectedWorld, false);
        if (PlayerRuntimeData.IsVaildLevel(level))
            UIManager.CheckOpenLevelPanel(level, false);
        else
            GoOn();
    }

    /// <summary>On an event map: the next level of the land or of the street's chosen restaurant, instead of all that waits to open by itself.</summary>
    public static void ShowOnStreet(bool isAutoOpen)
    {
        MultiPanelCtrl.Instance.ClearWaitAutoOpenQueue(false);
        GeneralMapSceneManagerBase.instance.Live()?.InitShowRestaurantNextLevel(isAutoOpen);
        (ActivitySceneManager.instance.Live() as FestivalMapSceneManager)?.AutoShowNextLevel();
    }
}

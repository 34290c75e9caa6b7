namespace Tobrellan.Game;

/// <summary>
/// Named locks: as long as somebody holds one, buttons hear nothing, or the map's camera stays where it is.
/// Keys do not count: locked twice, released once, it is free.
/// </summary>
public class TouchEventsManager : Component
{
    const double ResetSeconds = 10;

    static TouchEventsManager? _instance;

    public static Dictionary<TouchEventsType, List<string>> TouchEventsDict = [];
    public static Dictionary<TouchEventsType, List<string>> MoveableDict = [];

    /// <summary>Lives on the application object.</summary>
    public static TouchEventsManager Instance =>
        _instance = _instance.Live() ?? Global.Instance.Get<TouchEventsManager>() ?? Global.Instance.Object.Add<TouchEventsManager>();

    // Buttons

    public static void SetEventsEnable(TouchEventsType type, string key, bool enable, bool autoReset)
    {
        if (IsOver())
            return;
        Log.Info($"[TouchEventsManager] {type} {key} {enable}");
        Note(TouchEventsDict, type, key, enable);
        if (NeedChangeEvents(type, enable))
            SetEventsEnable(enable, autoReset);
    }

    public static void SetEventsEnableByGroup(TouchEventsType type, string key, bool enable)
    {
        ClearEventsByGroup(type);
        SetEventsEnable(type, key, enable, false);
    }

    public static void ClearEventsByGroup(TouchEventsType type) => TouchEventsDict.Remove(type);

    /// <summary>The end of a tutorial step turns taps on whatever else is locked; this puts the lock back.</summary>
    public static void CheckEventsAfterTutorialEnd()
    {
        if (TouchEventsDict.Count > 0)
            SetEventsEnable(false, false);
    }

    public static void SetEventsEnable(bool enable, bool autoReset)
    {
        if (Global.Instance.Live() is { IsReplaceDialogOpne: true })
            return;
        Log.Info($"[TouchEventsManager] {enable}");
        SetTouchEnable(enable, autoReset);
    }

    /// <summary>Switches taps on or off. With <paramref name="autoReset"/> a lock that nobody releases ends after 10 seconds.</summary>
    public static void SetTouchEnable(bool enable, bool autoReset)
    {
        if (Global.Instance.Live() is not { } app || app.IsReplaceDialogOpne)
            return;
        UiInput.Enabled = enable;
        Instance.Cancel(nameof(ResetEvents));
        if (!enable && autoReset)
            Instance.After(ResetSeconds, nameof(ResetEvents));
    }

    public static bool CheckTouchEnable() => UiInput.Enabled;

    public void ResetEvents()
    {
        Log.Warn("[TouchEventsManager] Trigger ResetEvents!!");
        SetEventsEnable(true, true);
    }

    /// <summary>A change of scene is over: everything is free.</summary>
    public static void ClearAll()
    {
        TouchEventsDict.Clear();
        MoveableDict.Clear();
        SetEventsEnable(true, true);
        CameraHandle.SetMoveable(true);
    }

    // The map's camera

    public static void SetMoveable(TouchEventsType type, string key, bool enable)
    {
        if (IsOver())
            return;
        Log.Info($"[TouchEventsManager] [Move] {type} {key} {enable}");
        if (Scenes.Active.Name.StartsWith(CommonDefine.Common.GameScenePreName, StringComparison.Ordinal))
        {
            Log.Info("[TouchEventsManager] scene return. " + Scenes.Active.Name);
            return;
        }
        Note(MoveableDict, type, key, enable);
        if (!enable || MoveableDict.Count == 0)
            SetMoveable(enable);
    }

    public static void SetMoveableByGroup(TouchEventsType type, string key, bool enable)
    {
        ClearMoveByGroup(type);
        SetMoveable(type, key, enable);
    }

    public static void ClearMoveByGroup(TouchEventsType type) => MoveableDict.Remove(type);

    public static void SetMoveable(bool enable) => CameraHandle.SetMoveable(enable);

    /// <summary>Lets taps through the panels of the scene's canvas, or stops them there. Nothing else changes.</summary>
    public static void SetUICanvaseRaycaster(bool enable)
    {
        if (World.Tagged("UICanvas") is not { } canvas)
            return;
        Log.Warn($"[TouchEventsManager] UICanvas: {canvas.Name} {enable}");
        Switch(canvas, enable);
        for (var i = 0; i < canvas.Count; i++)
            Switch(canvas[i], enable);
    }

    static void Switch(SceneObject layer, bool enable)
    {
        if (layer.Get<HitTester>() is { } tester)
            tester.Enabled = enable;
    }

    static bool IsOver()
    {
        if (Global.Instance.Live() is not null)
            return false;
        Log.Info("The player ends the game");
        return true;
    }

    static void Note(Dictionary<TouchEventsType, List<string>> locks, TouchEventsType type, string key, bool enable)
    {
        if (!enable)
        {
            if (!locks.TryGetValue(type, out var keys))
                locks[type] = keys = [];
            if (!keys.Contains(key))
                keys.Add(key);
        }
        else if (locks.TryGetValue(type, out var keys) && keys.Remove(key) && keys.Count == 0)
        {
            locks.Remove(type);
        }
    }

    static bool NeedChangeEvents(TouchEventsType type, bool enable) =>
        type is TouchEventsType.OpenTutorial or TouchEventsType.WarnningDialog
        || (enable ? TouchEventsDict.Count == 0 : !TouchEventsDict.ContainsKey(TouchEventsType.OpenTutorial));
}

/*
 * Finds panels by name in WinDic and builds from a prefab the ones it lacks. Opening looks the
 * panel up or builds it, hands it its parameters and then calls its own Open. Closing calls the
 * panel's Close and leaves it in WinDic, so the next opening reuses the same object. The canvas
 * and its layers are looked up when first asked for and kept in UIRoot and UIRootDic, while one
 * further static slot carries a value to whoever reads it first.
 */
namespace Tobrellan.Game;

/// <summary>All panels by name. Each is built once, kept when it closes, and forgotten when its object goes.</summary>
public partial class UIManager : Component
{
    /// <summary>
    /// The part of each name after "EURT_" is the name of a child of the canvas, so renaming a
    /// member changes which child getCanvasPartByIndex looks for.
    /// </summary>
    public enum EUIRootType
    {
        EURT_Top = 1,
        EURT_Bottom = 2,
        EURT_Medium = 3,
        EURT_XMask = 4,
        EURT_NewNoticeIcon = 5,
    }

    const string Windows = "UIWindow/";

    /// <summary>
    /// The key must equal the name of the panel's object, because WinBase.OnDestroy looks itself up
    /// by that name.
    /// </summary>
    public static Dictionary<string, WinBase> WinDic = [];
    public static Dictionary<int, SceneObject?> UIRootDic = [];
    public static SceneObject? UIRoot;
    static object? _panelParam;

    // Opening

    /// <summary>Opens the panel of this name, or opens it anew with other parameters. Null when there is no template for it.</summary>
    public static WinBase? OpenPanel(string PanelName, UIParam? param = null, SceneObject? _Parent = null, bool IsMask = false, bool NeedCtrl = true)
    {
        Log.Info("[UIManager OpenPanel] PanelName = " + PanelName);
        return Open(PanelName, null, param, _Parent, NeedCtrl);
    }

    public static WinBase? OpenPanel(string PanelName, string? folderPath, UIParam? param, SceneObject? _Parent, bool IsMask = false, bool NeedCtrl = true)
    {
        Log.Info($"[UIManager OpenPanel] PanelName = {PanelName} folderPath = {folderPath}");
        return Open(PanelName, folderPath, param, _Parent, NeedCtrl);
    }

    static WinBase? Open(string name, string? folder, UIParam? param, SceneObject? parent, bool needCtrl)
    {
        if (needCtrl)
            MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(name);
        if (GetPanel(name, folder, parent) is not { } panel)
        {
            // Nobody will report a closing that switches them on again.
            if (needCtrl)
                MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(true);
            return null;
        }
        // Set before Open, where subclasses fill themselves. A panel that is already open passes
        // here too, and an opening without parameters replaces the earlier ones with null.
        panel.mParam = param;
        panel.Open();
        BeginnerGuideManager.HasFound(name);
        return panel;
    }

    // Building

    /// <summary>Never opens it.</summary>
    public static WinBase? GetPanel(string panelName, SceneObject? parent) => GetPanel(panelName, null, parent);

    /// <summary>
    /// Folder and parent count only when the panel has to be built; a known one stays where it is.
    /// </summary>
    public static WinBase? GetPanel(string panelName, string? folderPath, SceneObject? parent) => Known(panelName) ?? CreatePanel(panelName, folderPath, parent);

    public static WinBase? CreatePanel(string panelName, SceneObject? parent) => CreatePanel(panelName, null, parent);

    /// <summary>
    /// Builds without looking first, so a panel already known under this name loses its entry to
    /// the new one. GetPanel is the call that reuses.
    /// </summary>
    public static WinBase? CreatePanel(string panelName, string? folderPath, SceneObject? parent)
    {
        if (Build(panelName, folderPath, parent) is not { } panel)
            return null;
        panel.PanelName = panelName;
        return panel;
    }

    /// <summary>
    /// Nothing is put between folder and name, so a folder needs its own slash: "Shop" alone gives
    /// "UIWindow/Shop.prefab", with "Events/" it gives "Events/Shop.prefab".
    /// </summary>
    public static string GetWindowPath(string panelName, string? folderPath) => (string.IsNullOrEmpty(folderPath) ? Windows : folderPath) + panelName + ".prefab";

    /// <summary>The panel, built hidden if there is none yet. To ask only, use <see cref="GetExistencePanelByName{T}"/>.</summary>
    public static WinBase? GetPanelByName(string panelName, string? folderPath = null)
    {
        if (Known(panelName) is { } known)
            return known;
        if (Build(panelName, folderPath, null) is not { } panel)
            return null;
        // Only a newly built panel is hidden; a known one was returned above as it stands, open or
        // not.
        panel.Object.Shown = false;
        return panel;
    }

    public static T? GetPanelByName<T>(string panelName, string? folderPath = null) where T : WinBase => GetPanelByName(panelName, folderPath) as T;

    /// <summary>The panel if it was built before.</summary>
    public static T? GetExistencePanelByName<T>(string PanelName) where T : WinBase => Known(PanelName) as T;

    public static void AddPanelToWinDic(string PanelName, WinBase Panel)
    {
        if (!WinDic.TryAdd(PanelName, Panel))
            Log.Error("have" + PanelName);
    }

    public static void RemovePanelFromWinDic(string PanelName) => WinDic.Remove(PanelName);

    static WinBase? Known(string name) => WinDic.GetValueOrDefault(name).Live();

    static WinBase? Build(string name, string? folder, SceneObject? parent)
    {
        var path = GetWindowPath(name, folder);
        if (!AssetsManager.CheckAssetExist(path) || AssetsManager.LoadInstance(path, parent) is not { } made)
        {
            Log.Warn("Panel path not find ! :" + path);
            return null;
        }
        // Replaces the name the instance came with, since the touch locks and WinDic are both
        // addressed by it.
        made.Name = name;
        made.LocalScale = Vector3.One;
        made.LocalPosition = Vector3.Zero;
        (made.Box ?? made.Add<Box>()).Fill();
        // The panel component must sit on the root of the prefab. Otherwise the instance is
        // destroyed, so that no object without an entry stays in the scene.
        if (made.Get<WinBase>() is not { } panel)
        {
            Log.Error($"{path} has no panel on its first node");
            made.Destroy();
            return null;
        }
        // AddPanelToWinDic keeps an existing entry and only logs, so a leftover one would shut the
        // new panel out.
        WinDic.Remove(name);
        AddPanelToWinDic(name, panel);
        return panel;
    }

    // Closing

    public static void ClosePanel(string PanelName)
    {
        if (Known(PanelName) is not { } panel)
            return;
        if (panel.IsOpened)
        {
            panel.Close();
            return;
        }
        // Reached by a panel that was only built or whose Close has already run. It disappears
        // without an animation, so the queue is told from here.
        panel.Object.Shown = false;
        MultiPanelCtrl.Instance.ReportHidden(panel);
    }

    public static bool CheckPanelOpeningByName(string name) => Known(name) is { IsOpened: true };

    public static void DestroyObj(SceneObject? thing) => thing.Live()?.Destroy();

    /// <summary>Calls an operation of an open panel.</summary>
    public static void UpdateOpendWindowInfo<T>(string PanelName, string funcName) where T : WinBase
    {
        // The method must be public, without parameters and visible on T, not just on the panel's
        // actual class. An unknown name does nothing, and an exception inside arrives wrapped in a
        // TargetInvocationException.
        if (Known(PanelName) is T { IsOpened: true } panel)
            typeof(T).GetMethod(funcName, Type.EmptyTypes)?.Invoke(panel, null);
    }

    // A value handed over once

    public static void SetPanelParam(object? value) => _panelParam = value;

    /// <summary>
    /// Reading empties the slot, so a second read gives null until the next SetPanelParam. Keep the
    /// value in a local.
    /// </summary>
    public static object? PanelParam
    {
        get
        {
            var value = _panelParam;
            _panelParam = null;
            return value;
        }
    }

    // Layers

    /// <summary>A layer of the scene's canvas.</summary>
    public static SceneObject? getCanvasPartByIndex(EUIRootType rootType)
    {
        if (UIRoot == null)
        {
            UIRoot = World.Tagged("UICanvas");
            UIRootDic.Clear();
        }
        // Without a canvas this gives null, and for a number outside the enum the canvas itself.
        if (UIRoot == null || !Enum.IsDefined(rootType))
            return UIRoot;
        // EURT_Top becomes "Top", the child to look for. The result is kept even when null, until
        // the canvas is looked up anew.
        if (!UIRootDic.TryGetValue((int)rootType, out var layer))
            UIRootDic[(int)rootType] = layer = UIRoot!.Child($"{rootType}"["EURT_".Length..]);
        return layer;
    }
}

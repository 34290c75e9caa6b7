/*
 * Finds, builds, opens and closes panels, and finds the layers of the canvas. Lookups go through
 * Known, which passes over destroyed panels; a missing one is loaded by Build, which enters it in
 * WinDic. OpenPanel and GetPanelByName both build on demand, the latter hidden, while
 * GetExistencePanelByName only looks.
 */
namespace Tobrellan.Game;

/// <summary>All panels by name. Each is built once and kept when it closes.</summary>
public partial class UIManager : Component
{
    /// <summary>
    /// The part of a name after EURT_ is the name of the canvas child, so renaming a value changes
    /// what is looked for.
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
    /// May still hold destroyed panels; Known filters them out, a direct read does not.
    /// </summary>
    public static Dictionary<string, WinBase> WinDic = [];
    static readonly Dictionary<EUIRootType, SceneObject?> UIRootDic = [];
    static SceneObject? UIRoot;

    public static WinBase? OpenPanel(string PanelName, UIParam? param = null, SceneObject? _Parent = null, bool IsMask = false, bool NeedCtrl = true)
    {
        if (GetPanel(PanelName, _Parent) is not { } panel)
            return null;
        // Set before Open so that the panel finds it there; null replaces an earlier param too.
        panel.mParam = param;
        panel.Open();
        return panel;
    }

    /// <summary>
    /// The parent counts only when the panel is built now.
    /// </summary>
    public static WinBase? GetPanel(string panelName, SceneObject? parent) => Known(panelName) ?? CreatePanel(panelName, parent);

    public static WinBase? CreatePanel(string panelName, SceneObject? parent)
    {
        if (Build(panelName, parent) is { } panel)
            panel.PanelName = panelName;
        return Known(panelName);
    }

    /// <summary>The panel, built hidden if there is none yet.</summary>
    public static WinBase? GetPanelByName(string panelName)
    {
        if (Known(panelName) is { } known)
            return known;
        if (Build(panelName, null) is { } built)
            built.Object.Shown = false;
        return Known(panelName);
    }

    public static T? GetPanelByName<T>(string panelName) where T : WinBase => GetPanelByName(panelName) as T;

    public static T? GetExistencePanelByName<T>(string PanelName) where T : WinBase => Known(PanelName) as T;

    public static void ClosePanel(string PanelName)
    {
        if (Known(PanelName) is not { } panel)
            return;
        if (panel.IsOpened)
            panel.Close();
        else
            panel.Object.Shown = false;
    }

    /// <summary>
    /// Forgets the entry and leaves the object alone; the next request builds a new panel.
    /// </summary>
    public static void RemovePanelFromWinDic(string PanelName) => WinDic.Remove(PanelName);

    /// <summary>A layer of the scene's canvas.</summary>
    public static SceneObject? getCanvasPartByIndex(EUIRootType rootType)
    {
        if (UIRoot == null)
        {
            // Layers belong to their root, so a newly sought root empties the cache.
            UIRoot = World.Tagged("UICanvas");
            UIRootDic.Clear();
        }
        if (!Enum.IsDefined(rootType))
            return UIRoot;
        // EURT_Top becomes "Top". A layer that was not found is remembered as null.
        if (!UIRootDic.TryGetValue(rootType, out var layer))
            UIRootDic[rootType] = layer = UIRoot?.Child($"{rootType}"["EURT_".Length..]);
        return layer;
    }

    static WinBase? Known(string name) => WinDic.GetValueOrDefault(name).Live();

    static WinBase? Build(string name, SceneObject? parent)
    {
        var path = $"{Windows}{name}.prefab";
        if (!AssetsManager.CheckAssetExist(path) || AssetsManager.LoadInstance(path, parent) is not { } made)
        {
            Log.Warn("Panel path not find ! :" + path);
            return null;
        }
        made.Name = name;
        made.LocalScale = Vector3.One;
        made.LocalPosition = Vector3.Zero;
        if (made.Get<WinBase>() is { } panel)
            WinDic[name] = panel;
        return made.Get<WinBase>();
    }
}

/*
 * Decides whether a feature is open, locked or hidden, and keeps the buttons that show it, by menu
 * and id. IsUnlock works from the configuration table and the progress passed in. The list of
 * features found open before lives in the player's save data, not here, so without save data its
 * methods change nothing.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Which feature buttons of the menus are open yet.</summary>
public static class UnOpenFuncManager
{
    const int NeverOpen = -99;
    const int Hidden = -1;

    static readonly Dictionary<EPanelType, Dictionary<int, SceneObject>> funcs = [];

    public static Action<SceneObject>? unOpenCallBack;

    // The buttons of a menu

    public static void AddFunc(EPanelType type, SceneObject button, int id)
    {
        if (!funcs.TryGetValue(type, out var buttons))
            funcs[type] = buttons = [];
        if (buttons.ContainsKey(id))
            Log.Error("AddFunc(Transform trans) Dic funcs have the same key");
        buttons.Add(id, button);
    }

    /// <summary>
    /// Hands out the live dictionary and throws for a menu that never had a button. After ClearFunc
    /// the menu is still known, only empty.
    /// </summary>
    public static Dictionary<int, SceneObject> GetFunc(EPanelType type) => funcs[type];

    public static void ClearFunc(EPanelType type) => funcs.GetValueOrDefault(type)?.Clear();

    public static SceneObject GetUnOpenObJ(EPanelType type, int id) => funcs[type][id];

    // Locks

    public static EUnOpenState IsUnlock(int id, int nowMapID, int nowLevels)
    {
        if (CDManager.Data<UnOpenFuncInfoTable>()?.Get(id) is not { } row)
        {
            DataAnalysis.RecordLogMessage($"IsUnlock() id {id} btn status is null!!!  please check the UnOpenFuncInfoTable");
            return EUnOpenState.Hide;
        }
        // The two special values must be tested first: both are negative, so any level would pass
        // the comparison below. For a row with mapID 2 and levels 5, map 2 at level 4 gives
        // LevelLock, map 2 at level 5 and map 3 at level 0 give Normal.
        return row.levels switch
        {
            NeverOpen => EUnOpenState.FuncLock,
            Hidden => EUnOpenState.Hide,
            _ when row.mapID < nowMapID || row.mapID == nowMapID && nowLevels >= row.levels => EUnOpenState.Normal,
            _ => EUnOpenState.LevelLock,
        };
    }

    // What was found open before

    public static void AddFuncOpen(int id)
    {
        if (Opened is { } known && GetFunc(id) is null)
            known.Add(new OpenFuncData { id = id });
    }

    public static OpenFuncData? GetFunc(int id) => Opened?.Find(known => known.id == id);

    /// <summary>
    /// Changes only a feature that AddFuncOpen has recorded; other ids are ignored.
    /// </summary>
    public static void SetFuncFirst(int id, int isFirst)
    {
        if (GetFunc(id) is { } known)
            known.unOpenState = isFirst;
    }

    /// <summary>1 for a feature that was never open.</summary>
    public static int isFuncFirst(int id) => GetFunc(id)?.unOpenState ?? 1;

    static List<OpenFuncData>? Opened => PlayerRuntimeData.SaveDataRef?.FuncOpenInfo?.funcOpenNodes;
}

/*
 * Loads the Vez prefab that suits the season and passes animation, skin, flip and sorting calls on
 * to the figure in it. Init fills at most one of two fields, spineAnimCtrlBase in festive dress or
 * animCtrl otherwise, and Figure picks the live one. The skin event leads to RereshVezSkin, which
 * destroys the instance and runs Init again, so the public settings must hold their values before
 * Init and are read afresh each time.
 */
namespace Tobrellan.Game;

/// <summary>Vez, dressed for the season. A skin that the player gets is put on at once.</summary>
public partial class VezAnimCtrl : Component
{
    public const string RigFile = "rigs/vez";   // and on: the host of events is another one

    const string Folder = "Assets/Common/Prefab/NPC/";

    public bool isAotuInit = true;
    public VezAnimType type;
    public string autoPlayAnimName = "";
    public bool isLoop;
    public string sortingLayerName = "Default";
    public int sortingOrder;
    public SpineAnimCtrlBase? spineAnimCtrlBase;   // in festival dress
    public SpineAnimCtrlBase? animCtrl;   // else
    public SceneObject? AnimGo;
    public bool isGraphic;

    SpineAnimCtrlBase? Figure => spineAnimCtrlBase.Live() ?? animCtrl.Live();

    public bool isActivityType => CheckVezAnimType();
    public bool CheckVezAnimType() => IsWinter;
    /// <summary>
    /// Looks at the festival id alone, so it can be true while isActivityType is false because the
    /// normal time is over.
    /// </summary>
    public bool CheckIsChrsitams() => IsWinterFestival;

    /// <summary>She wears her woollen cap, on the map and in every panel.</summary>
    public static bool IsWinter => IsWinterFestival && FestivalActivityData.Instance.CheckActiveIsNormalTime();

    static bool IsWinterFestival => FestivalActivityData.Instance.GetFestivalID() is 0 or 11;
    public bool CheckIsXieDongXiVez(string inputName) => inputName is "xiedongxi" or "daiji_2" or "daiji_3";

    public override void OnCreate()
    {
        // With isAotuInit off, the owner has to call Init, after setting type, autoPlayAnimName
        // and the sorting fields.
        if (isAotuInit)
            Init();
    }

    /// <summary>
    /// The event belongs to PropManager and outlives this component; a handler left on it would
    /// still be called after destruction.
    /// </summary>
    public override void OnDestroy() => PropManager.IsUsingProp_VezSkin -= RereshVezSkin;

    public void Init()
    {
        var isFestive = isActivityType;
        isGraphic = isFestive && type == VezAnimType.Graphic;
        // Out of season the type is ignored and Vez_DB is loaded. In season Graphic gives
        // Vez_Graphic and the other type Vez_Normal.
        AnimGo = AssetsManager.LoadInstance(Folder + (!isFestive ? "Vez_DB" : isGraphic ? "Vez_Graphic" : "Vez_Normal") + ".prefab", Object);
        // Removing before adding keeps a single subscription however often Init runs. Both come
        // before the null check, so a failed load is tried again at the next skin change.
        PropManager.IsUsingProp_VezSkin -= RereshVezSkin;
        PropManager.IsUsingProp_VezSkin += RereshVezSkin;
        if (AnimGo is null)
            return;
        AnimGo.LocalPosition = default;
        spineAnimCtrlBase = isFestive ? AnimGo.Get<SpineAnimCtrlBase>() : null;
        animCtrl = isFestive ? null : ChooseFigure(AnimGo);
        Figure?.Init();
        // In a panel she lies in the order of its canvas, unless she is told another one.
        if ((sortingLayerName, sortingOrder) != ("Default", 0))
            Figure?.SetSortingOrder(sortingLayerName, sortingOrder);
        if (autoPlayAnimName != "")
            PlayVezAnim(autoPlayAnimName, isLoop);
    }

    /// <summary>One stands, the other one writes and thinks.</summary>
    SpineAnimCtrlBase? ChooseFigure(SceneObject figures)
    {
        // Child 1 serves the three names of CheckIsXieDongXiVez, child 0 the rest. The choice is
        // made here only, so a later PlayVezAnim does not switch figures.
        var chosen = CheckIsXieDongXiVez(autoPlayAnimName) ? 1 : 0;
        for (var i = 0; i < figures.Count; i++)
            figures[i].Shown = i == chosen;
        return chosen < figures.Count ? figures[chosen].GetBelow<SpineAnimCtrlBase>(hidden: true) : null;
    }

    public void PlayVezAnim(string animName, bool loop) => Figure?.PlaySpineAnim(animName, loop);
    public void PlayVezAnimUsedDefaultLoop(string animName) => PlayVezAnim(animName, isLoop);
    public void PlayVezAnimByAnimationCtrl(string animName) => PlayVezAnim(animName, isLoop);

    /// <summary>
    /// Only the festive figure gets its skin set; animCtrl is left as it is.
    /// </summary>
    public void InitialVezSkin() => spineAnimCtrlBase.Live()?.InitialSkin(FiexdSkinName());
    public string FiexdSkinName() => "default";

    public void RereshVezSkin()
    {
        // Init overwrites AnimGo, so the old instance has to go first or it would stay in the
        // scene beside the new one.
        AnimGo.Live()?.Destroy();
        Init();
    }

    public void SetFlipX(bool isFlip)
    {
        // Out of season the whole scale is overwritten with 1 or -1. In season only the Graphic
        // prefab flips; Vez_Normal ignores the call.
        if (animCtrl.Live() is { } usual)
            usual.Object.LocalScale = new Vector3(isFlip ? -1 : 1, 1, 1);
        else if (isGraphic)
            spineAnimCtrlBase.Live()?.SetInitalFlipX(isFlip);
    }

    /// <summary>
    /// Out of season two names are swapped, so "daiji_3" plays as "daiji_2". PlayVezAnim does not
    /// call this; callers have to map the name first.
    /// </summary>
    public string FixedAnimName(string inputName) => (isActivityType, inputName) switch
    {
        (false, "kuanglirenwu") => "kuanglirenwu1",
        (false, "daiji_3") => "daiji_2",
        _ => inputName,
    };
}

using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The lessons: which may still come, which one is being given, and what it points at. There is one for the whole run.</summary>
public partial class BeginnerGuideManager : Component
{
    const string PanelName = CommonDefine.Common.BeginnerGuidePanel;

    static BeginnerGuideManager? instance;

    public static BeginnerGuideManager Instance => instance.Live() ?? MakeInstance();

    /// <summary>The window switches it on. The players of tests, pictures and bots need no lessons unless they ask for them.</summary>
    public static bool GivesLessons { get; set; }

    public static bool IsTutorialOpening { get; private set; }
    public static bool IsForceLock { get; set; }

    // A click in a kitchen that stands still, kept until it goes on
    public static bool IsClickTrue;
    public static DmTouch.DmTouchData TouchData;

    /// <summary>Machines do not begin by themselves.</summary>
    public static bool IsSpecial;

    public int CurrentID { get; private set; }
    public int CurrentForceID { get; private set; } = -1;
    public int NextID { get; private set; }
    public int CurrentTextParam { get; set; }

    public List<SceneObject?> AllCurHighLightGos = [];
    public SceneObject? NextHighLightGo;
    public SceneObject? OtherHighLightGo;

    public Action? OptTutorialCompletedCb;
    public Action? ActTutorialCompletedCb;
    public Action? TutorialEndCb;

    public SceneObject? CurHighLightGo
    {
        get => AllCurHighLightGos is [var first, ..] ? first : null;
        set
        {
            if (AllCurHighLightGos.Count == 0)
                AllCurHighLightGos.Add(value);
            else
                AllCurHighLightGos[0] = value;
        }
    }

    public bool CanTeach => GivesLessons && Inited;

    /// <summary>The row of the step that is being shown, or is about to be.</summary>
    public TutorialInfo? Step => Steps.GetTutorialInfo(CurrentID);

    static BeginnerGuidePanel? Panel => UIManager.GetExistencePanelByName<BeginnerGuidePanel>(PanelName);
    static GameLogicManager? Level => GameLogicManager.InScene;

    static BeginnerGuideManager MakeInstance()
    {
        var carrier = new SceneObject(nameof(BeginnerGuideManager));
        carrier.KeepAcrossScenes();
        return instance = carrier.Add<BeginnerGuideManager>();
    }

    public static void SetTutorialOpening(bool state) => IsTutorialOpening = state;
    public void AddToTutorialEndCb(Action? cb) => TutorialEndCb += cb;
    public void SetNextHighLightGo(SceneObject? go) => NextHighLightGo = go;
    public void SetOtherHighLightGo(SceneObject? go) => OtherHighLightGo = go;

    // Questions
    public int GetBeginYachtTutorial() => CanTeach && AllOptTutorialIdDict.GetValueOrDefault(TriggerType.FirstBeginYacht) is [var first, ..] ? first : -1;
    public bool IsJumpSceneTutorial() => CommonDefine.Common.JumpSceneTutorialIDs.Contains(CurrentID);
    public bool IsOptTutorialOpen(TriggerType type) => TutorialInfoTable.IsOptionalTutorial(CurrentID) && IsOpen(type);
    public bool IsOptTutorialOpen(int tutorialId) => IsTutorialOpening && CurrentID == tutorialId;
    public bool IsActTutorialOpen(TriggerType type) => IsActivity(CurrentID) && IsOpen(type);

    bool IsOpen(TriggerType type) => IsTutorialOpening && Step?.trigger == (int)type;

    static bool IsForced(int step) => step / TutorialInfoTable.TutorialTypeMask == (int)TutorialType.Force;
    static bool IsActivity(int step) => step / TutorialInfoTable.TutorialTypeMask == (int)TutorialType.Activate;

    // They may start the next lesson, which brings its own.
    static void RunOnce(ref Action? calls)
    {
        var due = calls;
        calls = null;
        foreach (var call in due?.GetInvocationList() ?? [])
            Guard.Run((Action)call);
    }
}

/*
 * Keeps the tutorial's flags and ids, which are partly static so that they can be read without the
 * instance. The methods for triggers and ends take their arguments and do nothing. The questions
 * have fixed answers, except IsJumpSceneTutorial, which looks CurrentID up in a list.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BeginnerGuideManager : Singleton<BeginnerGuideManager>
{
    public void Init(bool forceInit) { }
    public bool Inited { get; private set; }
    /// <summary>
    /// Changed through SetTutorialOpening; while it is true, taps on achievement badges are
    /// ignored.
    /// </summary>
    public static bool IsTutorialOpening { get; private set; }

    // Said by the tutorial, asked everywhere
    public static bool IsForceLock { get; set; }
    public static bool IsClickTrue;
    public static DmTouch.DmTouchData TouchData;
    public static bool IsSpecial;
    public int CurrentID { get; private set; }
    public int CurrentForceID { get; private set; } = -1;
    public int NextID { get; private set; }
    public int CurrentTextParam { get; set; }
    public SceneObject? CurHighLightGo;

    // Triggers and ends
    public static void SetTutorialOpening(bool state) => IsTutorialOpening = state;
    public void CheckTutorial(ConfigureTable.TriggerType tType, object? param = null, SceneObject? target = null, Action? optCompletedCb = null, Action? actCompletedCb = null) { }
    public void AddToTutorialEndCb(Action? cb) { }
    public void FinshedOptTutorial(int id, bool saveToData, bool force) { }
    public void ClearSpecifiedTutorial(List<int> ids) { }
    public void CheckForceBind() { }
    public void CheckBeginYachtTutorial() { }
    public void ChangerCustomer0Satis() { }

    // Questions
    public int GetBeginYachtTutorial() => -1;
    public bool IsJumpSceneTutorial() => CommonDefine.Common.JumpSceneTutorialIDs.Contains(CurrentID);
    /// <summary>
    /// With false, a claimed achievement's row slides out at once and doesn't wait for a tutorial's
    /// end.
    /// </summary>
    public bool IsOptTutorialOpen(ConfigureTable.TriggerType type) => false;
}

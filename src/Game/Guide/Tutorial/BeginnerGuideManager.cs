namespace Tobrellan.Game;

[Pending]
public partial class BeginnerGuideManager : Singleton<BeginnerGuideManager>
{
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
    public SceneObject? NextHighLightGo;
    public SceneObject? OtherHighLightGo;
    public Action? TutorialEndCb;

    // Triggers and ends
    public static void SetTutorialOpening(bool state) => IsTutorialOpening = state;
    public void CheckTutorial(ConfigureTable.TriggerType tType, object? param = null, SceneObject? target = null, Action? optCompletedCb = null, Action? actCompletedCb = null) { }

    /// <summary>Calls when the open tutorial ends; without one there is nothing to wait for.</summary>
    public void AddToTutorialEndCb(Action? cb)
    {
        if (IsTutorialOpening)
            TutorialEndCb += cb;
        else
            cb?.Invoke();
    }

    public bool LoadNextGuide() => false;
    public void ClearSpecifiedTutorial(List<int> ids) { }
    public void CheckForceBind() { }
    public void CheckBeginYachtTutorial() { }
    public void GetDDNAYachtTutorialInfo(int triggerParameter) { }
    public void ChangerCustomer0Satis() { }

    public void SetNextHighLightGo(SceneObject? go) => NextHighLightGo = go;
    public void SetOtherHighLightGo(SceneObject? go) => OtherHighLightGo = go;

    // Questions
    public int GetBeginYachtTutorial() => -1;
    public bool IsJumpSceneTutorial() => CommonDefine.Common.JumpSceneTutorialIDs.Contains(CurrentID);
    public bool IsOptTutorialOpen(ConfigureTable.TriggerType type) => false;
    public bool IsOptTutorialOpen(int tutorialId) => IsTutorialOpening && CurrentID == tutorialId;
    public bool IsActTutorialOpen(ConfigureTable.TriggerType type) => false;
}

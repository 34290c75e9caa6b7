using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// What levels ask and tell.
public partial class BeginnerGuideManager
{
    public static bool IsForceLock;   // taps wait for the tutorial
    public static bool IsClickTrue;   // the tap that the tutorial asked for has come
    public static DmTouch.DmTouchData TouchData;   // and this is it
    public bool IsSpecial;
    public SceneObject? CurHighLightGo;
    public int CurrentID { get; private set; }

    public static void SetTutorialOpening(bool isOpening) => IsTutorialOpening = isOpening;
    public void CheckTutorial(TriggerType tType, object? param, SceneObject? target, Action? optCompletedCb = null, Action? actCompletedCb = null) { }
    public void AddToTutorialEndCb(Action? cb) { }
    public void FinshedOptTutorial(int id, bool saveToData, bool force) { }
    public bool IsOptTutorialOpen(TriggerType tType) => false;
}

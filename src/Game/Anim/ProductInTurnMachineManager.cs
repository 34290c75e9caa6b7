/*
 * Holds the settings and run state of a machine that serves several cups: sprites, animation
 * names, start times and the switches between them. Pausing and working are separate flags:
 * SetPauseState writes the one, CheckIsWorking reads the other. One optional callback is kept for
 * automatic work.
 */
namespace Tobrellan.Game;

/// <summary>Fills several cups in turn.</summary>
[Pending]
public partial class ProductInTurnMachineManager : Component
{
    public SceneSprite[] srList = [];
    public SceneSprite? baseSR;
    public int deviceGameID = -1;
    public SceneObject? sPAniTran;
    public Vector3 fixVector3;
    public int ingredientID = -1;
    public bool moveSPani = true;
    public bool ctrSRAlpha = true;
    public bool isNotLoop;
    public string startAniName = "daoshuiguocheng";
    public string loopAniName = "daoshuixunhuan";
    public string idleName = "idle";
    public bool NeedStartAnim = true;
    public bool NeedIdleAnim;
    /// <summary>
    /// The values follow 1 / (index + 1), rounded: 1, 0.5, 0.33.
    /// </summary>
    public float[] startAniTime = [1, 0.5f, 0.33f];
    public ProductSpineAnimHandle[] mulitlyAni = [];
    public bool isPause;
    public BaseProductManager.ProductMakeDelegate? autoWorkCallback;
    public bool isWorking;
    public void PlayPourWaterInTurnAni(List<SceneObject?> cups) { }
    public void PlayPourWaterInTurnAni(int index) { }
    public void PlayPlayWaterConnectionInTurnAni(List<SceneObject?> cups) { }
    public void PlayPlaySingleWaterConnectionInAni(int index) { }
    /// <summary>
    /// Only records the flag; isWorking keeps its value, so CheckIsWorking can be true during a
    /// pause.
    /// </summary>
    public void SetPauseState(bool state) => isPause = state;
    public void ChangeSRStateByIndex(int index, bool show) { }
    public bool CheckIsWorking() => isWorking;
    /// <summary>
    /// Replaces the earlier callback, and null removes it.
    /// </summary>
    public void SetAutoWorkCallBack(BaseProductManager.ProductMakeDelegate? callback) => autoWorkCallback = callback;
    public void ResetAll() { }
    public void CleanAll() { }
}

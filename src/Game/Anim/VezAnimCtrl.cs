/*
 * Keeps the settings for showing Vez and answers whether the season is on. The questions build on
 * each other: isActivityType asks CheckVezAnimType, which asks CheckIsChrsitams.
 */
namespace Tobrellan.Game;

[Pending]
public partial class VezAnimCtrl : Component
{
    public bool isAotuInit = true;
    public VezAnimType type;
    public string autoPlayAnimName = "";
    public bool isLoop;
    public string sortingLayerName = "Default";
    public int sortingOrder;
    public SpineAnimCtrlBase? spineAnimCtrlBase;
    public SpineAnimCtrlBase? animCtrl;
    public SceneObject? AnimGo;
    public bool isGraphic;
    public bool isActivityType => CheckVezAnimType();

    /// <summary>
    /// Both must hold: festival id 0 or 11, and the normal time. The id is tested first, so with
    /// another id the time is not asked for.
    /// </summary>
    public bool CheckVezAnimType() => CheckIsChrsitams() && FestivalActivityData.Instance.CheckActiveIsNormalTime();
    public bool CheckIsChrsitams() => FestivalActivityData.Instance.GetFestivalID() is 0 or 11;
    public bool CheckIsXieDongXiVez(string inputName) => inputName is "xiedongxi" or "daiji_2" or "daiji_3";
    public void Init() { }
    public void PlayVezAnim(string animName, bool loop) { }
    /// <summary>
    /// Takes the loop setting from isLoop at the time of the call, as does the next method.
    /// </summary>
    public void PlayVezAnimUsedDefaultLoop(string animName) => PlayVezAnim(animName, isLoop);
    public void PlayVezAnimByAnimationCtrl(string animName) => PlayVezAnim(animName, isLoop);
    public void InitialVezSkin() { }
    public string FiexdSkinName() => "default";
    public void RereshVezSkin() { }
    public void SetFlipX(bool isFlip) { }
    public string FixedAnimName(string inputName) => inputName;
}

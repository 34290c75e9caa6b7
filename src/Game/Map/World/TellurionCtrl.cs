/*
 * Leads from a city's map to the world map: a click clears the map notice and starts the scene
 * jump. The hop starts on the first frame if WorldTour.NextIsDue.
 */
namespace Tobrellan.Game;

/// <summary>The globe that stands on every city's map.</summary>
public class TellurionCtrl : Component
{
    public Button? tellurionBtn;

    public override void OnFirstFrame()
    {
        tellurionBtn?.Click.Add(OnTellurionBtnClick);
        if (WorldTour.NextIsDue)
            PlayTellurionAnimCtrl();
    }

    public void OnTellurionBtnClick()
    {
        // A click with a second finger down is dropped, except while a lesson is open, when it
        // counts with any number of touches.
        if (Touches.All.Count > 1 && !BeginnerGuideManager.IsTutorialOpening)
            return;
        VoiceManager.PlayTouch(true);
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_Map, 0, 0);
        Global.JumpSceneAsync(CommonDefine.Common.GameWorldMapName, true);
    }

    /// <summary>It hops until it is clicked.</summary>
    public void PlayTellurionAnimCtrl()
    {
        if (Tweens.IsOn(this))
            return;
        Tweens.Line(this)
            .Then(Object.ScaleTo(new Vector3(1.12f, 0.88f, 1), 0.15))
            .Then(Object.ScaleTo(new Vector3(1.1f, 1.3f, 1), 0.2).Ease(Ease.OutQuad))
            .Then(Object.ScaleTo(1, 0.5).Ease(Ease.OutBounce))
            .Wait(0.7)
            .Loops(0);
    }
}

/*
 * Keeps a carriage's movement and its two figures in step. A tap sets the clip's speed to 0 and
 * both figures to "idle2"; after StillTime, Run sets them back to "idle" and speed 1. The clip
 * itself decides through SetCanResposeClick when taps count.
 */
namespace Tobrellan.Game.MunichMap;

/// <summary>A horse carriage on the round "Gharry". A tap stops it for a moment.</summary>
public class MunichGharryAnimCtrl : MapDecoration
{
    public MapSpineAnimFixedPlay? Forward;
    public MapSpineAnimFixedPlay? Back;
    public float StillTime = 2;
    public bool canResposeClick;

    public void OnGharryClick()
    {
        // Asking for a speed of 1 also refuses taps while it stands, so a second one can't queue
        // another Run.
        if (!canResposeClick || Get<ClipPlayer>() is not { Speed: 1 } round)
            return;
        round.Speed = 0;
        AnimationCtrlSpine(1);
        After(StillTime, () => Run());
    }

    public void Run()
    {
        AnimationCtrlSpine(0);
        Get<ClipPlayer>()?.Speed = 1;
    }

    // Called by its clip

    public void SetCanResposeClick(int value) => canResposeClick = value == 1;

    public void AnimationCtrlSpine(int playIndex)
    {
        var clip = playIndex == 1 ? "idle2" : "idle";
        Forward?.PlaySpineAnimByAnimName(clip);
        Back?.PlaySpineAnimByAnimName(clip);
    }

    /// <summary>
    /// Sets Angles, not LocalAngles, so that the buttons lie straight however the carriage is
    /// turned.
    /// </summary>
    public void GharryChangeRotation()
    {
        var buttons = new List<Button>();
        Object.AllBelow(buttons);
        foreach (var button in buttons)
            button.Object.Angles = Vector3.Zero;
    }
}

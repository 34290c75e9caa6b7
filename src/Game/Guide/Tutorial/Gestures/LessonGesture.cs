using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Sits on a step's target and watches the pointer for what the step asks.</summary>
public abstract class LessonGesture : Component
{
    bool isPressed;

    protected static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    /// <summary>All that lies in the light counts as the target.</summary>
    protected static bool IsOnTarget => World.First<BeginnerGuidePanel>()?.IsLit(Pointer.Position) == true;

    public override void OnFrame()
    {
        if (!Guide.AwaitsPlayer)
            return;
        if (Pointer.WentDown)
            OnDown();
        isPressed |= Pointer.WentDown;   // a press from before the step is no answer to it
        if (isPressed && Pointer.Held)
            OnHeld();
        if (isPressed && Pointer.WentUp)
            OnUp();
    }

    protected virtual void OnDown() { }
    protected virtual void OnHeld() { }
    protected virtual void OnUp() { }

    /// <summary>Keeps the click for the kitchen, which acts on it when it goes on.</summary>
    protected void Keep(ETouchCType kind)
    {
        var responder = Object.GetAbove<TouchResponser>() ?? Picking.Top(Camera.Main.ToWorld(Pointer.Position))?.Get<TouchResponser>();
        if (responder is not null)
            (BeginnerGuideManager.IsClickTrue, BeginnerGuideManager.TouchData) = (true, responder.Tap(kind));
    }

    protected void Done() => Guide.ClickBtnHandle(Object);
}

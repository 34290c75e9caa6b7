/*
 * Shows a button after Open and calls its listeners on the first tap. Close hides it but keeps the
 * listeners.
 */
namespace Tobrellan.Game;

/// <summary>A button that appears after a full combo. One tap, then it forgets who listened.</summary>
public partial class MaxComboBut : Component
{
    public delegate void OnClickEvent();

    public static MaxComboBut? maxComboBut;

    OnClickEvent? listeners;

    public bool IsRuning => Object.Shown;

    public override void OnCreate()
    {
        maxComboBut = this;
        Get<Button>()?.Click.Add(OnClick);
        Object.Shown = false;
    }

    public void AddEvent(OnClickEvent ClickEvent) => listeners += ClickEvent;
    public void Open() => Object.Shown = true;
    public void Close() => Object.Shown = false;

    public void Open(OnClickEvent ClickEvent)
    {
        AddEvent(ClickEvent);
        Open();
    }

    public virtual void OnClick()
    {
        // The list is taken and emptied first; a listener added during the call then waits for the
        // next tap instead of being wiped.
        var heard = listeners;
        listeners = null;
        heard?.Invoke();
    }
}

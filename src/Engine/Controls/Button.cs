namespace Tobrellan.Engine;

public class Button : Control, IClick
{
    public Signal Click { get; } = new();

    /// <summary>Clicks from code, as a finger would.</summary>
    public void Press()
    {
        if (IsActive && Usable)
            Click.Raise();
    }

    public virtual void OnClick(PointerData pointer) => Press();
}

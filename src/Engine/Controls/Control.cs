namespace Tobrellan.Engine;

/// <summary>What the player works with: buttons, switches, sliders, fields. A press selects it.</summary>
public abstract class Control : Component
{
    bool usable = true;

    /// <summary>Off: it looks unavailable and does nothing, but still takes the tap.</summary>
    public bool Usable
    {
        get => usable;
        set
        {
            if (usable == value)
                return;
            usable = value;
            OnUsableChanged();
        }
    }

    protected virtual void OnUsableChanged() { }
}

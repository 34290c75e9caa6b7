/*
 * Holds one on/off state that taps and code both change through IsOn, whose setter updates the
 * mark, the group and the listeners in that order. In its group the toggle stands in Toggles while
 * shown, else in Hidden; OnShow, OnHide and the Choice setter move it.
 */
namespace Tobrellan.Engine;

/// <summary>A switch: a tap turns it on or off.</summary>
public class Toggle : Control, IClick
{
    [Copied] bool isOn;
    ChoiceGroup? choice;

    /// <summary>Drawn only while the switch is on.</summary>
    public Graphic? Mark;

    /// <summary>Raised when it really changes, by a tap or from code.</summary>
    public Signal<bool> Changed { get; } = new();

    [Derived]
    public bool IsOn
    {
        get => isOn;
        set
        {
            // Switching off is refused while the toggle is active and its group's Needs answers
            // true; without a group nothing holds it back.
            if (isOn == value || (!value && IsActive && choice.Live()?.Needs(this) == true))
                return;
            isOn = value;
            ShowMark();
            if (value)
                choice.Live()?.SwitchOthersOff(this);
            if (InScene)
                Changed.Raise(isOn);
        }
    }

    /// <summary>Those in one group switch each other off.</summary>
    public ChoiceGroup? Choice
    {
        get => choice;
        set
        {
            // It may stand in either list, so it leaves both before the group changes.
            choice.Live()?.Toggles.Remove(this);
            choice.Live()?.Hidden.Remove(this);
            choice = value;
            choice.Live()?.Hidden.Add(this);
            if (IsActive)
                Join();
        }
    }

    public override void OnShow()
    {
        base.OnShow();
        ShowMark();
        Join();
    }

    public override void OnHide()
    {
        base.OnHide();
        if (choice.Live()?.Toggles.Remove(this) == true)
            choice!.Hidden.Add(this);
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        choice.Live()?.Hidden.Remove(this);
    }

    public virtual void OnClick(PointerData pointer)
    {
        if (Usable)
            IsOn = !IsOn;
    }

    void Join()
    {
        // OnShow and the Choice setter both come here, and a second call must not enter it twice.
        if (choice.Live() is not { } group || group.Toggles.Contains(this))
            return;
        group.Hidden.Remove(this);
        group.Toggles.Add(this);
        if (isOn)
            group.SwitchOthersOff(this);
    }

    void ShowMark()
    {
        if (Mark != null)
            Mark!.Enabled = isOn;
    }
}

namespace Tobrellan.Engine;

public enum Look
{
    /// <summary>Looks the same whatever happens. Game code may scale it or swap its picture.</summary>
    None,

    /// <summary>Its picture darkens while pressed and pales while it is not usable.</summary>
    Tint,

    /// <summary>Plays a state of its clips: Normal, Highlighted, Pressed or Disabled.</summary>
    Clip,
}

/// <summary>What the player works with: buttons, switches, sliders, fields. A press selects it.</summary>
public abstract class Control : Component, IPress, IHover
{
    static readonly Color pressed = new(0.78f, 0.78f, 0.78f);
    static readonly Color disabled = new(0.78f, 0.78f, 0.78f, 0.5f);

    bool usable = true;
    Look look;
    bool isPressed, isHovered;

    /// <summary>What the tint is laid over; the picture on the same object when left out.</summary>
    public Graphic? Picture;

    /// <summary>Off: it looks unavailable and does nothing, but still takes the tap.</summary>
    public bool Usable
    {
        get => usable;
        set
        {
            if (usable == value)
                return;
            usable = value;
            ShowState();
        }
    }

    public Look Look
    {
        get => look;
        set
        {
            look = value;
            ShowState();
        }
    }

    public override void OnShow() => ShowState();

    public override void OnHide()
    {
        isPressed = isHovered = false;
        ShowState();
        if (!Object.ShownInTree)
            UiInput.Deselect(Object);
    }

    public virtual void OnPress(PointerData pointer)
    {
        isPressed = true;
        ShowState();
    }

    public virtual void OnRelease(PointerData pointer)
    {
        isPressed = false;
        ShowState();
    }

    public virtual void OnEnter(PointerData pointer)
    {
        isHovered = true;
        ShowState();
    }

    public virtual void OnLeave(PointerData pointer)
    {
        isHovered = false;
        ShowState();
    }

    /// <summary>False while a file or a copy is being put together: that is no change that anybody should hear of.</summary>
    private protected bool InScene => !ReferenceEquals(Object.Scene, Scenes.Nowhere);

    void ShowState()
    {
        if (look == Look.Tint && (Picture.Live() ?? Get<Graphic>()) is { } picture)
            picture.Shade = !usable ? disabled : isPressed ? pressed : Color.White;
        else if (look == Look.Clip && IsActive)
            Get<StateClips>()?.Play(!usable ? "Disabled" : isPressed ? "Pressed" : isHovered ? "Highlighted" : "Normal");
    }
}

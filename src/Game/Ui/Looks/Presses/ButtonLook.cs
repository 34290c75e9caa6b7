namespace Tobrellan.Game;

/// <summary>Pictures of a button while it is pressed and while it cannot be used. What stands on it sinks with it.</summary>
public class ButtonLook : Component, IPress
{
    const float Depth = 10;

    static readonly Color unusable = Color.Parse("#535E7E");

    public Sprite? Pressed;
    public Sprite? Disabled;
    public SceneObject? Sinks;

    Image? image;
    Control? control;
    BtnTxtAddShadowOutline? caption;
    Sprite? normal, worn;
    bool isHeld, isDown, isGrey;

    public void OnPress(PointerData pointer)
    {
        isHeld = true;
        Show();
    }

    public void OnRelease(PointerData pointer)
    {
        isHeld = false;
        Show();
    }

    public override void OnShow()
    {
        image = Get<Image>();
        control = Get<Control>();
        caption = Sinks.Live()?.Get<BtnTxtAddShadowOutline>();
        Show();
    }

    public override void OnHide()
    {
        isHeld = false;
        Show();
    }

    public override void OnFrame() => Show();

    // Code may give the button another picture at any time; that becomes its normal one.
    void Show()
    {
        if (image is null || control is null)
            return;
        if (image.Sprite != worn)
            normal = image.Sprite;
        var isUsable = control.Usable;
        worn = (!isUsable ? Disabled : isHeld ? Pressed : null) ?? normal;
        image.Sprite = worn;
        Sink(isHeld && isUsable);
        GreyCaption(!isUsable);
    }

    void GreyCaption(bool grey)
    {
        if (grey == isGrey || caption.Live() is not { outline: { } line })
            return;
        isGrey = grey;
        if (grey)
            line.Color = unusable;
        else
            caption!.SetNewBtnColor(caption.btncolor);
    }

    void Sink(bool down)
    {
        if (down == isDown || Sinks.Live() is not { } label)
            return;
        isDown = down;
        label.LocalPosition += new Vector3(0, down ? -Depth : Depth, 0);
    }
}

namespace Tobrellan.Game;

/// <summary>A clip that tells once that it is over, by itself or when the player presses its button.</summary>
public partial class SimpleAnimHandle : Component
{
    public Image? Icon;
    public Button? OkBtn;
    public bool autoClose = true;

    Action? endCallback;

    public override void OnCreate()
    {
        OkBtn = Child("AnimPos/OkBtn")?.Get<Button>() ?? OkBtn;
        ShowButton(false);
    }

    void ShowButton(bool on) => OkBtn.Live()?.Object.Shown = on;

    public void SetEndCallback(Action? cb, bool autoCloseAnim)
    {
        (endCallback, autoClose) = (cb, autoCloseAnim);
        if (autoClose || OkBtn.Live() is not { } button)
            return;
        button.Click.Remove(ForceAnimationEnd);
        button.Click.Add(ForceAnimationEnd);
    }

    public void SetIconSprite(Sprite? spr)
    {
        if (Icon.Live() is not { } icon)
        {
            Log.Error("A figure has no picture");
            return;
        }
        icon.Object.Shown = spr is not null;
        if (spr is null)
            return;
        icon.Sprite = spr;
        icon.Box.Size = spr.Size;
    }

    public void OnAnimationEnd()
    {
        if (autoClose)
            ForceAnimationEnd();
        else
            ShowButton(true);
    }

    public void ForceAnimationEnd()
    {
        var call = endCallback;
        endCallback = null;
        call?.Invoke();
    }
}

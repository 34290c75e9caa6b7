namespace Tobrellan.Game;

/// <summary>A small text that pops up and goes when the player touches something else.</summary>
public partial class UIBubbleHandle : Component
{
    public float timeOpenAlpha = 0.15f;   // seconds
    public float timeOpenScale = 0.2f;
    public float timeShutAlpha = 0.1f;
    public float timeShutAlphaWait = 0.05f;
    public float timeShutScale = 0.15f;

    Fader? bubbleCag;
    Label? bubbleTxt;
    SceneObject? bubbleParentTra;
    bool isOpen;

    public void Init()
    {
        bubbleCag = Get<Fader>() ?? Object.Add<Fader>();
        bubbleTxt = UIHelper.GetChild<Label>(Object, "Bubble_Text");
    }

    public void Clear()
    {
        isOpen = false;
        if (bubbleCag.Live() is { } fader)
            fader.Alpha = 0;
        Object.Shown = false;
    }

    /// <summary>Asked for again while it is open, it goes.</summary>
    public void Setup(string txtValue, SceneObject? parentTra)
    {
        if (bubbleCag is null)
            Init();
        Object.Shown = true;
        if (parentTra is not null && parentTra != bubbleParentTra)
        {
            bubbleParentTra = parentTra;
            Object.SetParent(parentTra);
            if (Object.Box is { } box)
                box.Offset = default;
        }
        if (bubbleTxt.Live() is { } text)
            text.Text = txtValue;
        if (isOpen)
        {
            StopAll();
            Bubble_Shut();
        }
        else if (Object.ShownInTree)
        {
            Run(Watch());
        }
    }

    public override void OnHide() => isOpen = false;

    IEnumerator<Wait> Watch()
    {
        var selected = UiInput.Selected;
        Bubble_Open();
        while (ReferenceEquals(UiInput.Selected, selected))
            yield return Wait.Frame;
        Bubble_Shut();
    }

    public void Bubble_Open()
    {
        isOpen = true;
        KillTweens();
        bubbleCag!.Alpha = 0;
        Object.LocalScale = new Vector3(0, 0, 1);
        Layout.Now(Object);
        Object.ScaleTo(Vector3.One, timeOpenScale);
        bubbleCag.FadeTo(1, timeOpenAlpha);
    }

    public void Bubble_Shut()
    {
        isOpen = false;
        KillTweens();
        bubbleCag!.FadeTo(0, timeShutAlpha).Delay(timeShutAlphaWait);
        Object.ScaleTo(new Vector3(0, 0, 1), timeShutScale).OnDone(() => Object.Shown = false);
    }

    void KillTweens()
    {
        Tweens.Kill(bubbleCag);
        Tweens.Kill(Object);
    }
}

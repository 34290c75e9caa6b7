using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Explains the hearts, one step after the other. A tap shows all at once, the next one closes.</summary>
public sealed class ValentineHelpPanel : TopPanel
{
    // From the template: title, three pictures with their words and the arrows between them, the last line
    public List<Fader> steps = [];
    public List<Fader> items = [];   // those of the steps that swell

    public float time1 = 0.15f, time2 = 0.45f, time3 = 0.1f;
    public float size = 1.5f;

    Action? closeAction;
    Tween? sequence;

    public bool IsBusy { get; private set; }

    public ValentineHelpPanel() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        Get<Button>()?.Click.Add(OnCloseBtnClick);
    }

    protected override void Fill()
    {
        if (mParam is { } told)
            closeAction = told.GetParam("callback") as Action;
        PlayAnimation();
    }

    public void PlayAnimation()
    {
        ShowAll(0);
        IsBusy = true;
        var line = Tweens.Line(this);
        foreach (var step in steps)
        {
            var swells = items.Contains(step);
            var seconds = swells ? time2 : time1;
            line.Then(step.FadeTo(1, seconds).Ease(Ease.Linear)).With(step.Object.ScaleTo(swells ? size : 1, seconds).Ease(swells ? Ease.Linear : Ease.OutBack));
            if (swells)
                line.Then(step.Object.ScaleTo(1, time3).Ease(Ease.Linear));
        }
        sequence = line.OnDone(StopAnimation);
    }

    void ShowAll(float shown)
    {
        StopAnimation();
        foreach (var step in steps)
            (step.Alpha, step.Object.LocalScale) = (shown, new Vector3(shown));
    }

    public void CompleteAnimation() => ShowAll(1);

    public void StopAnimation()
    {
        sequence?.Kill();
        sequence = null;
        IsBusy = false;
    }

    public void OnCloseBtnClick()
    {
        if (IsBusy)
            CompleteAnimation();
        else
            Close();
    }

    public override void Close()
    {
        StopAnimation();
        base.Close();
        closeAction?.Invoke();
    }
}

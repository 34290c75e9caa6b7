namespace Tobrellan.Game;

/// <summary>Explains an event in pictures that grow one after another ("pieces/help-steps"). Taps wait until all stand there.</summary>
public class HelpPage : Component
{
    const float GrowSeconds = 0.3f, LightSeconds = 6;

    // From the template
    public List<SceneObject> Steps = [];    // pictures and arrows, in their order
    public List<SceneObject> Lights = [];   // turn slowly behind the pictures

    Line? reveal;

    /// <summary>Locks taps under the name of its object.</summary>
    protected virtual string Lock => Object.Name;

    public void Show(bool isOn)
    {
        Object.Shown = isOn;
        if (isOn)
            Open();
    }

    public virtual void Open()
    {
        Close();
        LetTap(false);
        reveal = Tweens.Line(Object);
        foreach (var step in Steps)
        {
            reveal.Then(step.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack));
            AfterStep(reveal, step);
        }
        reveal.OnDone(() => LetTap(true));
        foreach (var light in Lights)
            light.TurnBy(360, LightSeconds).Ease(Ease.Linear).Loops(0);
    }

    /// <summary>Something may happen before the next picture.</summary>
    protected virtual void AfterStep(Line reveal, SceneObject step) { }

    public virtual void Close()
    {
        reveal?.Kill();
        reveal = null;
        foreach (var light in Lights)
        {
            Tweens.Kill(light);
            light.LocalAngles = Vector3.Zero;
        }
        foreach (var step in Steps)
        {
            Tweens.Kill(step);
            step.LocalScale = Vector3.Zero;
        }
        LetTap(true);
    }

    // A panel may close while its help still grows.
    public override void OnHide() => Close();

    void LetTap(bool may) => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenTutorial, Lock, may, true);
}

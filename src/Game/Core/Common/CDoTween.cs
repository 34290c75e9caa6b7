namespace Tobrellan.Game.CDoTween;

/// <summary>Small recipes for moving things, shared by all screens.</summary>
public static class Common
{
    /// <summary>Calls after a time, unless the tag is killed before.</summary>
    public static Tween delayCall(float delay, Action? action, string tag) => Tweens.Call(delay, () => action?.Invoke(), tag);

    /// <summary>Calls after a time if the object still exists.</summary>
    public static Tween delayCallLinkObj(SceneObject thing, float delay, Action? action) => delayCallLinkObj(thing, delay, 1, false, action);

    /// <summary>Calls once, after all loops; never with -1, which has no end.</summary>
    public static Tween delayCallLinkObj(SceneObject thing, float delay, int loops, bool backAndForth, Action? action) =>
        Tweens.Value(0f, 0f, delay, static _ => { }).Owner(thing).Loops(loops, backAndForth).OnDone(() => action?.Invoke());

    public static void cancelAllTween() => Tweens.KillAll();

    public static void PauseAll() => Tweens.PauseAll();

    public static void PlayByTargetOrId(object targetOrId) => Tweens.Play(targetOrId);

    public static void PauseByTargetOrId(object targetOrId) => Tweens.Pause(targetOrId);

    public static void KillByTargetOrId(object targetOrId, bool complete) => Tweens.Kill(targetOrId, complete);

    /// <summary>Gives way like a pressed button.</summary>
    public static void ShowNormalScaleShake(SceneObject? thing, Action? action) => Scale(thing, action, Ease.OutQuad, (0.95f, 0.1f), (1.02f, 0.1f), (1, 0.1f));

    /// <summary>Swells a little and is gone.</summary>
    public static void PlayReviveAnimation(SceneObject? thing, Action? action) => Scale(thing, action, Ease.Linear, (1.04f, 0.1f), (0, 0.2f));

    /// <summary>Pops in.</summary>
    public static void PlayOpenAnimation(SceneObject? thing, Action? action) =>
        Scale(thing, action, Ease.Linear, (1.05f, 0.2f), (0.9f, 0.1f), (1.02f, 0.08f), (1, 0.07f));

    public static void ShowIconDOShake(SceneObject? thing, Action? action) =>
        Scale(thing, action, Ease.Linear, (2, 0.2f), (0.85f, 0.1f), (1.2f, 0.08f), (1, 0.07f));

    /// <summary>Counts a text up or down.</summary>
    public static void DynamicChangeValue(Label text, int start, int end, float duration) =>
        Tweens.Value(start, end, duration, now => text.Text = $"{now}").Owner(text).Ease(Ease.OutQuart);

    /// <summary>Tells the seconds that are left, one lower each time, until it is killed or its object is gone.</summary>
    public static Tween? OneSecondUpdate(double start, float end, SceneObject? thing, Action<double> action)
    {
        if (thing == null)
            return null;
        return Tweens.Value(0f, end, 1, static _ => { }).Owner(thing!).Loops(0).OnLoop(() => action(--start));
    }

    /// <summary>Makes a button breathe.</summary>
    public static Tween PlayTransBreathingAnim(SceneObject thing, float scale, float duration, float startScale)
    {
        Tweens.Kill(thing);
        thing.LocalScale = new Vector3(startScale);
        return thing.ScaleTo(scale, duration).Ease(Ease.Linear).Loops(0, backAndForth: true);
    }

    static void Scale(SceneObject? thing, Action? done, Ease ease, params ReadOnlySpan<(float Scale, float Seconds)> steps)
    {
        if (thing == null)
            return;
        var line = Tweens.Line(thing);
        foreach (var (scale, seconds) in steps)
            line.Then(thing!.ScaleTo(scale, seconds).Ease(ease));
        if (done is not null)
            line.OnDone(done);
    }
}

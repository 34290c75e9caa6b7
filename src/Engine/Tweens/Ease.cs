namespace Tobrellan.Engine;

/// <summary>How a change gathers and loses speed.</summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InQuint, OutQuint, InOutQuint,
    InExpo, OutExpo, InOutExpo,
    InCirc, OutCirc, InOutCirc,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}

public static class Eases
{
    /// <summary>How far the back eases swing beyond the end, unless told otherwise.</summary>
    public const float Overshoot = 1.70158f;

    /// <summary>The share of the change after a share of the time. Back and elastic leave 0 to 1 on their way.</summary>
    public static float At(Ease ease, float time, float overshoot = Overshoot)
    {
        if (time <= 0)
            return 0;
        if (time >= 1)
            return 1;
        if (ease == Ease.Linear)
            return time;

        // After linear every curve stands three times: in, out, in and out.
        var curve = ((int)ease - 1) / 3;
        return (((int)ease - 1) % 3) switch
        {
            0 => In(curve, time, overshoot),
            1 => 1 - In(curve, 1 - time, overshoot),
            _ => time < 0.5f
                ? In(curve, time * 2, overshoot * 1.525f) / 2
                : 1 - In(curve, 2 - time * 2, overshoot * 1.525f) / 2,
        };
    }

    static float In(int curve, float t, float overshoot) => curve switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t * t * t * t * t,
        5 => MathF.Pow(2, 10 * (t - 1)),
        6 => 1 - MathF.Sqrt(1 - t * t),
        7 => t * t * ((overshoot + 1) * t - overshoot),
        8 => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}

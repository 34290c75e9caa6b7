namespace Tobrellan.Baker.Sound;

/// <summary>A filter; "sweep" moves it: [time, hertz].</summary>
public sealed record Sieve
{
    public required FilterKind Kind { get; init; }
    public double Hz { get; init; } = 1000;
    public double Q { get; init; } = 0.7;
    public double Gain { get; init; }
    public double[][] Sweep { get; init; } = [];
}

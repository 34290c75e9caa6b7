namespace Tobrellan.Engine;

/// <summary>
/// A sound the game can play. The engine knows how long it lasts; the samples are the device's affair.
/// Small sounds have several takes, so that ten plates do not sound like one.
/// </summary>
public sealed class SoundClip(string path, double seconds)
{
    static readonly Dice dice = Rand.New(1);     // its own: sounds never change what happens in the game
    readonly List<SoundClip> otherTakes = [];
    int lastTake;

    /// <summary>The file under the folder of sounds, without its ending.</summary>
    public string Path { get; } = path;

    public string Name { get; } = path[(path.LastIndexOf('/') + 1)..];

    public double Seconds { get; } = seconds;

    /// <summary>Made to be repeated: it is as loud at its end as at its start.</summary>
    public bool Loops { get; init; }

    internal void AddTake(SoundClip take) => otherTakes.Add(take);

    /// <summary>Any take but the last one.</summary>
    internal SoundClip NextTake()
    {
        if (otherTakes.Count > 0)
            lastTake = (lastTake + 1 + dice.Int(0, otherTakes.Count)) % (otherTakes.Count + 1);
        return lastTake == 0 ? this : otherTakes[lastTake - 1];
    }
}

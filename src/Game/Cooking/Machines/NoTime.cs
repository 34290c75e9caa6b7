namespace Tobrellan.Game;

/// <summary>What a machine does that has no work time in the tables.</summary>
public enum NoTime
{
    /// <summary>Works for the rest of the level.</summary>
    Block,

    /// <summary>Is done in the next frame.</summary>
    Finish,

    Stop,
}

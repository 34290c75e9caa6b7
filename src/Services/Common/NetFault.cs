namespace Tobrellan.Services;

/// <summary>What can go wrong between the game and a service. For no network at all, set <c>Platform.Reach</c>.</summary>
public enum NetFault
{
    /// <summary>The service gets the request after 10 seconds.</summary>
    Slow,

    /// <summary>It never gets it.</summary>
    Silent,

    /// <summary>Status 500.</summary>
    Error,

    /// <summary>In turn: no JSON, cut off, wrong types, and the true answer without its data.</summary>
    Nonsense,

    /// <summary>The service acts and stores, but its answer never comes.</summary>
    AnswerLost,

    /// <summary>An open link breaks.</summary>
    DropLink,
}

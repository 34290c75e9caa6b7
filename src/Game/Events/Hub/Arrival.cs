namespace Tobrellan.Game;

/// <summary>When what an event opens by itself has its turn on a city's map.</summary>
public enum Turn
{
    Offers,
    Season,
    Results,
    News,

    /// <summary>Only if there is room.</summary>
    Comfort,
}

/// <summary>A panel that opens by itself when the player comes to a city. Within a turn the order of <see cref="HubEntries"/> counts.</summary>
/// <param name="Queue">Looks whether it is due, and queues it.</param>
public sealed record Arrival(Turn Turn, Action Queue)
{
    /// <summary>Fills the room that the player's own affairs leave.</summary>
    public bool IsNews { get; private init; }

    /// <summary>Such news is not for beginners, and there is less of it.</summary>
    public bool IsOffer { get; private init; }

    public static Arrival News(Turn turn, Action queue) => new(turn, queue) { IsNews = true };

    public static Arrival Offer(Turn turn, Action queue) => new(turn, queue) { IsNews = true, IsOffer = true };
}

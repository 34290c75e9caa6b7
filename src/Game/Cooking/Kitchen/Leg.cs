using static Tobrellan.Game.RoadStep;

namespace Tobrellan.Game;

/// <summary>A part of the road to a dish: a tap that hands food on, and the legs that must bring theirs before.</summary>
/// <param name="Does">Null where the food comes by itself.</param>
/// <param name="Row">What is tapped.</param>
/// <param name="Food">What the tap is about.</param>
/// <param name="Gives">What it brings to the next place.</param>
public sealed record Leg(Deed? Does, PlaceRow Row, int Food, List<int> Gives)
{
    /// <summary>Where its food lies meanwhile; null where it lies nowhere.</summary>
    public PlaceRow? Holder { get; init; }

    public List<Leg> Feeds { get; init; } = [];

    /// <summary>Whether what lies on its holder is its food, or the beginning of it. What comes together is there whole or not at all.</summary>
    public bool CanUse(List<int> lying) =>
        lying.TrueForAll(Takes) && Feeds.TrueForAll(feed => feed.Gives.TrueForAll(lying.Contains) || !feed.Gives.Exists(lying.Contains));

    public bool Takes(int food) => food == Food || Gives.Contains(food) || Feeds.Exists(feed => feed.Gives.Contains(food));

    /// <summary>The legs whose food is not there yet.</summary>
    public List<Leg> Missing(List<int> lying) => Feeds.FindAll(feed => !lying.Contains(feed.Gives[0]));
}

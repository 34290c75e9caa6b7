namespace Tobrellan.Game;

/// <summary>A pot above the food, or the kitchen itself, that has a say in what the food plays.</summary>
public interface IChangesFoodClips
{
    /// <summary>The clip to play instead; null when it shows the food itself. Names begin with "work", "done" or "burn".</summary>
    string? FoodClip(DmProduct food, string clip);
}

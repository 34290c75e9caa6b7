namespace Tobrellan.Game;

/// <summary>Remembers whether a gherkin was rolled into what it stews.</summary>
public abstract class RouladePot : Component, IChangesFoodClips
{
    public bool isHaveCuke;

    public string? FoodClip(DmProduct food, string clip) => isHaveCuke ? clip + "_a" : clip;
}

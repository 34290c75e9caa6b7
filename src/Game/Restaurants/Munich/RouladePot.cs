namespace Tobrellan.Game;

/// <summary>Remembers whether a gherkin was rolled into what it stews.</summary>
public abstract class RouladePot : Component
{
    public bool isHaveCuke;
}

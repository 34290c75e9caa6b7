namespace Tobrellan.Game;

/// <summary>A season with a single ticket, as the first forty were.</summary>
public class BattlePassDialog : PassScreen
{
    // From the template
    public int tutorialID;

    protected override int Lesson => tutorialID;
}

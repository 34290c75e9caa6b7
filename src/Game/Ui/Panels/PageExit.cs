namespace Tobrellan.Game;

/// <summary>Marks a page or a question inside a panel. Esc presses the button that leaves it, before any other.</summary>
public sealed class PageExit : Component
{
    public Button Exit = null!;   // from the template

    /// <summary>Leaves the page that lies on top. False if none is open.</summary>
    public static bool Leave(SceneObject panel)
    {
        var open = new List<PageExit>();
        panel.AllBelow(open);
        if (open is not [.., var top])
            return false;
        top.Exit.Press();
        return true;
    }
}

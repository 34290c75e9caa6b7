namespace Tobrellan.Game;

/// <summary>What is kept about the player, for systems that ask him about tracking.</summary>
public class PreATTPermissionPanel : TopPanel
{
    public ScrollBox scrollRect = null!;
    public Label content = null!;

    protected override void Fill()
    {
        content.Text = WebPagePanel.Page(WebPagePanel.PolicyText);
        RebuildLayout();
    }

    public void RebuildLayout() => scrollRect.Content.Offset = Vector2.Zero;
}

namespace Tobrellan.Game;

/// <summary>The toy and the name of an offer, and the sky that goes with them.</summary>
public sealed class OfferScene : Component
{
    // From the template
    public Sprite Sky = null!;
    public Image Toy = null!;
    public SceneObject Logo = null!;
    public Button CloseBtn = null!;

    public static void Write(SceneObject logo, int textId)
    {
        for (var i = 0; i < logo.Count; i++)
            logo[i].Get<UIText>()!.ChangeKey(textId, true);
    }
}

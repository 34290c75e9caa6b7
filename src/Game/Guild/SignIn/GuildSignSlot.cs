namespace Tobrellan.Game.GuildSystem;

/// <summary>One way to sign in: what it costs, gives, and whether it is done for today.</summary>
public sealed class GuildSignSlot : Component
{
    // Parts of the template
    public Button SignBtn = null!;
    public SceneObject Signed = null!, NumImg = null!;
    public Label SignedTxt = null!;
    public SceneObject? AdsImg, Price;

    public void Show(bool isSigned, bool isWaiting, string words)
    {
        SignBtn.Object.Shown = !isSigned;
        SignBtn.Usable = !isWaiting;
        if (isSigned && !Signed.Shown)
            Tweens.Steps(Signed, null, (1.2f, 0.12f), (0.95f, 0.1f), (1, 0.08f));
        Signed.Shown = isSigned;
        SignedTxt.Text = words;
    }

    /// <summary>Diamonds, unless a video can pay.</summary>
    public void ShowPrice(bool isInDiamonds)
    {
        if (AdsImg is not null)
            AdsImg.Shown = !isInDiamonds;
        if (Price is not null)
            Price.Shown = isInDiamonds;
    }
}

/*
 * Gives the gold offer its controls, with Close and ShowPrice as callbacks.
 */
namespace Tobrellan.Game;

public partial class EnterUpgradePanel
{
    public SceneObject adLabel = null!;
    public Button adBtn = null!;
    public Label adTxt = null!;

    void OfferGold() => new GoldOffer(adLabel, adBtn, adTxt).Show(shopID, Close, ShowPrice);
}

/*
 * Shows one decoration with its price or its owned mark. The shop copies a fresh row for each
 * offer and calls Init once, because Init adds a click handler and a second call would add
 * another.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A decoration on the shop's shelf.</summary>
public class YachtDecoShopItem : Component
{
    // From the template
    public GoodsPicture iconImage = null!;
    public Image costIcon = null!;
    public Label costText = null!;
    public Button clickBtn = null!;
    public SceneObject ownBg = null!, costNode = null!, ownNode = null!;

    public SingleActivityYachtDecoInfo baseInfo = new();

    /// <summary>
    /// Asked anew on each read, so it follows a purchase; the marks change only through
    /// ReFreshOwnState.
    /// </summary>
    public bool isHave => PropManager.HaveProp(baseInfo.typeActivity.itemId);

    public int GetCostValue() => baseInfo.typeActivity.quantity;
    public int GetQuantity() => GetCostValue();

    public void Init(SingleActivityYachtDecoInfo baseInfo, Action callback)
    {
        this.baseInfo = baseInfo;
        iconImage.Show(ActivityYachtData.IconOf(baseInfo.typeActivity));
        costIcon.Sprite = ActivityYachtDecoShop.CurrencyIcon;
        costText.Text = $"{GetCostValue()}";
        ReFreshOwnState(isHave);
        // An owned row gets no handler, so tapping it does nothing.
        if (!isHave)
            clickBtn.Click.Add(callback);
    }

    public void ReFreshOwnState(bool isSelect) => (ownBg.Shown, ownNode.Shown, costNode.Shown) = (isSelect, isSelect, !isSelect);
}

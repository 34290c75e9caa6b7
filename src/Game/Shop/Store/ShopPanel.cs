namespace Tobrellan.Game;

[Pending]
public partial class ShopPanel : WinBase
{
    public bool IsConsumed;
    public int YachtNum;

    public List<SceneObject>? GetTargetTransform() => null;
    public void ShowBundles() { }
    public void ChangeTheToggleToDiamon() { }
    public void SetAutoCloseShop(bool close) { }
    public void SetCloseCallBack(Action? cb) { }
    public void SetCannotOpenAdsPanelAfterClose() { }
    public void SetWantBuyDiamonds(int storeid, int id, int count, int cost, int diamonds, bool autoClose) { }
    public void CheckAutoBuyItem() { }
    public void PlayBuyItemAnim(int propId, int count, SceneObject? itemTrans) { }
    public void RefreshAllDiamondItemAdsIcon() { }
    public void CheckDoubleDiamondState() { }
    public void StopDoubleDiamondTweener() { }
}

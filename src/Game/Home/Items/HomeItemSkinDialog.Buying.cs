/*
 * Handles the purchase button once a skin is chosen. OnPurchaseSkinBtnClick applies an owned skin
 * directly, and otherwise asks for videos or diamonds, depending on IsOnLine. Each successful way
 * ends in UseSuccessAndClosePanle, which moves the task on and keeps Close from undoing the look.
 * If the diamond purchase fails, the sheet closes and the shop opens.
 */
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Taking the chosen skin: one that is owned, or a new one for a video or diamonds.
public partial class HomeItemSkinDialog
{
    const int AdsText = 200242;

    public Label watchAdNumTxt = null!;
    public bool IsOnLine;   // new skins cost a video instead of diamonds
    public int adsUpperLimitNum = 1;
    public int adsCurrentWatchNum;

    public void OnPurchaseSkinBtnClick()
    {
        var skin = SelectSkinIndex;
        if (!IsOpened)
            return;
        // Open leaves SelectSkinIndex at -1, so pressing the button without tapping a skin first
        // only closes the sheet.
        if (skin < 1 || CurYachtItem.Live() is not { } item)
        {
            Close();
            return;
        }
        if (item.Status != YachtStatus.Activated)
            item.Activate();

        if (item.Owns(skin))
        {
            item.UseSkin(skin);
            UseSuccessAndClosePanle();
        }
        else if (IsOnLine)
        {
            BuySkinByWitchAD(TaskID, item.ID, skin, IsUpdateNow: true);
        }
        else if (BuySkin(TaskID, item.ID, skin, Table.GetSkinCost(item.ID, skin), IsUpdateNow: true))
        {
            UseSuccessAndClosePanle();
        }
        else
        {
            // isResetLastSkin is still true here, so closing takes the preview back and, for a
            // task, returns the tickets.
            Close();
            NeedBuyDiamondOpenPanel(item.ID);
        }
    }

    /// <summary>
    /// An ID other than the current item's gives false before YachtItemManager is asked to charge
    /// anything.
    /// </summary>
    bool BuySkin(int TaskID, int ItemID, int Idx, int Cost, bool IsUpdateNow) =>
        CurYachtItem?.ID == ItemID && YachtItemManager.BuySkin(TaskID, CurYachtItem, Idx, Cost, IsUpdateNow);

    void BuySkinByWitchAD(int TaskID, int ItemID, int Idx, bool IsUpdateNow)
    {
        // A free task or a price of 0 grants the skin without a video.
        if (YachtItemManager.IsFree(TaskID) || Table.GetSkinCost(ItemID, Idx) == 0)
            UseSkinSuccess(ItemID, Idx, IsUpdateNow);
        else
            GetSkinByWitchAd(ItemID, Idx, IsUpdateNow);
    }

    void GetSkinByWitchAd(int itemID, int idx, bool isUpdateNow)
    {
        if (OpenCommNetErrorDialog())
        {
            Close();
        }
        else if (AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoYachtUnlockItem))
        {
            // The handler must be in place before the video starts. It captures item and skin, so
            // a later change of the selection does not alter what is granted.
            AdsManager.SetRewardAdsHandlers(() => OnRewardedAdCompleted(itemID, idx, isUpdateNow), null);
            AdsManager.ShowRewardedAd(AdPlacement.RewardedVideoYachtUnlockItem);
        }
        else
        {
            // No video any more: the row shows its prices in diamonds.
            HideTips();
            IsOnLine = false;
            // HideTips had to run on the old list first, or the shared AdTip would stay visible.
            // The new list keeps the order of SkinItems, as ShowSkinInfTips uses one index for
            // both.
            SkinTipObjList = SkinItems.ConvertAll(static slot => slot.PriceTip);
            ShowSkinInfTips(idx);
        }
    }

    void OnRewardedAdCompleted(int itemID, int idx, bool isUpdateNow)
    {
        adsCurrentWatchNum++;
        ShowAdCount();
        // With a limit of 2, the first video shows 1/2 and leaves the sheet open; the second shows
        // 2/2 and grants the skin.
        if (adsCurrentWatchNum < adsUpperLimitNum)
            return;
        AdvertisingData.Instance.ConsumeYachtDecoCount();
        UseSkinSuccess(itemID, idx, isUpdateNow);
    }

    void ShowAdCount() => watchAdNumTxt.Text = $"{LanguageManager.Instance.GetText(AdsText)}\n{adsCurrentWatchNum}/{adsUpperLimitNum}";

    void UseSkinSuccess(int ItemID, int Idx, bool IsUpdateNow)
    {
        if (HomeSceneManager.instance.Live()?.GetYachtItemByItemID(ItemID) is not { } item)
            return;
        YachtItemManager.GrantSkin(item, Idx, paid: 0, IsUpdateNow);
        UseSuccessAndClosePanle();
    }

    void UseSuccessAndClosePanle()
    {
        // The next task is loaded while TaskID still holds the finished one. The flags must be set
        // before Close: a true isResetLastSkin would undo the skin and return the tickets, and
        // IsSelectSkin lets Leave check the tutorial.
        YachtTaskManager.LoadNextTask(TaskID);
        (isResetLastSkin, IsSelectSkin, SelectSkinIndex, TaskID) = (false, true, -1, 0);
        Close();
    }

    static void NeedBuyDiamondOpenPanel(int itemId)
    {
        if (OpenCommNetErrorDialog())
            return;
        DataAnalysis.RecordShopEntered(EShopEnterSource.MENU_YACHT_DECOR, "GAME_STORE");
        if (UIManager.OpenPanel("ShopPanel") is not ShopPanel shop)
            return;
        shop.SetAutoCloseShop(true);
        shop.YachtNum = itemId;   // it opens this sheet again when it closes
    }
}

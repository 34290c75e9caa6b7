using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class LevelSelectFillInfo
{
    const int IngredientPage = 2;

    /// <summary>Into the kitchen, with the boosters that are switched on.</summary>
    public void OnClickPlay()
    {
        if (CurLevelInfo is not { } info || (Touches.All.Count >= 2 && !BeginnerGuideManager.IsTutorialOpening))
            return;
        CloseLimitItem();
        VoiceManager.PlayTouch(true);
        if (!PropManager.IsUseSuperHeart && PlayerRuntimeData.PlayerEnergy() == 0)
        {
            ClickPlayButNoHeart();
            return;
        }
        if (info.levelType == (int)LevelType.LT_Normal)
            PlayerRuntimeData.LastEnterMaxLevel(info.lvl, -1);
        var scene = $"GameScene{info.region}";
        if (CheckGameSceneResIsDownloading(scene, info.region))
            return;
        PlayerRuntimeData.LevelInfo = info;
        Global.JumpSceneAsync(scene, true);
        foreach (var item in selectPanelItems)
            item.UseProp();
    }

    public void ClickPlayButNoHeart()
    {
        HideHost();
        var shop = UIManager.OpenPanel("EnergyBuyPanel");
        if (shop is null)
            ShowHost();
        else
            shop.AndroidEscapeCloseCallBack += ShowHost;
    }

    public void OnUpgradeClick()
    {
        if (CurLevelInfo is not { } info || (Touches.All.Count >= 2 && !BeginnerGuideManager.IsTutorialOpening))
            return;
        CloseLimitItem();
        VoiceManager.PlayTouch(true);
        HideHost();
        var page = new UIParam().SetSingParam("openDevicePage", info.upgradeRecom != IngredientPage);
        if (UIManager.OpenPanel($"DeviceUpgradePanel_{info.region}", page) is null)
            ShowHost();
    }

    /// <summary>True when the kitchen is still on its way; the player is told.</summary>
    public bool CheckGameSceneResIsDownloading(string SceneName, int shopType)
    {
        if (shopType == -1 || !SceneName.Contains("GameScene") || AssetsManager.IsExistGameSceneRes(shopType) || !AssetUpdateHelper.IsHaveAssetDownloading)
            return false;
        UIManager.OpenPanel("BackstageUpdateDialog");
        return true;
    }

    public bool CheckExistNormalAB() => AssetsManager.IsExistABs([.. AssetsManager.GetExtendABNames(false)]);

    /// <summary>Vez points at the upgrades when the kitchen is too weak for the level.</summary>
    public void CheckUpgradVezAndTip()
    {
        if (VezAndUpTipTrans is not null)
            VezAndUpTipTrans.Shown = NeedShowTip;
    }

    [Pending] bool NeedShowTip => false;
    [Pending] public void ActiveAni() { }
    [Pending] public void UpdateBtnDuangAni(bool isPlay) { }
    [Pending] public void SetFastPassLv() { }

    void HideHost()
    {
        if (ParentPanelWinbase.Live() is { } host)
            host.Object.Shown = false;
    }

    void ShowHost()
    {
        if (ParentPanelWinbase.Live() is { } host)
            host.Object.Shown = true;
        CheckUpgradVezAndTip();
    }
}

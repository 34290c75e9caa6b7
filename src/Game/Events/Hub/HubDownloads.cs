using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>Events whose map or kitchen may not be on the machine yet: a tap fetches it, a later one leads in.</summary>
public static class HubDownloads
{
    public static void ShowProgress() => UIManager.OpenPanel("BackstageUpdateDialog");

    public static void EnterFestivalMap()
    {
        if (!AssetsManager.IsExistActivityMapABs())
        {
            ClickFestivalBtnTryToDownLoadGeneralMapAB();
            return;
        }
        var festival = FestivalActivityData.Instance;
        festival.SetAnnounced();   // who has seen its map needs no word of it
        festival.SetNewRestauramtTipCount(festival.unlockActivityRestaurantCount);
        Global.JumpActivitySceneAsync(festival.GetFestivalMapCityType(), isAdditive: true);
    }

    public static void ClickFestivalBtnTryToDownLoadGeneralMapAB()
    {
        if (AssetUpdateHelper.IsHaveAssetDownloading)
        {
            ShowProgress();
            return;
        }
        if (AssetsManager.GetFestivalActivityResName() is [] || CheckNetwork.CheckNetError(isShowNetOffLineWindow: true))
            return;
        if (CheckNetwork.IsWifi() || !BeginnerGuideManager.IsTutorialOpening)
            OnPreDownload();
    }

    /// <summary>On mobile data the download itself asks first.</summary>
    public static void OnPreDownload() => Next.Go(AssetUpdateHelper.CheckUpdateAsset(AssetsManager.GetFestivalActivityResName(), isCheckWifi: true));

    public static void OpenWithKitchen(int restaurant, string panel)
    {
        if (AssetsManager.IsExistGameSceneRes(restaurant))
            UIManager.OpenPanel(panel);
        else
            Next.Go(FetchKitchen(restaurant));
    }

    static async Task FetchKitchen(int restaurant)
    {
        if (!AssetUpdateHelper.IsHaveAssetDownloading)
            await AssetUpdateHelper.CheckUpdateAsset(AssetsManager.GetGameSceneNameAndCityRT(restaurant), isCheckWifi: true);
        if (AssetUpdateHelper.IsHaveAssetDownloading)
            ShowProgress();
    }
}

/*
 * Leads from the panel into the kitchen or to the upgrades, and holds the player back while hearts
 * or content are missing. OnClickPlay checks the tap, the energy and the content in that order,
 * and only then records the start and jumps. When another panel opens, HideHost puts this one away
 * and ShowHost brings it back, either from the other's close callback or at once if it did not
 * open. Missing content is fetched in the background, and the player has to tap again.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// Where the two buttons lead.
public partial class LevelSelectFillInfo
{
    const int IngredientPage = 2;
    const int FirstExtendedRestaurant = 2;

    /// <summary>
    /// Two or more fingers count as a mistake, except during a tutorial.
    /// </summary>
    static bool IsStrayTap => Touches.All.Count >= 2 && !BeginnerGuideManager.IsTutorialOpening;

    /// <summary>Into the kitchen, with the boosters that are switched on.</summary>
    public void OnClickPlay()
    {
        if (CurLevelInfo is not { } info || IsStrayTap || IsLeaving)
            return;
        CloseLimitItem();
        VoiceManager.PlayTouch(true);
        // With the super heart in use, an energy of 0 does not stop the player.
        if (!PropManager.IsUseSuperHeart && PlayerRuntimeData.PlayerEnergy() == 0)
        {
            ClickPlayButNoHeart();
            return;
        }
        var scene = $"GameScene{info.region}";
        if (CheckGameSceneResIsDownloading(scene, info.region))
            return;
        RecordStart(info);
        // Set before the jump, so that the level is in place when the scene starts to load.
        PlayerRuntimeData.LevelInfo = info;
        Global.JumpSceneAsync(scene, true);
        // A jump that was refused leads into no level, and the boosters would be gone for nothing.
        if (Global.IsJumpingScene)
            UseBoosters();
    }

    bool IsLeaving => Global.IsJumpingScene || HostIsClosed;

    /// <summary>
    /// A host that has not been opened yet does not count as closed, nor does a missing one; only
    /// one that was open and no longer is.
    /// </summary>
    bool HostIsClosed => ParentPanelWinbase.Live() is { IsFirstOpen: false, IsOpened: false };

    static void RecordStart(LevelInfo info)
    {
        if (info.levelType == (int)LevelType.LT_Tournament)
            DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_PlayStageClearEvent, 1);
        if (info.IsCityLevel())
            PlayerRuntimeData.LastEnterMaxLevel(info.lvl, -1);
        GoldenHatActivity.Instance.BeginPlayRestaurantLevel();
    }

    void UseBoosters()
    {
        // Noted as 1 or 0 in row order before UseProp runs, so the record shows what was chosen
        // whatever using a booster changes.
        if (selectPanelItems.Count > 0)
            DataAnalysis.SetUsePropsBeforGame(selectPanelItems.ConvertAll(row => row.IsUsed ? 1 : 0));
        foreach (var row in selectPanelItems)
            row.UseProp();
    }

    public void ClickPlayButNoHeart()
    {
        HideHost();
        DataAnalysis.shopEnterSource = EShopEnterSource.LEVEL_PLAY_REFILL_HEARTS;
        // If the shop does not open, no close callback would ever bring the panel back, so it
        // returns right here.
        if (UIManager.OpenPanel("EnergyBuyPanel") is not EnergyBuyPanel shop)
        {
            ShowHost();
            return;
        }
        shop.SetCloseCallback(() =>
        {
            ShowHost();
            (ParentPanelWinbase.Live() as LevelSelectPanel)?.CheckInitFriend();
        });
    }

    public void OnUpgradeClick()
    {
        if (CurLevelInfo is not { } info || IsStrayTap || IsLeaving)
            return;
        CloseLimitItem();
        HideHost();
        VoiceManager.PlayTouch(true);
        // A waiting box decides the page by what it holds. Without one, a recommendation of 2
        // opens the ingredients and any other value the devices.
        var wantsDevices = WaitingBox is not 0 and var box ? Wares.Of(box) == Wares.Devices : info.upgradeRecom != IngredientPage;
        var page = new UIParam().SetSingParam("openDevicePage", wantsDevices);
        if (UIManager.OpenPanel($"DeviceUpgradePanel_{info.region}", page) is DeviceUpgradePanel shelves)
            shelves.SetCloseCallback(ShowHost);
        else
            ShowHost();
    }

    void HideHost()
    {
        // Button and lights are put to rest before hiding; ShowHost starts them again.
        UpdateBtnDuangAni(false);
        if (ParentPanelWinbase.Live() is { } host)
            host.Object.Shown = false;
    }

    void ShowHost()
    {
        // If the host was closed while the other panel was open, it must not reappear.
        if (HostIsClosed || ParentPanelWinbase.Live() is not { } host)
            return;
        host.Object.Shown = true;
        // The visit may have changed hearts, deliveries or kitchen levels, so cost, lights and
        // advice are all brought up to date.
        ShowCost();
        ActiveAni();
        CheckUpgradVezAndTip();
    }

    // Content that is still on its way

    /// <summary>True when playing has to wait; the player is told why.</summary>
    public bool CheckGameSceneResIsDownloading(string SceneName, int shopType)
    {
        if (shopType == -1 || !SceneName.Contains("GameScene"))
            return false;
        // Restaurant 2 alone needs the extension bundles; for the others this is false.
        var lacksExtension = shopType == FirstExtendedRestaurant && !CheckExistNormalAB();
        // A download that is running holds play back only if something this restaurant needs is
        // still missing.
        if (AssetUpdateHelper.IsHaveAssetDownloading && (lacksExtension || !AssetsManager.IsExistGameSceneRes(shopType)))
        {
            UIManager.OpenPanel("BackstageUpdateDialog");
            return true;
        }
        if (lacksExtension && !CheckNetwork.CheckNetError(true))
            BringExtension(SceneName);
        // Still true when the download has only just been started: the jump is not resumed by
        // itself.
        return lacksExtension;
    }

    void BringExtension(string scene)
    {
        var labels = AssetsManager.GetExtendABNames(false);
        // Only the missing bundles are logged, but the whole list goes to the update check.
        foreach (var label in labels.Where(label => !AssetsManager.IsExistAB(label)))
            Log.Warn($"{scene} is not here yet: fetching {label}");
        Go(CheckUpdateAsset(labels));
    }

    public static bool CheckExistNormalAB() => AssetsManager.IsExistABs(AssetsManager.GetExtendABNames(false));

    public static async Task CheckUpdateAsset(List<string> labels)
    {
        // The dialog opens after the check has finished; if the check throws, it does not open.
        await AssetUpdateHelper.CheckUpdateAsset(labels, true);
        UIManager.OpenPanel("BackstageUpdateDialog");
    }

    /// <summary>For developers: makes the level short and its goal tiny, until the game ends.</summary>
    public void SetFastPassLv()
    {
        if (Global.Instance.Live() is not { IsSetFastPassLv: true } || CurLevelInfo is not { } info)
            return;
        // Changes the level's shared data in place, which is why the values last beyond this one
        // game.
        info.limits.timer = 13;
        info.orders.minCombo = info.orders.maxCombo = 0;
        // Only the first goal that is set becomes 1: a level with gold 500 and dishes 3 ends with
        // gold 1 and still 3 dishes.
        var goals = info.goals;
        if (goals.gold != 0)
            goals.gold = 1;
        else if (goals.likes != 0)
            goals.likes = 1;
        else if (goals.dishes != 0)
            goals.dishes = 1;
        else if (goals.combo != 0)
            goals.combo = 1;
        else if (goals.rainbowHeart != 0)
            goals.rainbowHeart = 1;
    }
}

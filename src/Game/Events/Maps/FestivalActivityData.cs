namespace Tobrellan.Game;

[Pending]
public partial class FestivalActivityData : Singleton<FestivalActivityData>
{
    public int tutorialRestaurantId;
    public bool showFestivalNotice;
    public bool showFestivalYachtShopNotice;
    public int unlockActivityRestaurantCount;
    public int GetFestivalTokenGivenByNormalLevelUpperLimit() => 0;
    public int GetRepeatLevelCount() => 0;
    public bool CheckIfMapTimeOut() => GetFestivalID() == -1 || GetFestivalEndTime() < Global.GetServerTimeUtc();
    public bool CheckIsActivityCurrency(int currencyId) => currencyId is 101901 or 101902 or 101904 or 101905 or 101907 or 101910;
    public List<string> GetActivityAssetBundleName() => [];
    public List<string> GetRestaurantAssetBundleName(int restaurantId) => [];
    public static int GetEventIdByCityId(int cityId) => cityId - 71;

    // The running event
    public int GetFestivalID() => PlayerRuntimeData.GetActivityMapInfo()?.EventID ?? -1;
    public double GetFestivalLeftTime() => 0;
    public int GetFestivalMapCityType() => GetFestivalID() + 71;
    public bool CheckActiveIsNormalTime() => false;
    public bool CheckIfMapNotYetTime() => DateText.Read(PlayerRuntimeData.GetActivityMapInfo()?.StartTime) > Global.GetServerTimeUtc();
    public void MapInitialzed(string messageStr, bool isUseDebug = false) { }
    public void CreateNewActivityMapInfo(FestivalMapInfo mapInfo) { }
    public void MapLockInitialzed(string messageStr) { }
    public int[] GetActivityRestaurantIdArray(int festivalId = -1) => [];
    public int GetActivityRestaurantIndex(int restaurantId) => -1;
    public int GetActivityRestaurantIdByIndex(int index) => -1;
    public List<DmSaveData.ActivityRestaurantInfoNew> GetAllActivityRestaurantInfo() => [];
    public List<string> GetActivityCustomerName() => [];
    public string ChangeSkinCustomerCorrespondence(string CustomerPrefabName) => "";

    // Levels of the event map
    public int GetActivityRestaurantLastEnteredMaxLevel(int restaurantId) => 0;
    public void SetActivityLastEnteredMaxLevel(int level, int restaurantId) { }
    public void SetActivityLastEnteredLevel(int level, int restaurantId) { }
    public void SetActivityTargetLastLevel(int level, int restaurantId) { }
    public void SetActivityLastEnteredRestaurantId(int restaurantId) { }
    public void UpdateActivityRestaurantPassLevel(int mapId, int level, int restaurantId) { }
    public bool CheckActivityRestaurantIsPass(int restaurantId) => false;
    public bool CheckUnlockRestaurantIsWholePass() => true;
    public int GetLevelStateByRestaurantID(int lvlId, int restaurantId) => 0;
    public bool GetActivityRestaurantIsRepeat(int restaurantId) => false;
    public int GetActivityRepeatStepCount(int restaurantId) => 0;
    public int GetRepeatLevelGetRewardCount(int mapId, int restaurantId) => 1000000;
    public void SetRepeatLevelGetRewardCount(int mapId, int count, int restaurantId) { }
    public void ActivityMapGameFailed() { }

    // Currency and passes
    public int GetActivityCurrency() => GetActivityCurrency(GetFestivalID());
    public int GetActivityCurrency(int eventId) => eventId switch { 0 => 101901, 1 => 101902, 3 => 101904, >= 5 and <= 16 => 101905, _ => -1 };
    public bool CheckCanGetTokens_NormaModelGameWin() => false;
    public bool CheckActivityMapIsCanAddBattlePassScore() => PlayerRuntimeData.PlayerSelectedWorld != 72;
    public bool CheckActivityMapShowBattlePassBtn() => PlayerRuntimeData.PlayerSelectedWorld != 72;
    public virtual bool GetActivityVipState(int restaurantId) => false;
    public void SetActivityPurchaseVip(int restaurantId) { }
    public bool GetGameWinVIPTutorialFinishState(int restaurantId) => false;
    public string CheckTransactionProductId_PurchaseVip(string originProductId) => originProductId;
    public bool CheckShowFestivalNoticeDialog() => false;

    // Looks and names
    public bool CheckShowMultiHUD_ActivityScene(int city) => city is not (73 or 75);
    public bool CheckShowMultiHUD_LuckyWheelPanel() => false;
    public bool CheckShowMultiHUDAddImage() => false;
    public bool CheckTokensShowRight_GeneralHud(int itemID) => false;
    public string GetActivityMapFolderPath() => $"Assets/Activity/ActivityMap/Event{GetFestivalID()}/Prefabs/";
    public string GetActivityMapCommonFolderPath() => "Assets/Activity/GeneralMapCommon/Prefabs/";
    public string GetVipPanelName(int restaurantId) => $"ActivityMap_{GetFestivalID()}_VipPanel";
    public string GetGameWinAnimPrefabPath(int restaurantId) => PrefabPath("GameWinAnim", restaurantId);
    public string GetGameWinVipBubblePrefabPath(int restaurantId) => PrefabPath("GameWinVipBubble", restaurantId);
    string PrefabPath(string name, int restaurantId) => $"{GetActivityMapFolderPath()}ActivityMap_{GetFestivalID()}_{name}{(restaurantId == -1 ? "" : restaurantId)}.prefab";
    public string GetIntroducePanelName() => $"ActivityMap_{GetFestivalID()}_IntroducePanel";
    public string GetGemHelpName() => "ActivityMap_Common_GemHelp";
    public Vector3 GetActivityCongredionParentPos() => new(0, GetFestivalID() is 0 or 1 ? 54 : -20, 0);
    public Vector3 GetActivityBasePsTransPos() => new(0, GetFestivalID() < 5 ? 300 : 400, 0);

    // Tutorials
    public void ClearSpecifiedTutorial() { }
    public void CheckBeginner_EShopEnterSource(int beginnerId) { }
    public int GetActivityEnterBtnTutorialId() => -1;
    public string GetActivityEnterBtnTutorialFormatTxt() => "";
    public string GetEnterActivitySceneTutorialFormatTxt() => "";
    public string GetVipTutorialFormatTxt() => "";
    public string GetRestaurantUnlockTutorialFormatTxt() => "";
    public Vector2 GetHandOffsetPos() => default;

    // What the hub asks
    public DateTime GetFestivalEndTime() => DateText.Read(PlayerRuntimeData.GetActivityMapInfo()?.EndTime) ?? default;
    public int GetNewRestaurantTipCount() => 0;
    public void SetNewRestauramtTipCount(int count) { }
}

namespace Tobrellan.Game;

[Pending]
public partial class LevelSelectFillInfo : Component
{
    public WinBase? ParentPanelWinbase;
    public bool IsReplayGame;
    public ConfigureTable.LevelInfo? CurLevelInfo;
    public List<SceneObject> PropItems = [];
    public List<SelectPanelItem> selectPanelItems = [];

    // The whole panel
    public void Init(bool isReplay, WinBase wbase)
    {
        IsReplayGame = isReplay;
        ParentPanelWinbase = wbase;
        CurLevelInfo = PlayerRuntimeData.LevelInfo;
    }

    public Button? GetCloseBtn() => null;
    public void PlayGirlEnterAnim(float duration, Action? cb) => cb?.Invoke();
    public void PlayGirlExitAnim(float duration, Action? cb) => cb?.Invoke();
    public bool CheckVezCanShow() => false;
    public void ResponsePanelOpenAnimFinish() { }
    public void ActiveAni() { }
    public void UpdateBtnDuangAni(bool isPlay) { }
    public void CheckUpgradVezAndTip() { }
    public void SetFastPassLv() { }

    // Playing and upgrading
    public void OnClickPlay() { }
    public void ClickPlayButNoHeart() { }
    public void OnUpgradeClick() { }
    public bool CheckGameSceneResIsDownloading(string SceneName, int shopType) => false;
    public bool CheckExistNormalAB() => false;

    // Goals, limits and boosters
    public void InitGoals() { }
    public void InitLimit() { }
    public void InitLevelItemList() { }
    public void ShowRecommonedUI() { }
    public void RefreshLevelItemList() { }
    public void RefreshLevelItemPos() { }
    public void ResetPropContentPosition(int itemIndex) { }
    public void OnClosed() { }
    public void ClearPropItems() => PropItems.Clear();
    public void ClearAll() => ClearPropItems();
    public List<SelectPanelItem> GetselectPanelItems() => selectPanelItems;
    public SelectPanelItem? GetselectPanelItem(int propId) => null;
    public void CloseLimitItem() { }
}

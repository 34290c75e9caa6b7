namespace Tobrellan.Game;

/// <summary>Offers to go on after a failing result.</summary>
[Pending]
public partial class WaitFinishPanel : WinBase
{
    public const int TimerItemID = 100301;
    public const int CustomerItemID = 100302;
    public const int MoreChanceItemID = 100303;
    public const int TimerStoreID = 101;
    public const int CustomerStore = 102;
    public const int MoreChanceStore = 111;
    public const int WatchAdsMaxNum = 1;
    public static bool IsWork;
    public static bool isTutorial;
    public bool IsLimit;
    public ECheckResult GameResult;
    public int useItemID = -1;
    public ResetRemindType resetRemindType;
    public Action? RemindResetCallBack;

    public void FillInfo(bool IsLimit, ECheckResult Result) { }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        After(0.5, GiveUp);
    }

    void GiveUp()
    {
        Object.Shown = false;
        Close();
        World.Find(GameLogicManager.ScenePath)?.Send("ComfirmGameFinish");
    }
    public void SetIsTutorial(bool value) => isTutorial = value;
    public void WaitFinishPanelRefresh() { }
    public void BuyGiftReturnPanel(bool isBuySuccess) { }
    public void TemporaryShowPanel() => Object.LocalScale = Vector3.One;
    public void TemporaryHidePanel() => Object.LocalScale = Vector3.Zero;
    public void OnBuyItemBtnClick() { }
    public void OnRewardedAdCompleted() { }
    public void OnRewardedAdSkipped() { }
}

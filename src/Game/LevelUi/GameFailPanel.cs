namespace Tobrellan.Game;

[Pending]
public partial class GameFailPanel : WinBase
{
    public LevelSelectFillInfo? LevelSelectFillinfo;

    public override void Close()
    {
        base.Close();
        PlayerLevelData.GameWinOrFailReset();
    }
    public void OnClickExit() { }
    public void ReturnBtnClick() { }
    public void DelayCloseLimitItem() { }
    public void OnAdsBtnClick(List<AdvertisingData.RewardInfo> rewards) { }
    public void OnRewardedAdCompleted(List<AdvertisingData.RewardInfo> rewards) { }
    public void OnRewardedAdSkipped(List<AdvertisingData.RewardInfo> rewards) { }
    public void CheckComboFailTutorial() { }
}

namespace Tobrellan.Game;

[Pending]
public partial class GameWinPanel : WinBase
{
    public int Golds;
    public int Tips;
    public int ComboGolds;
    public int Diamonds;
    public int curLevelDiff;
    public int Ticket;
    public int Key;
    public int TokensID;
    public int TokensCount;
    public int FinalGolds;
    public int Star;
    public bool IsDoubleGolds;
    public Dictionary<int, int> propRewardDic = [];

    public void FillInfo(int Golds, int Tips, int Diamonds, int ComboGolds, int Star, int Key, bool IsDoubleGolds, int lvDiff, bool isPriorityAct, int tokensID, int tokensCount) { }
    public void FillPropInfo(Dictionary<int, int> prop) { }

    public override void Close()
    {
        base.Close();
        PlayerLevelData.GameWinOrFailReset();
    }

    // Called by the panel's clips
    public void StartBeltsPS() { }
    public void OpenAnimEnd() { }
    public void PlayDoubleGolds() { }
    public void CheckMoreThanPlayer() { }
    public void ShowMoreThanPlayer() { }
    public void StarFlyEnd() { }

    // Doubling by an advertisement
    public void ShowVideoBtn() { }
    public void PlayAdsBtnClick() { }
    public void OnRewardedAdCompleted() { }
    public void OnRewardedAdSkipped() { }
    public void WatchVideoCompletedGetDouble() { }
    public void SetVideoCount(int num) { }

    // Events
    public bool VipHaveDiamond() => false;
    public void OnVipBtnClick() { }
    public void OnVipClaimClick() { }
}

namespace Tobrellan.Game;

[Pending]
public partial class GameWinPanel : WinBase
{
    public void FillInfo(int Golds, int Tips, int Diamonds, int ComboGolds, int Star, int Key, bool IsDoubleGolds, int lvDiff, bool isPriorityAct, int tokensID, int tokensCount) { }
    public void FillPropInfo(Dictionary<int, int> prop) { }

    public override void Close()
    {
        base.Close();
        PlayerLevelData.GameWinOrFailReset();
    }
}

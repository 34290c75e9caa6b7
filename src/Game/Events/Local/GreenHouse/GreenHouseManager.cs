namespace Tobrellan.Game.VezGreenHouse;

[Pending]
public partial class GreenHouseManager : Singleton<GreenHouseManager>
{
    public int EnterBtnFraction;
    public bool NeedShowLeafScore;
    public Dictionary<int, int> FlowerList = new() { [103001] = 4, [103002] = 5, [103003] = 6 };
    public bool CheckActivityAct() => false;
    public bool CheckGreenHouseScoreHasLimit() => false;
    public bool CheckIsNeedNotice() => false;
    public bool CheckIsNeedAutoOpenPanel() => false;
    public void AddTotalScore(int Score) { }

    // What the hub asks
    public string GetActivityEndTime() => "";
}

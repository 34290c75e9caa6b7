/*
 * Answers that the event is not active and has no score limit, and ignores added scores.
 */
namespace Tobrellan.Game.VezGreenHouse;

public partial class GreenHouseManager
{
    public int EnterBtnFraction;
    public bool NeedShowLeafScore;
    public bool CheckActivityAct() => false;
    public bool CheckGreenHouseScoreHasLimit() => false;
    public void AddTotalScore(int Score) { }
}

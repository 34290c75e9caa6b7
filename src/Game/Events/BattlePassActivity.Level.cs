/*
 * Gives a won level 0 points and answers each check with false; the methods that take a score or a
 * result store nothing.
 */
namespace Tobrellan.Game;

// Points of a won level.
public partial class BattlePassActivity
{
    public bool isFirstLevel;
    public int GetBattlePassWinScore(int levelID, int levelType) => 0;
    public bool CheckBattlePassIsFirstWin(int levelID) => false;
    public void CheckUpdateBattlePassFirstWinList(int levelID) { }
    public void CheckActivityScore(int score) { }
    public bool CheckCanShowBattlePassScoreIcon() => false;
    public void SetLevelWinStates(bool isWin) { }
}

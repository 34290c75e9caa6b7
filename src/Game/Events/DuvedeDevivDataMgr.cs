/*
 * Reports a score of 0 and false for every check; SetCurrentScore keeps nothing, whether isWin is
 * true or false.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DuvedeDevivDataMgr : Singleton<DuvedeDevivDataMgr>
{
    public int TotalScore => 0;

    public bool CheckActiveState() => false;
    public bool SetCurrentScore(bool isWin) => false;
    public bool CheckIsNeedNotice() => false;
    public bool CheckIsNeedAutoOpenPanel() => false;
    public bool CheckIsNeedAutoOpenIntroducePanel() => false;
}

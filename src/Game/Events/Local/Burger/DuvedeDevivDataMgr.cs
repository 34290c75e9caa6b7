namespace Tobrellan.Game;

[Pending]
public partial class DuvedeDevivDataMgr : Singleton<DuvedeDevivDataMgr>
{
    public virtual int TotalScore => 0;

    public virtual bool CheckActiveState() => false;
    public virtual bool SetCurrentScore(bool isWin) => false;
    public bool CheckIsNeedNotice() => false;
    public bool CheckIsNeedAutoOpenPanel() => false;
    public bool CheckIsNeedAutoOpenIntroducePanel() => false;

    // What the hub asks
    public double GetActiveLeftTime() => 0;
}

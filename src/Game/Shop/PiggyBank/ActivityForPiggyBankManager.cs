namespace Tobrellan.Game.ActivityForPiggyBank;

[Pending]
public partial class ActivityForPiggyBankManager : Singleton<ActivityForPiggyBankManager>
{
    public void ActLocalInit() { }
    public virtual bool GetPiggyBankState() => false;
    public virtual int GetPiggyBankMax() => 0;
    public virtual int GetPiggyBankAddCount() => 0;
    public virtual void CreatPiggyBankAddition(int value) { }
    public void SetPiggyBankInfo(string value) { }

    // What the hub asks
    public double SecondsLeft => 0;
    public void OpenPanel() { }
}

/*
 * Answers that the piggy bank is off, with 0 as its maximum and added count; the calls that return
 * nothing change nothing.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

[Pending]
public partial class ActivityForPiggyBankManager : Singleton<ActivityForPiggyBankManager>
{
    public void ActLocalInit() { }
    public bool GetPiggyBankState() => false;
    public int GetPiggyBankMax() => 0;
    public int GetPiggyBankAddCount() => 0;
    public void CreatPiggyBankAddition(int value) { }
    public void SetPiggyBankInfo(string value) { }
}

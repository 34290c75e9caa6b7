namespace Tobrellan.Game.ActivityForPiggyBank;

[Pending]
public partial class ActivityForPiggyBankManager : Singleton<ActivityForPiggyBankManager>
{
    public void ActLocalInit() { }
}

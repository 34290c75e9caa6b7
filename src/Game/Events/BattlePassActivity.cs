namespace Tobrellan.Game;

[Pending]
public partial class BattlePassActivity : Singleton<BattlePassActivity>
{
    public int localEventId = -1;
    public bool CheckIfNotTimeOut() => false;
}

/*
 * Treats the season as over, which makes BootStrap.UpdateAvatarFrame drop season frames; only
 * IsMiniPass reads the player's data.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BattlePassActivity : Singleton<BattlePassActivity>
{
    public void initBattlePassInfo(string seasonEventInfoStr) { }
    public bool IsMiniPass() => PlayerRuntimeData.GetBattlePassIsMiniPass();
    public bool CheckActivatedMaxEnergy() => false;
    public int localEventId = -1;
    public bool CheckIfNotTimeOut() => false;
}

namespace Tobrellan.Game;

[Pending]
public partial class ExplorerChestDataMgr : Singleton<ExplorerChestDataMgr>
{
    public bool CheckIsNeedNotice() => false;
}

namespace Tobrellan.Game;

[Pending]
public partial class ExplorerChestDataMgr : Singleton<ExplorerChestDataMgr>
{
    public bool CheckIsNeedNotice() => false;

    // What the hub asks
    public Action? hideEnterBtnAction;
    public bool ShouldDisplayEnterBtn(bool checkCity) => false;
}

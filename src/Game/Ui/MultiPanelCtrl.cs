/*
 * Declares the shared instance through which panels are counted and queued; the count here is 0
 * and the last panel null, which callers must accept.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MultiPanelCtrl : Singleton<MultiPanelCtrl>
{
    public bool isOpenBusynessDialog;

    public void CheckScene() { }
    public void ResetPanelList() { }
    public void CheckAutoOpenPanel() { }
    public void ClearWaitAutoOpenQueue(bool isBeginner) { }
    public void SetHUDInfoBtnsStatus(bool isEnable) { }
    public int GetPanelShowListCount() => 0;
    public WinBase? GetTheLastPanelInShowList() => null;
}

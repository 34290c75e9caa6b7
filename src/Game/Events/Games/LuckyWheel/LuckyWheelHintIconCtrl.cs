namespace Tobrellan.Game;

[Pending]
public partial class LuckyWheelHintIconCtrl : Component
{
    public void SetIcoBtnOnClickAction(Action action) { }
    public void GameWinPanelInitUI() { }
    public void GameWinPanelHideUI() { }
}

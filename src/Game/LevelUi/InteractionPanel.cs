namespace Tobrellan.Game;

/// <summary>The buttons beside a level: boosters and pause.</summary>
[Pending]
public partial class InteractionPanel : WinBase
{
    public PropItem? PropSockBtn;
    public PropItem? PropSweetsBtn;
    public PropItem? PropAutoServeBtn;
    public PropItem? PropTipBtn;
    public PropItem? PropOnlyDrikBtn;
    public PropItem[] propArr = [];
    public bool isAllCan;

    public void AllPropBtnCanUse(bool isCan) { }
    public void ChangeTipBtnStatus(int custom) { }
    public void ChangeOnlyDrinkBtnStatus(bool IsInteractable) { }

    /// <summary>A candy flies to the customer and fills its patience.</summary>
    public void UseCandySingle(Customer customer, bool isTrue)
    {
        customer.MyStatus = ECustomerStatus.none;
        customer.ChangeSatisfaction(GameModeBase.MaxWaitTime, false, false);
        customer.ResetGoodFlag();
        customer.MyStatus = ECustomerStatus.CS_Waiting;
    }
    public void RefreshPanel(int count) { }
    public SceneObject? GetPropSockBtnTrans() => PropSockBtn.Live()?.Object;
    public void RefershImg() { }
}

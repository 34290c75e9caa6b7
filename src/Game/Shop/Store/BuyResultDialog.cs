namespace Tobrellan.Game;

[Pending]
public partial class BuyResultDialog : WinBase
{
    public new Action? CloseCallBack;

    public void FillInfo(bool isSuccess, bool isCancel) { }
}

/*
 * FillInfo takes the outcome of a purchase and changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BuyResultDialog : WinBase
{
    public void FillInfo(bool isSuccess, bool isCancel) { }
}

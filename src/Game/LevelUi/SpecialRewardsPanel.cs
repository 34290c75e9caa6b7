/*
 * Adds to WinBase a continue handler that does nothing when called.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpecialRewardsPanel : WinBase
{
    public void OnContinueButtonClick() { }
}

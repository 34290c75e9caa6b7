/*
 * Answers null for either state, so callers must do without a circle image.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CountDownItem : Component
{
    public Image? GetCountDownStateCircleImg(bool isnormal) => null;
    public void SetBurned() { }
}

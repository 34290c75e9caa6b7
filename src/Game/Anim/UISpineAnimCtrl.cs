/*
 * Extends SpineAnimCtrlBase with raycast and flip calls for a figure in a panel.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UISpineAnimCtrl : SpineAnimCtrlBase
{
    public void SetRaycastTarget(bool isRaycastTarget) { }
    public void SetInitalFlipX(bool isFlip) { }
    public void SetInitalFlipY(bool isFlip) { }
}

/*
 * Extends SpineAnimCtrlBase with calls for a skeleton's alpha, colour and horizontal flip, and a
 * public start-over flag.
 */
namespace Tobrellan.Game;

[Pending]
public partial class SpineAnimCtrl : SpineAnimCtrlBase
{
    public bool IsStartOver;

    public Tween DoSkeletonAlpha(float endValue, float duration) => Tweens.Value(endValue, endValue, duration, static _ => { });
    public void SetSkeletonAlpha(float a) { }
    public void SetSkeletonColor(Color c) { }
    public void SetInitalFlipX(bool isFlip) { }
    public void ClearComplete() { }
}

namespace Tobrellan.Game;

[Pending]
public partial class HomeTouchAction : Component
{
    public static HomeTouchAction? Instance;

    public void SetIsCanDrag(bool isCan) { }
    public void ShowPressArrowAnim() { }
    public void HidePressArrowAnim(bool isEnd) { }
}

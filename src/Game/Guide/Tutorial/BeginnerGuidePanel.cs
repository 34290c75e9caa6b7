namespace Tobrellan.Game;

[Pending]
public partial class BeginnerGuidePanel : WinBase
{
    public void SetBGMaskImgColor(Color color) { }
}

namespace Tobrellan.Game;

[Pending]
public partial class HomeMenuPanel : WinBase
{
    public void SpecialOpen() { }
    public void SpecialRevive() { }
}

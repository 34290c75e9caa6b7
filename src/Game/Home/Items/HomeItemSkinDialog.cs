namespace Tobrellan.Game;

[Pending]
public partial class HomeItemSkinDialog : WinBase
{
    public List<Component> SkinItems = [];

    public void FillInfo(int YachtItemId, bool IsTask = false, int TaskID = 0, int Target = 0, bool IsUpdate = false) { }
}

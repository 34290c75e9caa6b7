namespace Tobrellan.Game;

[Pending]
public partial class GameFailPanel : WinBase
{
    public override void Close()
    {
        base.Close();
        PlayerLevelData.GameWinOrFailReset();
    }
}

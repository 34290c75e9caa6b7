namespace Tobrellan.Game;

[Pending]
public partial class MiniGameManager : Singleton<MiniGameManager>
{
    public MiniGameType MiniGameType { get; set; }

    public MiniGameType CheckMiniGame() => default;
    public bool TryOpenMiniGameWindow(bool isAutoOpen) => false;
}

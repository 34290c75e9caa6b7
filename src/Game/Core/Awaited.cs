namespace Tobrellan.Game;

// Members of the level engine that the shell asks for. Delete each line here as soon as its class has it.

public static partial class GameInstance
{
    public static EGameStatus LevelCurrentStatus;
}

public partial class PlayerStatistics : Singleton<PlayerStatistics>
{
    public void Save() { }
}

public static partial class GameModeBase
{
    public static bool GameWin;
}

public partial class GameStartAnimHandle
{
    public void SetMaskHeight(float maskHeight) { }
    public void PlayGameStartAnim(Action? cb) => cb?.Invoke();
}

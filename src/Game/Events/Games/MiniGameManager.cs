namespace Tobrellan.Game;

/// <summary>After ten won levels a small game is due. It takes the place of the level panel until it is won or skipped.</summary>
public sealed class MiniGameManager : Singleton<MiniGameManager>
{
    public const int TriggerCount = 10;
    const int KeysNeeded = 15;

    readonly List<IMiniGame> _miniGames = [];

    /// <summary>The one that is due.</summary>
    public MiniGameType MiniGameType
    {
        get => Enum.TryParse<MiniGameType>(PlayerRuntimeData.GetMIniGameName(), out var kind) && Enum.IsDefined(kind) ? kind : MiniGameType.None;
        set => PlayerRuntimeData.SetMIniGameName($"{value}");
    }

    /// <summary>Counts a won level, unless a game is due already.</summary>
    public MiniGameType CheckMiniGame()
    {
        if (PlayerRuntimeData.PlayerAllKeys() < KeysNeeded)
            return MiniGameType.None;
        if (MiniGameType is not MiniGameType.None and var due)
            return due;
        var count = PlayerRuntimeData.GetMiniGameLevelCount() + 1;
        if (count < TriggerCount)
        {
            PlayerRuntimeData.SetMiniGameLevelCount(count);
            return MiniGameType = MiniGameType.None;
        }
        return MiniGameType = (MiniGameType)Rand.Int((int)MiniGameType.D_Finder, (int)MiniGameType.Max);
    }

    /// <summary>False if none can be played now: then the level's panel opens as usual.</summary>
    public bool TryOpenMiniGameWindow(bool isAutoOpen)
    {
        if (_miniGames.Count == 0)
            GetAllMiniGames();
        if (_miniGames.Find(static game => game.CheckActive()) is not { } game)
            return false;
        game.OpenMiniGame(isAutoOpen);
        PlayerRuntimeData.SetMiniGameLevelCount(0);
        return true;
    }

    public List<IMiniGame> GetAllMiniGames()
    {
        _miniGames.Clear();
        _miniGames.Add(new DFinderManager());
        return _miniGames;
    }

    public void ClearMiniGame()
    {
        PlayerRuntimeData.SetMiniGameLevelCount(0);
        MiniGameType = MiniGameType.None;
    }
}

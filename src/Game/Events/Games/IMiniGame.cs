namespace Tobrellan.Game;

/// <summary>A game between two levels.</summary>
public interface IMiniGame
{
    bool CheckActive();

    /// <summary>Opens the way into it, or queues that.</summary>
    void OpenMiniGame(bool isAutoOpen);
}

namespace Tobrellan.Services;

/// <summary>A part of the game's server. Every class with this is found by itself.</summary>
public interface IEndpoints
{
    void Map(Routes routes);

    /// <summary>An account is being deleted: nothing of it may stay in the state.</summary>
    void Forget(GameState state, string account) { }
}

namespace Tobrellan.Services;

/// <summary>A part of the game's server. Every class with this is found by itself.</summary>
public interface IEndpoints
{
    void Map(Routes routes);

    /// <summary>An account is being deleted: nothing of it may stay in the state.</summary>
    void Forget(GameState state, string account) { }

    /// <summary>A push link opens. What is returned is asked about once a second for the texts that are new; it stores nothing.</summary>
    Func<Call, IEnumerable<string>>? Listen() => null;
}

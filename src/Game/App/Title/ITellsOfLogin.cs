namespace Tobrellan.Game;

/// <summary>A panel in which the player can link an account.</summary>
public interface ITellsOfLogin
{
    Action? OnLoginCompleted { get; set; }
}

/*
 * Keeps a player profile and a connected flag for a platform's service, and leaves connecting and
 * achievements to subclasses. IsConnected starts false, and UpdateConnect changes it;
 * AppleGameCenterManager logs its achievement outcomes only while it is true.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>A platform's own service for players and their achievements.</summary>
public abstract class GameCenterManager(RemotePlayerProfile profile)
{
    public RemotePlayerProfile PlayerProfile = profile;
    public bool IsConnected;

    public bool HaveConnect() => IsConnected;
    public void UpdateConnect(bool value) => IsConnected = value;
    public string? GetID() => PlayerProfile.id;
    public string? GetName() => PlayerProfile.userName;

    public abstract void ConnectToGameCenter();
    public abstract void LoadUserAchievements();
    public abstract void LoadGameAchievementDescriptions();
    public abstract void UpdateUserAchievements(string id, double progress);
}

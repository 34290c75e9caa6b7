namespace Tobrellan.Game.DmNetwork;

public enum PlayerPresence { Online, OnlineAndAway, OnlineAndBusy, Offline, Playing }

/// <summary>A player as a platform's game service knows him.</summary>
public class RemotePlayerProfile
{
    public string? userName;
    public string? id;
    public Sprite? image;
    public PlayerPresence state;
    public bool isFriend;
}

public class AppleGameCenterPlayer : RemotePlayerProfile;

public class GooglePlayerProfile : RemotePlayerProfile;

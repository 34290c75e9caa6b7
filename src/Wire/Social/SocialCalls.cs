namespace Tobrellan.Services;

// What travels to and from the service behind both sign-ins.

public enum SocialWay
{
    Friends,
    Apple,
}

public sealed record SocialSignInRequest(string[] Permissions);

/// <summary>Who the player is there, and the proof of it. Declined permissions have commas between them.</summary>
public sealed record SocialGrant(string UserId, string Token, string? Name = null, string? DeclinedPermissions = null)
{
    public override string ToString() => $"the grant of {UserId}";
}

public sealed record SocialTokenRequest(string Token)
{
    public override string ToString() => "a token";
}

public sealed record SocialProfile(string Name);

public sealed record SocialUserRequest(string UserId);

public sealed record SocialStanding(bool IsAuthorized);

public sealed record SocialShareRequest(string Text);

public sealed record SocialShared(bool IsSeen);

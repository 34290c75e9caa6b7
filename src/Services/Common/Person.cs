namespace Tobrellan.Services;

/// <summary>A real player's account, as the other services may see it.</summary>
/// <param name="Level">Packed, as the game sends it.</param>
/// <param name="HasFriends">The social sign-in is linked.</param>
public sealed record Person(string Id, DateTime Created, string? Name, string? AvatarUrl, int Level, int Stars, bool HasFriends);

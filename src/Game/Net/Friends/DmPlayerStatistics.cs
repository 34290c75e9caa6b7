/*
 * Carries one player's standing to the rankings, copied at each assignment.
 */
namespace Tobrellan.Game;

public struct DmPlayerStatistics
{
    public string? PlayFabID;
    public string? PlayerName;
    public int MaxLevel;
    public int StarScore;
    public string? PicUrl;
    public int AvatarFrame;
}

/*
 * Holds one mail with its text, times, read mark and rewards; the rewards map a string key to a
 * whole number and may be null.
 */
namespace Tobrellan.Game.TobrellanApi;

public class Mail
{
    public int mailId { get; set; }
    public string? mailType { get; set; }
    public string? subject { get; set; }
    public string? body { get; set; }
    public long sendTime { get; set; }
    public long expireTime { get; set; }
    public bool isRead { get; set; }
    public string? Params { get; set; }
    public Dictionary<string, int>? rewards { get; set; }
}

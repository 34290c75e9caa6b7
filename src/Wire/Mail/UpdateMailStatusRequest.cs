/*
 * Marks a batch of mails as read or claimed; a flag left alone is false, not absent.
 */
namespace Tobrellan.Game.TobrellanApi;

public class UpdateMailStatusRequest : Request
{
    public string? userId { get; set; }
    public List<int>? mailIds { get; set; }
    public bool isRead { get; set; }
    public bool isClaimed { get; set; }
}

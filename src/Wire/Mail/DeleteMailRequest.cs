/*
 * Names the player and the batch of mails to delete.
 */
namespace Tobrellan.Game.TobrellanApi;

public class DeleteMailRequest : Request
{
    public string? userId { get; set; }
    public List<int>? mailIds { get; set; }
}

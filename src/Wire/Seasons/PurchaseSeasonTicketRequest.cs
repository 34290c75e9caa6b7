/*
 * Asks to buy a season ticket; ticketType is a plain int, so a SeasonTicketType must be cast to
 * it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class PurchaseSeasonTicketRequest : Request
{
    public string? userId { get; set; }
    public int ticketType { get; set; }   // a SeasonTicketType
    public int eventId { get; set; }
    public string? eventName { get; set; }
    public int avatarFrame { get; set; }
}

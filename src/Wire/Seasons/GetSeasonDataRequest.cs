/*
 * Asks for the data of one season, chosen by its eventId.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetSeasonDataRequest : Request
{
    public int eventId { get; set; }
}

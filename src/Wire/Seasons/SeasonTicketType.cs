/*
 * Fixes the numbers that ticketType carries in PurchaseSeasonTicketRequest, so reordering must not
 * change them.
 */
namespace Tobrellan.Game.TobrellanApi;

public enum SeasonTicketType
{
    GOLDEN = 0,
    SILVER = 1,
}

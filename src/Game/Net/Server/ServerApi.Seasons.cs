/*
 * Puts the season calls on the server's wire: reading a season adds the event id to the path as a
 * segment and sends no query, while the two updates send the whole request as a PUT body.
 */
namespace Tobrellan.Game.TobrellanApi;

// The season pass
public static partial class ServerApi
{
    public static void GetSeasonData(GetSeasonDataRequest request, Action<GetSeasonDataResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetSeasonData, [request.eventId], [], done, failed);

    public static void UpdateUserAvatarFrame(UpdateUserAvatarFrameRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateUserAvatarFrame, request, done, failed);

    public static void PurchaseSeasonTicket(PurchaseSeasonTicketRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.PurchaseSeasonTicket, request, done, failed);
}

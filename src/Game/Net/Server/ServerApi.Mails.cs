/*
 * Reads the mailbox and changes or deletes mail. The list is asked for by user, last mail id and
 * language as named values, while the two changes send their request whole, with Put and Delete.
 */
namespace Tobrellan.Game.TobrellanApi;

// The mailbox
public static partial class ServerApi
{
    public static void GetMailList(GetMailListRequest request, Action<GetMailListResult>? done, Action<ResultError>? failed) =>
        Get(ApiCalls.GetMailList, [], [("userId", request.userId), ("lastMailId", request.lastMailId), ("lang", request.lang)], done, failed);

    public static void UpdateMailStatus(UpdateMailStatusRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Put(ApiCalls.UpdateMailStatus, request, done, failed);

    public static void DeleteMail(DeleteMailRequest request, Action<ResultEmpty>? done, Action<ResultError>? failed) =>
        Delete(ApiCalls.DeleteMail, request, done, failed);
}

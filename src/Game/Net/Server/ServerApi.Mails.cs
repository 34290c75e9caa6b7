using System.Globalization;

namespace Tobrellan.Game.TobrellanApi;

// The mailbox
public static partial class ServerApi
{
    public static void GetMailList(GetMailListRequest request, Action<GetMailListResult?> done, Action<ResultError> failed)
    {
        var query = new OrderedDictionary<string, string>
        {
            ["userId"] = request.userId ?? "",
            ["lastMailId"] = request.lastMailId.ToString(CultureInfo.InvariantCulture),
            ["lang"] = request.lang ?? "",
        };
        ServerApiHttp.Instance.MakeGetCall(ServerApiSettings.GetFullUrlWithParams("/mail/GetMailList", null, query), done, failed);
    }

    public static void UpdateMailStatus(UpdateMailStatusRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakePutCall(ServerApiSettings.GetFullUrl("/mail/UpdateMailStatus"), request, done, failed);

    public static void DeleteMail(DeleteMailRequest request, Action<ResultEmpty?> done, Action<ResultError> failed) =>
        ServerApiHttp.Instance.MakeDeleteCall(ServerApiSettings.GetFullUrl("/mail/DeleteMail"), request, done, failed);
}

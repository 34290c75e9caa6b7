using System.Text.Json;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>Carries every call to the game's server. Exactly one of a call's two callbacks runs.</summary>
public class ServerApiHttp : Component
{
    const double Limit = 15;
    const int Refused = 404;
    const int Success = 200;

    static readonly JsonSerializerOptions lenient = new() { PropertyNameCaseInsensitive = true };

    public static ServerApiHttp Instance { get; private set; } = null!;

    public override void OnCreate() => Instance = this;

    public void MakeGetCall<TResult>(string url, Action<TResult?>? done, Action<ResultError>? failed) => Call("GET", url, null, done, failed);

    public void MakePostCall<TResult>(string url, Request request, Action<TResult?>? done, Action<ResultError>? failed) => Call("POST", url, request, done, failed);

    public void MakePutCall<TResult>(string url, Request request, Action<TResult?>? done, Action<ResultError>? failed) => Call("PUT", url, request, done, failed);

    public void MakeDeleteCall<TResult>(string url, Request request, Action<TResult?>? done, Action<ResultError>? failed) => Call("DELETE", url, request, done, failed);

    /// <summary>Without a network or a sign-in nothing is sent.</summary>
    public bool CanRequest()
    {
        if (!CheckNetwork.Check())
        {
            Log.Info("未联网");
            return false;
        }
        if (TBRequestData.sessionTicket == "")
            TBRequestData.sessionTicket = DmFacebookPlayFabManager.SessionTicket;
        if (TBRequestData.sessionTicket != "")
            return true;
        Log.Info("TBRequestData.sessionTicket是空");
        return false;
    }

    public ResultError GenerateResultError(int code, string? message, int errorCode) => new() { HttpCode = code, ErrorMessage = message, ErrorCode = errorCode };

    void Call<TResult>(string method, string url, Request? request, Action<TResult?>? done, Action<ResultError>? failed)
    {
        if (!CanRequest())
        {
            failed?.Invoke(GenerateResultError(Refused, "CanRequest", 0));
            return;
        }
        var body = request is null ? null : JsonSerializer.SerializeToUtf8Bytes(request, request.GetType());
        var call = new WebRequest(url, method, body) { Headers = { ["authToken"] = TBRequestData.sessionTicket } };
        Web.Send(call, answer => Take(url, answer, done, failed), Limit);
    }

    void Take<TResult>(string url, WebAnswer answer, Action<TResult?>? done, Action<ResultError>? failed)
    {
        if (answer.Status is > 0 and <= 400)
        {
            ProcessResponse(answer.Text, done, failed);
            return;
        }
        Log.Info($"请求地址:{url}发生错误: {answer.Error}");
        failed?.Invoke(GenerateResultError(answer.Status, answer.Error, 0));
    }

    public void ProcessResponse<TResult>(string text, Action<TResult?>? done, Action<ResultError>? failed)
    {
        TResult? result = default;
        var error = default(ResultError);
        try
        {
            var reply = JsonSerializer.Deserialize<HttpResponse>(text, lenient) ?? new HttpResponse();
            if (reply.code != Success)
                error = GenerateResultError(reply.code, reply.errorMessage, reply.errorCode);
            else if (reply.data.ValueKind is not (JsonValueKind.Undefined or JsonValueKind.Null))
                result = reply.data.Deserialize<TResult>(lenient);
        }
        catch (JsonException problem)
        {
            error = GenerateResultError(0, problem.Message, 0);
        }

        if (error is null)
            done?.Invoke(result);
        else
            failed?.Invoke(error);
    }
}

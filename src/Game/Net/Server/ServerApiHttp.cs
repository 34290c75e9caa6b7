/*
 * Sends calls to the game's server and turns each answer into one callback. The Make methods pass
 * their body to HttpRequest, which lets CanRequest check the network and refresh the shared
 * ticket, then sends with WithTicket. The answer goes to Take, which lets Read judge it and then
 * runs failed or done. ProcessResponse enters at Take with a text that is already at hand.
 * OnCreate must have run first, because callers reach this component through Instance.
 */
using System.Text.Json;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Services;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>Carries every call to the game's server. Exactly one of a call's two callbacks runs, and a success always brings a record.</summary>
public partial class ServerApiHttp : Component
{
    const double Limit = 15;
    /// <summary>
    /// Compared with the code inside the envelope, not with the HTTP status.
    /// </summary>
    const int Success = 200;
    /// <summary>
    /// The lowest status that counts as failed, and the one failed status whose body is still read
    /// for the server's own error.
    /// </summary>
    const int BadRequest = 400;
    /// <summary>
    /// Also given as HttpCode when a call was never sent; the message "CanRequest" marks that case.
    /// </summary>
    const int Refused = 404;

    public static ServerApiHttp Instance { get; private set; } = null!;

    public override void OnCreate()
    {
        Instance = this;
        // Set as a function, so both languages are looked up whenever it is called, not fixed at
        // creation.
        Sender.Languages = static () => (ServerApiSettings.GetMailLanguageCode(), LanguageManager.Get2LetterIsoCodeFromSystemLanguage());
    }

    public void MakeGetCall<TResult>(string url, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        HttpRequest("GET", url, null, done, failed);

    public void MakePostCall<TResult>(string url, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        HttpRequest("POST", url, WireJson.Bytes(request), done, failed);

    public void MakePutCall<TResult>(string url, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        HttpRequest("PUT", url, WireJson.Bytes(request), done, failed);

    public void MakeDeleteCall<TResult>(string url, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        HttpRequest("DELETE", url, WireJson.Bytes(request), done, failed);

    /// <summary>Without a network or a sign-in nothing is sent.</summary>
    public bool CanRequest()
    {
        if (!CheckNetwork.Check())
        {
            Log.Info("Nothing sent: no network");
            return false;
        }
        // After a change of account the old ticket would reach another player's data.
        if (!string.IsNullOrEmpty(DmFacebookPlayFabManager.SessionTicket))
            TBRequestData.sessionTicket = DmFacebookPlayFabManager.SessionTicket;
        // An empty SessionTicket does not clear the stored one, so a ticket stored earlier still
        // counts as signed in.
        if (!string.IsNullOrEmpty(TBRequestData.sessionTicket))
            return true;
        Log.Info("Nothing sent: not signed in");
        return false;
    }

    public ResultError GenerateResultError(int code, string? message, int errorCode) => new() { HttpCode = code, ErrorMessage = message, ErrorCode = errorCode };

    public void HttpRequest<TResult>(string method, string url, byte[]? body, Action<TResult>? done, Action<ResultError>? failed) where TResult : new()
    {
        // CanRequest must come before WithTicket: it may replace the stored ticket that WithTicket
        // then copies into the header.
        if (CanRequest())
            Web.Send(WithTicket(method, url, body), answer => Take(url, answer, done, failed), Limit);
        else
            failed?.Invoke(GenerateResultError(Refused, "CanRequest", 0));
    }

    public void ProcessResponse<TResult>(string text, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        Take("", WebAnswer.Of(text), done, failed);

    static WebRequest WithTicket(string method, string url, byte[]? body) =>
        new(url, method, body) { Headers = { [WireHeaders.AuthToken] = TBRequestData.sessionTicket } };

    /// <summary>
    /// Status 0 counts as failed along with 400 and above; 399 still passes.
    /// </summary>
    static bool HasFailed(WebAnswer answer) => answer.Status is 0 or >= BadRequest;

    static string ErrorText(WebAnswer answer) => answer.Error != "" ? answer.Error : $"HTTP {answer.Status}";

    // The callbacks run outside the reading: what they throw is no bad answer.
    void Take<TResult>(string url, WebAnswer answer, Action<TResult>? done, Action<ResultError>? failed) where TResult : new()
    {
        // An error from Read means failure. Without one, result may still be null, and done then
        // gets a fresh TResult.
        if (Read<TResult>(url, answer, out var result) is { } error)
            failed?.Invoke(error);
        else
            done?.Invoke(result ?? new TResult());
    }

    ResultError? Read<TResult>(string url, WebAnswer answer, out TResult? result)
    {
        result = default;
        if (HasFailed(answer))
            Log.Info($"{url}: {ErrorText(answer)}");
        // Status 400 goes on to the envelope. A 500 ends here with HttpCode 500 and ErrorCode 0,
        // whatever its body says.
        if (answer.Status is 0 or > BadRequest)
            return GenerateResultError(answer.Status, ErrorText(answer), 0);
        try
        {
            // A body of "null" deserializes to null; throwing here sends it down the same path as
            // broken JSON.
            var reply = JsonSerializer.Deserialize<HttpResponse>(answer.Body, WireJson.Options) ?? throw new JsonException("The answer is empty");
            if (answer.Status == BadRequest)
                Log.Info($"{url} refused: {reply.errorMessage}");
            // HTTP 200 is not enough: an envelope with code 500 is an error too, and HttpCode then
            // holds the envelope's code.
            if (answer.Status == BadRequest || reply.code != Success)
                return GenerateResultError(reply.code, reply.errorMessage, reply.errorCode);
            // An envelope without data leaves result at its default. Deserializing an undefined
            // element would throw an InvalidOperationException, which the catch below does not
            // take.
            if (reply.data.ValueKind != JsonValueKind.Undefined)
                result = reply.data.Deserialize<TResult>(WireJson.Options);
            return null;
        }
        catch (JsonException problem)
        {
            return Unreadable(url, answer, problem);
        }
    }

    ResultError Unreadable(string url, WebAnswer answer, JsonException problem)
    {
        Log.Info($"{url} answered something unreadable: {problem.Message}");
        // HttpCode keeps the HTTP status, so an unreadable answer can be an error with HttpCode
        // 200.
        return GenerateResultError(answer.Status, "Unhandled exception: " + problem.Message, 0);
    }
}

/*
 * Posts requests as JSON and hands the answer, read into the wanted type, to one of two callbacks.
 * Login goes through Call and stores its result as Session; from then on Call adds the session's
 * ticket to each request, so operations on an account come after a login. Put sends raw bytes to a
 * full address, without the ticket and without Limit.
 */
using System.Text.Json;
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Carries the calls to the accounts' backend, and holds the session. Exactly one of a call's two callbacks runs, in a later frame.</summary>
public static class BackendClient
{
    const double Limit = 10;

    /// <summary>
    /// A null where none is allowed, or a missing constructor parameter, makes reading throw. Read
    /// turns that into null, so a half-filled answer counts as a failure.
    /// </summary>
    static readonly JsonSerializerOptions strict = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    /// <summary>The last login that succeeded.</summary>
    public static BackendLoginResult? Session { get; private set; }

    public static string TitleId => Settings.Text("backendTitle");

    /// <summary>
    /// Session is set before done runs, so done can already make calls with the new ticket. A
    /// failed login leaves the earlier session in place.
    /// </summary>
    public static void Login(BackendIdentity identity, BackendLoginRequest request, Action<BackendLoginResult?> done, Action<BackendError?> failed) =>
        Call<BackendLoginResult>($"login/{identity}", request, result => done(Session = result), failed);

    public static void Call<TResult>(string operation, object request, Action<TResult?> done, Action<BackendError?> failed) where TResult : class
    {
        var call = new WebRequest($"{Settings.Text("backend")}/{operation}", "POST", JsonSerializer.SerializeToUtf8Bytes(request));
        if (Session is { } session)
            call.Headers[WireHeaders.SessionTicket] = session.SessionTicket;
        Web.Send(call, answer =>
        {
            // A good status is not enough: a body that cannot be read goes to failed as well. If
            // the body is no BackendError either, the error gets code 0 and words from Trouble,
            // such as "an answer with status 502 that is of no use".
            if (answer.Ok && Read<TResult>(answer) is { } result)
                done(result);
            else
                failed(Read<BackendError>(answer) ?? new(0, Trouble(answer)));
        }, Limit);
    }

    public static void Put(string address, byte[] payload, Action<byte[]?> done, Action<string?> failed) =>
        Web.Send(new WebRequest(address, "PUT", payload) { BodyKind = "application/octet-stream" }, answer =>
        {
            if (answer.Ok)
                done(answer.Body);
            else
                failed(Trouble(answer));
        });

    internal static string Trouble(WebAnswer answer) => answer.Error != "" ? answer.Error : $"an answer with status {answer.Status} that is of no use";

    internal static T? Read<T>(WebAnswer answer) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(answer.Body, strict);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

using System.Globalization;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>
/// What can be asked of the game's server. Exactly one of a call's two callbacks runs: later, or at once
/// when there is no network or no sign-in.
/// </summary>
public static partial class ServerApi
{
    static void Get<TResult>(string path, object?[] segments, (string Name, object? Value)[] query, Action<TResult>? done, Action<ResultError>? failed) where TResult : new()
    {
        var pairs = new OrderedDictionary<string, string>(query.Select(static one => KeyValuePair.Create(one.Name, AsText(one.Value))));
        ServerApiHttp.Instance.MakeGetCall(ServerApiSettings.GetFullUrlWithParams(path, [.. segments.Select(AsText)], pairs), done, failed);
    }

    static void Post<TResult>(string path, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        ServerApiHttp.Instance.MakePostCall(ServerApiSettings.GetFullUrl(path), request, done, failed);

    static void Put<TResult>(string path, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        ServerApiHttp.Instance.MakePutCall(ServerApiSettings.GetFullUrl(path), request, done, failed);

    static void Delete<TResult>(string path, Request request, Action<TResult>? done, Action<ResultError>? failed) where TResult : new() =>
        ServerApiHttp.Instance.MakeDeleteCall(ServerApiSettings.GetFullUrl(path), request, done, failed);

    static string AsText(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}

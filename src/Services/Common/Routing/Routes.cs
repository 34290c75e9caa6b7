namespace Tobrellan.Services;

/// <summary>
/// The endpoints of the game's server. A request's record is filled from its body, its query and the parts
/// behind its path, whose members are named last. A handler that returns nothing answers with an empty record.
/// </summary>
public sealed class Routes
{
    readonly Dictionary<(string Verb, string Path), Route> all = [];

    public IEnumerable<string> Paths => all.Keys.Select(static key => key.Path);

    public Route Get<TRequest, TResult>(string path, Func<Call, TRequest, TResult> handler, params string[] segments) where TResult : notnull => Add("GET", path, handler, segments);

    public Route Post<TRequest, TResult>(string path, Func<Call, TRequest, TResult> handler) where TResult : notnull => Add("POST", path, handler, []);
    public Route Put<TRequest, TResult>(string path, Func<Call, TRequest, TResult> handler) where TResult : notnull => Add("PUT", path, handler, []);
    public Route Delete<TRequest, TResult>(string path, Func<Call, TRequest, TResult> handler) where TResult : notnull => Add("DELETE", path, handler, []);

    public Route Post<TRequest>(string path, Action<Call, TRequest> handler) => Post(path, Silent(handler));
    public Route Put<TRequest>(string path, Action<Call, TRequest> handler) => Put(path, Silent(handler));
    public Route Delete<TRequest>(string path, Action<Call, TRequest> handler) => Delete(path, Silent(handler));

    internal Route? Find(string verb, string path) => all.GetValueOrDefault((verb, path));

    Route Add<TRequest, TResult>(string verb, string path, Func<Call, TRequest, TResult> handler, string[] segments) where TResult : notnull
    {
        var route = new Route(typeof(TRequest), (call, request) => handler(call, (TRequest)request), segments);
        all.Add((verb, path), route);
        return route;
    }

    static Func<Call, TRequest, ResultEmpty> Silent<TRequest>(Action<Call, TRequest> handler) => (call, request) =>
    {
        handler(call, request);
        return new ResultEmpty();
    };
}

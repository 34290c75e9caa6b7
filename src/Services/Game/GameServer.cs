/*
 * Turns a web request into one handler call and wraps the result, or a Refusal, in a JSON
 * envelope. Answer calls Handle, which looks up the route, then the signed-in owner, runs the
 * handler on a fresh Call and stores it. Routes and Parts are built on first use and kept, so the
 * services' instances outlive a request, while the state file is opened anew for each.
 */
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>The game's own server: checks the ticket, finds the handler, stores what it changed and writes the envelope.</summary>
public static class GameServer
{
    internal const string StateName = "game.json";

    const int Success = 200;
    const int PathLength = 3;   // "", family, call

    static IEndpoints[]? parts;
    static Routes? routes;

    public static Routes Routes => routes ??= MapAll();

    /// <summary>
    /// A class takes part as soon as it implements IEndpoints; it needs a public constructor
    /// without parameters.
    /// </summary>
    internal static IEndpoints[] Parts => parts ??=
    [
        .. typeof(GameServer).Assembly.GetTypes()
            .Where(static type => type.IsClass && type.IsAssignableTo(typeof(IEndpoints)))
            .Select(static type => (IEndpoints)Activator.CreateInstance(type)!),
    ];

    internal static WebAnswer Answer(WebRequest request)
    {
        try
        {
            return new WebAnswer(Success, WireJson.Bytes(new { code = Success, status = "ok", data = Handle(request) }));
        }
        catch (Refusal refusal)
        {
            return new WebAnswer(refusal.Status, WireJson.Bytes(new { code = refusal.Status, status = "error", errorMessage = refusal.Message, errorCode = refusal.Code }));
        }
    }

    static object Handle(WebRequest request)
    {
        var address = new Uri(request.Address);
        // "/a/b/7" splits into "", "a", "b" and "7": the route is "/a/b", and "7" is left for the
        // request's record.
        var pieces = address.AbsolutePath.Split('/');
        var route = Find(request.Method, string.Join('/', pieces.Take(PathLength)));
        var owner = AccountServer.OwnerOf(request.Headers.GetValueOrDefault(WireHeaders.AuthToken)) ?? throw new Refusal(401, "Not signed in");

        var call = new Call(owner, Clock.DeviceUtc, new StateFile<GameState>(StateName));
        var result = route.Answer(call, request, pieces[PathLength..], address.Query);
        // A Refusal thrown by the handler skips this line, so a refused call stores nothing.
        call.Store();
        return result;
    }

    static Route Find(string verb, string path)
    {
        if (Routes.Find(verb, path) is { } route)
            return route;
        Log.Error($"The game's server has no handler for {verb} {path}");
        throw new Refusal(404, "No such call");
    }

    static Routes MapAll()
    {
        var all = new Routes();
        foreach (var part in Parts)
            part.Map(all);
        return all;
    }
}

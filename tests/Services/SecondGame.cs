using System.Text.Json;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Tests.Services;

/// <summary>Makes accounts and gives each a frame, as fast as it can: in the test's process, and in one beside it.</summary>
static class SecondGame
{
    public const string Order = "second-game";
    public const int Accounts = 100;

    const double Patience = 1e6;   // game time passes while the other process holds the lock

    public static void Run(string folder, string name, Action ready)
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        Settings.Override("servicesFolder", folder);
        ready();
        for (var number = 0; number < Accounts; number++)
        {
            var login = JsonSerializer.Deserialize<BackendLoginResult>(
                Send(run, new($"{Settings.Text("backend")}/login/Custom", "POST", WireJson.Bytes(new BackendLoginRequest("", name + number, true)))))!;
            Send(run, new(Settings.Text("gameServer") + ApiCalls.UpdateUserAvatarFrame, "PUT", WireJson.Bytes(new UpdateUserAvatarFrameRequest { avatarFrame = number }))
            {
                Headers = { [WireHeaders.AuthToken] = login.SessionTicket },
            });
        }
    }

    static byte[] Send(Headless run, WebRequest request)
    {
        WebAnswer? answer = null;
        Web.Send(request, came => answer = came, Patience);
        run.Until(() => answer is not null, Patience);
        return answer!.Ok ? answer.Body : throw new InvalidOperationException($"{request.Address}: {answer.Status}");
    }
}

using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>How a second start asks the running game to come forward. Being let out again is its answer.</summary>
sealed class Doorbell : IDisposable
{
    static readonly Task nobody = new TaskCompletionSource().Task;

    readonly string name;
    NamedPipeServerStream? door;
    Task visitor = nobody;

    public Doorbell(string folder)
    {
        name = NameOf(folder);
        WaitForVisitor();
    }

    /// <summary>True once for each ring. Asked in every frame, so a game that hangs gives no answer.</summary>
    public bool HasRung()
    {
        if (!visitor.IsCompleted)
            return false;

        var came = visitor.IsCompletedSuccessfully;
        WaitForVisitor();
        return came;
    }

    /// <summary>False when no game answers in that time.</summary>
    public static bool Ring(string folder, TimeSpan patience)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.In, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            pipe.Connect(patience);
            return Task.WaitAny([pipe.ReadAsync(new byte[1]).AsTask()], patience) == 0;
        }
        catch (InvalidOperationException)
        {
            return true;   // Windows: the game has let us out again before we had looked round
        }
        catch (Exception problem)
        {
            Log.Info($"No game answers ({problem.Message})");
            return false;
        }
    }

    // One can play without a bell, so no fault of it may reach the game.
    void WaitForVisitor()
    {
        try
        {
            door ??= new(name, PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            if (door.IsConnected)
                door.Disconnect();
            visitor = door.WaitForConnectionAsync();
        }
        catch (Exception problem)
        {
            visitor = nobody;
            Log.Info($"A second start will not find this game ({problem.Message})");
        }
    }

    public void Dispose() => door?.Dispose();

    // Short: on macOS the whole path of a pipe has about a hundred letters.
    static string NameOf(string folder) => $"tobrellan-{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(folder)))[..16]}";
}

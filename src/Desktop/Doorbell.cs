using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>How a second start asks the running game to come forward. Being let out again is its answer.</summary>
sealed class Doorbell : IDisposable
{
    readonly NamedPipeServerStream? door;
    Task visitor = Task.CompletedTask;

    public Doorbell(string folder)
    {
        try
        {
            door = new(NameOf(folder), PipeDirection.Out, 1, PipeTransmissionMode.Byte, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
            visitor = door.WaitForConnectionAsync();
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Info($"A second start will not find this game ({problem.Message})");
        }
    }

    /// <summary>True once for each ring. Asked in every frame, so a game that hangs gives no answer.</summary>
    public bool HasRung()
    {
        if (door == null || !visitor.IsCompleted)
            return false;

        var came = visitor.IsCompletedSuccessfully;
        door.Disconnect();
        visitor = door.WaitForConnectionAsync();
        return came;
    }

    /// <summary>False when no game answers in that time.</summary>
    public static bool Ring(string folder, TimeSpan patience)
    {
        using var pipe = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.In, PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
        try
        {
            pipe.Connect(patience);
            return pipe.ReadAsync(new byte[1]).AsTask().Wait(patience);
        }
        catch (Exception problem) when (problem is TimeoutException or IOException or UnauthorizedAccessException or AggregateException)
        {
            return false;
        }
    }

    public void Dispose() => door?.Dispose();

    // Short: on macOS the whole path of a pipe has about a hundred letters.
    static string NameOf(string folder) => $"tobrellan-{Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(folder)))[..16]}";
}

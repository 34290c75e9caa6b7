using SDL;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>Two games at once would write over each other's saves. The system frees the seat even after a crash.</summary>
static class Seat
{
    // How Linux, macOS and Windows say that somebody else holds the file.
    static readonly int[] heldByAnother = [11, 35, unchecked((int)0x80070020)];

    /// <summary>Makes the folder the player's. Null, with the reason told, when no game can run in it.</summary>
    public static IDisposable? TryTake(string folder, out bool isTaken)
    {
        isTaken = false;
        try
        {
            Files.UseFolder(folder);
            return new FileStream(Files.Full("running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException problem) when (heldByAnother.Contains(problem.HResult))
        {
            isTaken = true;
            Log.Info("The game is already running.");
        }
        catch (Exception problem) when (Files.IsFileProblem(problem))
        {
            Tell($"Tobrellan keeps your progress in {folder}, but cannot write there.\n{problem.Message}\nFree some space or check the folder's permissions, then start again.");
        }
        return null;
    }

    // Who started the game by its icon sees no console.
    static unsafe void Tell(string text)
    {
        Log.Error(text);
        SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Tobrellan", text, null);
    }
}

/*
 * Runs Xvfb as a child process and reads its screen from the file it keeps in a temporary folder.
 * Start waits until the server has told its display number, Picture can then be called repeatedly,
 * and Dispose ends the server and removes the folder.
 */
using System.Buffers.Binary;
using System.Diagnostics;
using SkiaSharp;

namespace Tobrellan.Dev;

/// <summary>A screen in memory for a window, where there is no display.</summary>
sealed class VirtualScreen : IDisposable
{
    readonly Process server;
    readonly string folder;

    public string Name { get; }

    VirtualScreen(Process server, string folder, string name)
    {
        this.server = server;
        this.folder = folder;
        Name = name;
    }

    public static VirtualScreen Start(int width, int height)
    {
        var folder = Directory.CreateTempSubdirectory("tobrellan-screen").FullName;
        // With -displayfd 1 the server picks a free display itself and writes its number to
        // standard output.
        string[] arguments = ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-fbdir", folder, "-nolisten", "tcp"];
        var start = new ProcessStartInfo("Xvfb", arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        var server = Process.Start(start)!;
        // Standard error is read and dropped, as a full pipe would block the server.
        server.ErrorDataReceived += (_, _) => { };
        server.BeginErrorReadLine();
        // Waits for the number, 99 becoming ":99"; null means that the output ended without one.
        var number = server.StandardOutput.ReadLine() ?? throw new InvalidOperationException("Xvfb did not start");
        return new VirtualScreen(server, folder, $":{number}");
    }

    /// <summary>What the screen shows now. The server keeps it in a file: a header of 32-bit numbers, a palette, the pixels.</summary>
    public SKBitmap Picture()
    {
        using var stream = new FileStream(Path.Combine(folder, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        int Field(int index) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(index * 4));

        var (headerSize, width, height, rowBytes, paletteSize) = (Field(0), Field(4), Field(5), Field(12), Field(19));
        var pixels = bytes.AsSpan(headerSize + paletteSize * 12);
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        // Row by row, because the two sides may pad their rows differently.
        for (var y = 0; y < height; y++)
            pixels.Slice(y * rowBytes, width * 4).CopyTo(picture.GetPixelSpan()[(y * picture.RowBytes)..]);
        return picture;
    }

    public void Dispose()
    {
        // The server must be gone before its folder is deleted.
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        Directory.Delete(folder, true);
    }
}

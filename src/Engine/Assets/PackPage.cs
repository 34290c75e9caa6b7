using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>A page in a pack. Its pixels come with the first drawing or a prefetch and go when others need the room.</summary>
sealed class PackPage(string path, PackedPage page) : SpritePage
{
    /// <summary>What all pages together may take. Pages of the present frame stay in any case.</summary>
    internal static long Budget = 208 << 20;

    /// <summary>What the present scene may take beyond that.</summary>
    internal static long Spare;

    // Drawn for a page that cannot be read.
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1, SKColorType.Rgba8888, SKAlphaType.Premul), new byte[4]);
    static readonly List<PackPage> loaded = [];
    static bool hasGrown;

    SKImage? image;
    Task? reading;
    long lastFrame;

    long Bytes => 4L * page.Width * page.Height;

    public override SKImage Image
    {
        get
        {
            lastFrame = Clock.Frame;
            var pixels = image ?? LoadLate();
            if (hasGrown)
                MakeRoom();
            return pixels;
        }
    }

    SKImage LoadLate()
    {
        PagesInView.ReadAll();
        return Load();
    }

    /// <summary>Reads the pixels if they are not there. Any thread may call it.</summary>
    public SKImage Load()
    {
        SKImage fresh;
        lock (this)
        {
            if (image is not null)
                return image;
            fresh = Read();
            Coverage = new Coverage(fresh);
            image = fresh;
        }
        lastFrame = Clock.Frame;
        lock (loaded)
        {
            loaded.Add(this);
            hasGrown = true;
        }
        return fresh;
    }

    /// <summary>Counts as just drawn, or it would be the first to make room.</summary>
    public Task Prefetch()
    {
        lastFrame = Clock.Frame;
        if (image is not null || !Loop.IsDrawn)
            return Task.CompletedTask;
        return reading is { IsCompleted: false } ? reading : reading = Task.Run(LoadAndHalve);
    }

    void LoadAndHalve()
    {
        Load();
        lock (this)
        {
            if (image is not null)
                HalveAhead(image);
        }
    }

    public void Release()
    {
        ComingPages.Clear();
        lock (loaded)
        {
            Free();
            loaded.Remove(this);
        }
    }

    public static void ReleaseAll()
    {
        Spare = 0;
        ComingPages.Clear();
        lock (loaded)
        {
            foreach (var page in loaded)
                page.Free();
            loaded.Clear();
        }
    }

    /// <summary>Frames are counted from 0 again: what was drawn before is the first to make room.</summary>
    public static void CountAnew()
    {
        lock (loaded)
        {
            foreach (var page in loaded)
                page.lastFrame = -1;
        }
    }

    /// <summary>The baker may have mended their packs.</summary>
    public static void TryDamagedAgain()
    {
        lock (loaded)
        {
            foreach (var page in loaded.Where(page => page.image == nothing).ToList())
            {
                page.Free();
                loaded.Remove(page);
            }
        }
    }

    static void MakeRoom()
    {
        lock (loaded)
        {
            hasGrown = false;
            var total = 0L;
            foreach (var page in loaded)
                total += page.Bytes;
            if (total <= Budget + Spare)
                return;

            loaded.Sort(static (a, b) => a.lastFrame.CompareTo(b.lastFrame));
            while (total > Budget + Spare && loaded.Count > 0 && loaded[0].lastFrame < Clock.Frame - 1)
            {
                total -= loaded[0].Bytes;
                loaded[0].Free();
                loaded.RemoveAt(0);
            }
        }
    }

    void Free()
    {
        lock (this)
        {
            if (image != nothing)
                image?.Dispose();
            image = null;
            DropHalves();
        }
    }

    // Into pixels of its own: an image that decodes itself leaves a second copy in the drawing library's cache.
    static SKImage Decode(byte[] coded, SKImageInfo info)
    {
        using var data = SKData.CreateCopy(coded);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("no picture");
        using var pixels = SKBitmap.Decode(codec, info.WithAlphaType(codec.Info.IsOpaque ? SKAlphaType.Opaque : SKAlphaType.Premul))
            ?? throw new InvalidDataException("cannot be decoded");
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    unsafe SKImage Read()
    {
        try
        {
            var info = new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
            if (page.IsCoded)
                return Decode(PackFile.Read(path, page.Bytes), info);

            var pixels = NativeMemory.Alloc((nuint)page.Bytes.Size);
            try
            {
                PackFile.Read(path, page.Bytes, new Span<byte>(pixels, page.Bytes.Size));
            }
            catch
            {
                NativeMemory.Free(pixels);
                throw;
            }
            using var pixmap = new SKPixmap(info, (nint)pixels);
            return SKImage.FromPixels(pixmap, static (address, _) => NativeMemory.Free((void*)address));
        }
        catch (Exception problem) when (problem is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"{path}: damaged, its pictures stay empty ({problem.Message})");
            return nothing;
        }
    }
}

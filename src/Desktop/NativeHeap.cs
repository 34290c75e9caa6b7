using System.Runtime.InteropServices;

namespace Tobrellan.Desktop;

/// <summary>
/// The C library of Linux learns to serve even pages of pixels from its heap, which then grows full of holes and never
/// shrinks. Told a fixed limit, it gives each large block back to the system.
/// </summary>
static unsafe class NativeHeap
{
    const int OwnMappingFrom = -3;
    const int Bytes = 512 << 10;

    public static void GiveLargeBlocksBack()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var setOption))
            ((delegate* unmanaged<int, int, int>)setOption)(OwnMappingFrom, Bytes);
    }
}

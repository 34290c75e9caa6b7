using System.Runtime.InteropServices;

namespace Tobrellan.Engine;

/// <summary>
/// Without a graphics card, textures lie in the C library's heap. Fresh memory from the system is dear there: of a picture that
/// comes into view it takes most of the time. So the heap keeps what a scene frees for the pictures to come, and gives back
/// what is left over when the next scene stands.
/// </summary>
public static unsafe class NativeHeap
{
    const int OwnMappingFrom = -3;
    const int Bytes = 4 << 20;      // larger blocks would leave holes that few others fit into

    public static void KeepPictures()
    {
        if (Find("mallopt") is var setOption and not 0)
            ((delegate* unmanaged<int, int, int>)setOption)(OwnMappingFrom, Bytes);
    }

    /// <summary>Takes some 30 ms.</summary>
    public static void GiveBack()
    {
        if (Find("malloc_trim") is var trim and not 0)
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out var address) ? address : 0;
}

namespace Tobrellan.Engine;

/// <summary>Resumes routines and awaited tasks.</summary>
static class Routines
{
    public static void RunFrame() { }

    public static void RunStep() { }

    public static void RunFrameEnd() { }
}

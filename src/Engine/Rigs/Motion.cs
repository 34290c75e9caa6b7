namespace Tobrellan.Engine;

/// <summary>Moves rigs, clips and particles on by one frame.</summary>
static class Motion
{
    public static void RunFrame() { }
}

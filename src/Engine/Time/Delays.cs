namespace Tobrellan.Engine;

/// <summary>Calls that wait for their time.</summary>
static class Delays
{
    public static void RunFrame() { }
}

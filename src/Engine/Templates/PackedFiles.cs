namespace Tobrellan.Engine;

/// <summary>What templates read from the packs.</summary>
static class PackedFiles
{
    [Pending]
    public static string? Text(string path) => null;

    [Pending]
    public static T? Asset<T>(string path) where T : class => null;
}

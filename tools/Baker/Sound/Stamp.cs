using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text.Json;

namespace Tobrellan.Baker.Sound;

/// <summary>Tells whether a clip would still be made as it was: a hash of all that it is made from.</summary>
static class Stamp
{
    /// <summary>Raise it when a change of the renderer changes how clips sound.</summary>
    const int Renderer = 1;

    public static string Of(Score score, Songbook book, string font)
    {
        using var hash = Begin($"{font} {score.Name} {score.Seconds} {score.Loop} {score.Loudness}");
        foreach (var stave in score.Staves)
        {
            Add(hash, $"{stave.Player} {stave.Sound} {stave.Level} {stave.Pan} {book.Instruments[stave.Sound]}");
            hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(stave.Notes)));
        }
        return End(hash);
    }

    public static string Of(string name, Recipe recipe)
    {
        using var hash = Begin(name);
        Add(hash, JsonSerializer.Serialize(recipe, Manuscript.Format));
        return End(hash);
    }

    static IncrementalHash Begin(string text)
    {
        var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        Add(hash, $"{Renderer} {text}");
        return hash;
    }

    static void Add(IncrementalHash hash, string text) => hash.AppendData(MemoryMarshal.AsBytes(text.AsSpan()));

    static string End(IncrementalHash hash) => Convert.ToHexStringLower(hash.GetHashAndReset())[..16];
}

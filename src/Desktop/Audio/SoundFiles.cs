using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>Opens clips. Effects stay in memory; music is read anew each time.</summary>
sealed class SoundFiles
{
    const double LongestEffect = 8;             // seconds

    readonly Dictionary<SoundClip, Effect> effects = [];

    public ISamples Open(SoundClip clip)
    {
        if (effects.TryGetValue(clip, out var effect))
            return effect.Begin();
        var file = Files.ReadShared(Path.Combine(SoundClips.Folder, clip.Path + ".opus"));
        if (clip.Seconds > LongestEffect)
            return new OpusStream(file);
        return (effects[clip] = new Effect(file)).Begin();
    }
}

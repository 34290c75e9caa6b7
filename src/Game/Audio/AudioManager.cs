namespace Tobrellan.Game;

/// <summary>Plays a clip by name on its own object's source, mostly for a clip's events.</summary>
public class AudioManager : Component
{
    public void PlayClip(string sound)
    {
        if (TakeClip(sound, loop: false) is { } source)
            source.PlayOnce(source.Clip);
    }

    public void PlayLoopClip(string sound)
    {
        if (TakeClip(sound, loop: true) is not { } source)
            return;
        Log.Info(source.Clip!.Name);
        source.Play();
    }

    public void StopClip(string sound)
    {
        if (Get<SoundSource>() is { } source && source.Clip?.Name == sound)
            source.Stop();
    }

    SoundSource? TakeClip(string sound, bool loop)
    {
        if (string.IsNullOrEmpty(sound) || Get<SoundSource>() is not { } source)
            return null;
        if (!VoiceManager.SoundState)
        {
            source.Stop();
            return null;
        }
        if (AssetsManager.Load<SoundClip>($"Assets/Audio/Sounds/{sound}.mp3") is not { } clip)
            return null;
        (source.Clip, source.Loop) = (clip, loop);
        return source;
    }
}

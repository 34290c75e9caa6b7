namespace Tobrellan.Engine;

/// <summary>Plays clips for its object. Falls silent when the object is hidden or destroyed.</summary>
public class SoundSource : Component
{
    readonly List<PlayingSound> onces = [];
    PlayingSound? main;

    /// <summary>What the next <see cref="Play"/> plays.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>0 to 1; heard at once.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>1 is as recorded; pitch goes along.</summary>
    public float Speed { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Something sounds. False while paused, and without a clip.</summary>
    public bool Playing
    {
        get
        {
            foreach (var once in onces)
                if (once is { Over: false, Paused: false })
                    return true;
            return main is { Over: false, Paused: false };
        }
    }

    /// <summary>Starts the clip anew, or goes on after <see cref="Pause"/>.</summary>
    public void Play()
    {
        if (main is { Over: false, Paused: true } && main.Asked == Clip)
        {
            SetPaused(false);
            return;
        }
        Sounds.Stop(main);
        main = Clip != null && CanSound ? Sounds.Begin(new PlayingSound(Clip, this, once: false)) : null;
    }

    /// <summary>Plays a clip over what sounds already.</summary>
    public void PlayOnce(SoundClip? clip, float volume = 1)
    {
        onces.RemoveAll(static once => once.Over);
        if (clip != null && CanSound)
            onces.Add(Sounds.Begin(new PlayingSound(clip, this, once: true, volume)));
    }

    public void Pause() => SetPaused(true);

    public void Stop()
    {
        Sounds.Stop(main);
        foreach (var once in onces)
            Sounds.Stop(once);
        onces.Clear();
        main = null;
    }

    public override void OnHide() => Stop();

    // Others may play it while the scene is still being made, before OnShow.
    bool CanSound => !Gone && Enabled && Object.ShownInTree;

    void SetPaused(bool on)
    {
        foreach (var once in onces)
            once.Paused = on;
        if (main != null)
            main.Paused = on;
    }
}

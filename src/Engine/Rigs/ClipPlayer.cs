/*
 * Ties a Playback, which holds the time and state of the clip, to the ObjectTracks that write its
 * values into the scene. Play loads the file if need be, lets the Playback choose the clip, binds
 * its tracks and joins Motion's list. From then on Motion calls Move in each frame in which the
 * object is shown, and Show passes a new pose on.
 */
namespace Tobrellan.Engine;

/// <summary>Plays clips on the scene objects below it: places, turns, sizes, tints, sprites, visibility and number fields.</summary>
public sealed class ClipPlayer : Component, IPlaysClips, IMoving
{
    readonly Playback playback;
    ObjectTracks? tracks;
    string file = "";

    public ClipPlayer() => playback = new Playback(this);

    /// <summary>The file with the clips: "rigs/shop" is content/rigs/shop.xml.</summary>
    public string File
    {
        get => file;
        set
        {
            // Clips loads the new file when it is next asked for; tracks bound before stay until
            // the next Play.
            file = value;
            playback.File = null;
        }
    }

    /// <summary>Plays at every showing, unless something plays already.</summary>
    public string Auto { get; set; } = "";

    public float Speed { get => playback.Speed; set => playback.Speed = value; }

    [Derived]
    public float Time
    {
        get => (float)playback.Time;
        set
        {
            playback.Time = value;
            Motion.Add(this);
        }
    }

    public string Current => playback.Current;
    public bool Playing => playback.Playing;
    public IReadOnlyList<string> Names => Clips?.ClipNames ?? [];
    public Signal Began => playback.Began;
    public Signal Ended => playback.Ended;
    public Signal Looped => playback.Looped;

    RigFile? Clips => playback.File ??= RigFile.Load(file);

    Component IMoving.Owner => this;

    public override void OnShow()
    {
        if (Auto != "" && !Playing)
            Play(Auto);
    }

    // Code fills it after the first showing.
    public override void OnFirstFrame()
    {
        if (Current == "")
            OnShow();
    }

    public bool Play(string name, int times = -1, Action? done = null)
    {
        // Fills playback.File, which the Bind below relies on. Motion is told even when no clip is
        // found, since done and Ended must still be heard in the next frame.
        _ = Clips;
        Motion.Add(this);
        if (!playback.Play(name, times, done))
            return false;
        (tracks ??= new ObjectTracks(Object)).Bind(playback.File!, playback.Clip!, playback.Numbers);
        return true;
    }

    public void Play()
    {
        playback.Resume();
        Motion.Add(this);
    }

    public void Pause() => playback.Pause();

    public void Stop() => playback.Stop();

    public void Advance(float seconds)
    {
        playback.Advance(seconds);
        Show();
    }

    public bool Has(string name) => Clips?.Find(name).Clip is not null;

    public float Length(string name) => Clips is null ? -1 : playback.LengthOf(name);

    public Signal Cue(string name) => playback.Cue(name);

    bool IMoving.Move(float seconds)
    {
        var goesOn = playback.Move(seconds);
        if (playback.IsNew)
            Show();
        // If code run by Move calls Play, Motion.Add does nothing, as the player is still listed;
        // a plain false would then drop the clip just begun.
        return goesOn || playback.Playing;
    }

    void Show()
    {
        playback.IsNew = false;
        if (playback.Clip is not null)
            tracks?.Show(playback.Time);
    }
}

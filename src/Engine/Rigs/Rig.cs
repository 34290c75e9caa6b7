using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// A puppet of limbs that plays clips. On UI objects it is as large as its drawings and lies in the order of its canvas,
/// unless it has a layer or order of its own; in the scene 100 of its units are 1 world unit.
/// </summary>
public sealed partial class Rig : SceneVisual, IPlaysClips, IMoving
{
    static readonly string[] noSkins = [];

    readonly Playback playback;
    string file = "";
    string look = "";
    string skin = "";
    string[] skins = noSkins;
    bool flipX;

    public Rig() => playback = new Playback(this);

    /// <summary>The file with limbs and clips: "rigs/guest" is content/rigs/guest.xml.</summary>
    public string File
    {
        get => file;
        set
        {
            if (file == value)
                return;
            file = value;
            playback.File = null;
            playback.Stop();
            rest = [];
        }
    }

    /// <summary>Stands for $look in the names of its sprites: which guest, which machine.</summary>
    public string Look
    {
        get => look;
        set
        {
            if (look == value)
                return;
            look = value;
            Dress();
        }
    }

    /// <summary>Names of skins from its file, later ones over earlier ones: "tall happy".</summary>
    public string Skin
    {
        get => skin;
        set
        {
            if (skin == value)
                return;
            skin = value;
            skins = TextValue.Words(value);
            Dress();
        }
    }

    /// <summary>Names the skin that every rig wears whose file has it: a season's.</summary>
    public static Func<string>? Season { get; set; }

    /// <summary>Seconds in which a new clip takes over from the pose before it.</summary>
    public float Fade { get; set; }

    public bool FlipX
    {
        get => flipX;
        set
        {
            flipX = value;
            SeenPlace = -1;
        }
    }

    /// <summary>Plays when it is first shown, unless something plays already.</summary>
    public string Auto { get; set; } = "";

    public float Speed { get => playback.Speed; set => playback.Speed = value; }

    [Derived]
    public float Time
    {
        get => (float)playback.Time;
        set => playback.Time = value;
    }

    public string Current => playback.Current;
    public bool Playing => playback.Playing;
    public IReadOnlyList<string> Names => Plan?.ClipNames ?? [];
    public Signal Began => playback.Began;
    public Signal Ended => playback.Ended;
    public Signal Looped => playback.Looped;

    Component IMoving.Owner => this;

    RigFile? Plan => playback.File ??= RigFile.Load(file);

    public override void OnShow()
    {
        if (Auto != "" && !Playing && Current == "")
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
        _ = Plan;
        Motion.Add(this);
        if (Fade > 0 && Current != "")
            KeepPose();
        if (!playback.Play(name, times, done))
            return false;
        Dress();
        return true;
    }

    public void Play()
    {
        playback.Resume();
        Motion.Add(this);
    }

    public void Pause() => playback.Pause();

    public void Stop() => playback.Stop();

    public void Advance(float seconds) => playback.Advance(seconds);

    /// <summary>Ends the clip and shows the limbs as the file and the skins place them.</summary>
    public void RestPose()
    {
        playback.Rest();
        fadeLeft = 0;
        Dress();
    }

    public bool Has(string name) => Plan?.Find(name).Clip is not null;

    public float Length(string name) => Plan is null ? -1 : playback.LengthOf(name);

    public Signal Cue(string name) => playback.Cue(name);

    /// <summary>Where a limb's pivot stands in the world, to put something into a hand.</summary>
    public Vector3 PlaceOf(string limb)
    {
        Pose();
        var place = Plan?.LimbNamed(limb) ?? -1;
        if (place < 0)
        {
            Plan?.Miss($"limb \"{limb}\"");
            return Object.Position;
        }
        var point = places[place].MapPoint(now[place].PivotX, -now[place].PivotY);
        return Object.ToWorldPoint(new Vector3(point.X * Unit * (flipX ? -1 : 1), -point.Y * Unit, 0));
    }

    bool IMoving.Move(float seconds)
    {
        fadeLeft = Math.Max(0, fadeLeft - seconds);
        return playback.Move(seconds) || playback.Playing || fadeLeft > 0;
    }
}

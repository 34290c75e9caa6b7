namespace Tobrellan.Game;

/// <summary>Shows a device as new: it comes before everything else for a while, with sparkle and sound.</summary>
public partial class NewDeviceAnimHandle : Component
{
    const string Front = "DmUILayer";
    const int FrontOrder = -90;

    /// <summary>A canvas or a picture, and where it was drawn before.</summary>
    sealed record Raised(Component Thing, string Layer, int Order);

    readonly List<Raised> raised = [];

    public void StartNewDeviceAnim(SceneObject Root, float scale, float duration)
    {
        Log.Info("Start  NewDeviceAnim");
        if (Get<ClipPlayer>() is { Playing: false, Names.Count: > 0 } clips)
            clips.Play(clips.Names[0]);
        Object.LocalScale = new Vector3(scale);
        Raise(Root);
        if (VoiceManager.SoundState && Get<SoundSource>() is { } source && !HasJustBegun(source.Clip))
            source.Play();
        After(duration, StopAnim);
    }

    // A grill comes with its plates and its meat: three times the same sound would be three times as loud.
    static bool HasJustBegun(SoundClip? clip) => Array.Exists(Sounds.Active.ToArray(), sound => sound.Clip == clip && sound.Position == 0);

    void Raise(SceneObject root)
    {
        var canvases = new List<Canvas>();
        var pictures = new List<SceneSprite>();
        var rigs = new List<Rig>();
        root.AllBelow(canvases, hidden: true);
        root.AllBelow(pictures, hidden: true);
        root.AllBelow(rigs, hidden: true);
        foreach (var canvas in canvases)
        {
            canvas.OwnSorting = true;
            raised.Add(new Raised(canvas, canvas.Layer, canvas.Order));
        }
        // The last picture stays where it is, and so do the rays.
        foreach (var picture in pictures.SkipLast(1).Where(picture => !picture.Object.IsBelow(Object)))
            raised.Add(new Raised(picture, picture.Layer, picture.Order));
        foreach (var rig in rigs)
            raised.Add(new Raised(rig, rig.Layer, rig.Order));
        // What lay in a nearer layer stays in front, as a glass in its machine; nothing gets as far as the panels.
        foreach (var thing in raised)
        {
            var isNearer = Layers.RankOf(thing.Layer) > Layers.RankOf(raised[0].Layer);
            Place(thing.Thing, Front, isNearer ? 0 : Math.Min(0, thing.Order - raised[0].Order + FrontOrder));
        }
    }

    public void StopAnim()
    {
        foreach (var thing in raised)
            Place(thing.Thing, thing.Layer, thing.Order);
        raised.Clear();
        Object.Destroy();
    }

    static void Place(Component thing, string layer, int order)
    {
        switch (thing.Live())
        {
            case Canvas canvas: (canvas.Layer, canvas.Order) = (layer, order); break;
            case SceneVisual picture: (picture.Layer, picture.Order) = (layer, order); break;
        }
    }
}

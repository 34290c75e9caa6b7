/*
 * Turns a clip's tracks into writes on the objects at and below a root. Bind does the slow work
 * once per play: it finds each track's object, and Complete adds the component, sprites, rest
 * place or setter that the channel needs. Show then goes over the bound list for a given time,
 * writing sprites and visibility itself and the other values through Set. Bind must come before
 * Show, and again for another clip or other numbers in its name. Rest places outlive a Bind, and
 * the setters are shared by all instances.
 */
using System.Numerics;
using System.Reflection;
using System.Reflection.Emit;

namespace Tobrellan.Engine;

/// <summary>Shows a clip on the scene objects below a player.</summary>
sealed class ObjectTracks(SceneObject root)
{
    /// <summary>
    /// One track with what Show needs, looked up beforehand. Complete refuses a colour, sprite or
    /// number track whose part or setter is missing, so those need no null check later.
    /// </summary>
    struct Bound
    {
        public Track Track;
        public SceneObject Thing;
        public Component? Part;
        public Action<Component, float>? Set;
        public Sprite?[]? Sprites;
        public Vector2 Rest;
    }

    /// <summary>
    /// A null value records that the member cannot be set, so the reflection is not repeated for
    /// it.
    /// </summary>
    static readonly Dictionary<(Type, string), Action<Component, float>?> setters = [];

    readonly List<Bound> bound = [];
    /// <summary>
    /// Kept over every Bind, because an object may still stand where the last clip left it. With a
    /// rest X of 10 and a track value of 5 it stands at 15; taken as the new rest, that would put
    /// the next play at 20.
    /// </summary>
    Dictionary<SceneObject, Vector2>? rests;

    /// <summary>Finds what the clip moves. What is missing is told once and left out.</summary>
    public void Bind(RigFile file, ClipData clip, string[] numbers)
    {
        bound.Clear();
        foreach (var track in clip.Tracks)
        {
            var thing = track.Target == "" ? root : root.Child(track.Target);
            if (thing is null)
            {
                file.Miss($"object \"{track.Target}\" below {root.Path}, which clip \"{clip.Name}\" moves");
                continue;
            }
            var one = new Bound { Track = track, Thing = thing };
            if (Complete(ref one, file, numbers))
                bound.Add(one);
            else
                file.Miss($"{track.Member} on {thing.Path}, which clip \"{clip.Name}\" moves");
        }
    }

    public void Show(double time, float weight = 1)
    {
        // The span lets each struct be read in place; the list must not gain or lose items
        // meanwhile.
        foreach (ref readonly var one in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(bound))
        {
            if (one.Thing.Gone)
                continue;
            var track = one.Track;
            // Sprites and visibility cannot be blended, so they take the key that KeyAt gives and
            // ignore the weight. Sprites has one entry per key, so the same index serves both.
            if (track.Channel == Channel.Sprite)
                SetSprite(one.Part!, one.Sprites![track.KeyAt(time)]);
            else if (track.Channel == Channel.Shown)
                one.Thing.Shown = track.Keys[track.KeyAt(time)].Value > 0.5f;
            else
                Set(one, track.At(time), weight);
        }
    }

    bool Complete(ref Bound one, RigFile file, string[] numbers)
    {
        var thing = one.Thing;
        switch (one.Track.Channel)
        {
            case Channel.ByX or Channel.ByY:
                rests ??= [];
                if (!rests.TryGetValue(thing, out one.Rest))
                    rests[thing] = one.Rest = PlaceOf(thing);
                return true;
            case Channel.Red or Channel.Green or Channel.Blue:
                one.Part = thing.Get<Visual>();
                return one.Part is not null;
            case Channel.Alpha:
                one.Part = (Component?)thing.Get<Fader>() ?? thing.Get<Visual>();
                return one.Part is not null;
            case Channel.Sprite:
                one.Part = (Component?)thing.Get<Image>() ?? thing.Get<SceneSprite>();
                // Looked up for every key now, so that Show only has to index. The numbers can
                // lead one clip to different sprites.
                var sprites = new Sprite?[one.Track.Keys.Count];
                for (var i = 0; i < sprites.Length; i++)
                    sprites[i] = file.SpriteOf(one.Track.Keys[i].Text, "", numbers);
                one.Sprites = sprites;
                return one.Part is not null;
            case Channel.Number:
                var dot = one.Track.Member.IndexOf('.');
                var type = one.Track.Member[..dot];
                foreach (var component in thing.Components)
                {
                    // Walks up the base types, so a track may name a base class. The first
                    // component that fits is kept, as a filled Part stops the walk for the rest.
                    for (var level = component.GetType(); level is not null && one.Part is null; level = level.BaseType)
                        one.Part = level.Name == type ? component : null;
                }
                one.Set = one.Part is null ? null : SetterOf(one.Part.GetType(), one.Track.Member[(dot + 1)..]);
                return one.Set is not null;
            default:
                return true;
        }
    }

    /// <summary>
    /// Below weight 1, places, sizes and colours mix with what the object has now, ByX and ByY
    /// shorten their distance from the rest, and turns scale from 0: 90 at 0.5 gives 45. Z and
    /// numbers ignore the weight.
    /// </summary>
    static void Set(in Bound one, float value, float weight)
    {
        var thing = one.Thing;
        switch (one.Track.Channel)
        {
            case Channel.X: Place(thing, PlaceOf(thing) with { X = Mix(PlaceOf(thing).X, value, weight) }); break;
            case Channel.Y: Place(thing, PlaceOf(thing) with { Y = Mix(PlaceOf(thing).Y, value, weight) }); break;
            case Channel.ByX: Place(thing, PlaceOf(thing) with { X = one.Rest.X + value * weight }); break;
            case Channel.ByY: Place(thing, PlaceOf(thing) with { Y = one.Rest.Y + value * weight }); break;
            case Channel.Turn: thing.LocalAngles = thing.LocalAngles with { Z = value * weight }; break;
            case Channel.TurnX: thing.LocalAngles = thing.LocalAngles with { X = value * weight }; break;
            case Channel.TurnY: thing.LocalAngles = thing.LocalAngles with { Y = value * weight }; break;
            case Channel.ScaleX: thing.LocalScale = thing.LocalScale with { X = Mix(thing.LocalScale.X, value, weight) }; break;
            case Channel.ScaleY: thing.LocalScale = thing.LocalScale with { Y = Mix(thing.LocalScale.Y, value, weight) }; break;
            case Channel.Z: thing.LocalPosition = thing.LocalPosition with { Z = value }; break;
            case Channel.Number: one.Set!(one.Part!, value); break;
            case Channel.Alpha when one.Part is Fader fader: fader.Alpha = Mix(fader.Alpha, value, weight); break;
            default: SetColour((Visual)one.Part!, one.Track.Channel, value, weight); break;
        }
    }

    static void SetColour(Visual picture, Channel channel, float value, float weight)
    {
        var tint = picture.Tint;
        picture.Tint = channel switch
        {
            Channel.Red => tint with { R = Mix(tint.R, value, weight) },
            Channel.Green => tint with { G = Mix(tint.G, value, weight) },
            Channel.Blue => tint with { B = Mix(tint.B, value, weight) },
            _ => tint with { A = Mix(tint.A, value, weight) },
        };
    }

    static float Mix(float old, float value, float weight) => weight == 1 ? value : old + (value - old) * weight;

    // As templates place it: boxes by their offset.
    static Vector2 PlaceOf(SceneObject thing) => thing.Box?.Offset ?? new Vector2(thing.LocalPosition.X, thing.LocalPosition.Y);

    static void Place(SceneObject thing, Vector2 place)
    {
        if (thing.Box is { } box)
            box.Offset = place;
        else
            thing.LocalPosition = new Vector3(place, thing.LocalPosition.Z);
    }

    static void SetSprite(Component part, Sprite? sprite)
    {
        if (part is Image image)
            image.Sprite = sprite;
        else
            ((SceneSprite)part).Sprite = sprite;
    }

    // Number fields and properties, set without boxing.
    static Action<Component, float>? SetterOf(Type type, string name)
    {
        if (setters.TryGetValue((type, name), out var known))
            return known;
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var property = type.GetProperty(name, Any);
        var field = property is null ? type.GetField(name, Any) : null;
        var kind = property?.PropertyType ?? field?.FieldType;
        if (kind is null || property is { CanWrite: false } || (kind != typeof(float) && kind != typeof(int) && kind != typeof(bool) && kind != typeof(double)))
            return setters[(type, name)] = null;

        // The delegate takes a Component, so the code casts to the real type first; skipVisibility
        // lets it reach private members.
        var method = new DynamicMethod("set " + name, null, [typeof(Component), typeof(float)], typeof(Component).Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Castclass, type);
        code.Emit(OpCodes.Ldarg_1);
        // IL holds a bool as an integer, so int and bool share one conversion, which cuts towards
        // 0: 2.7 gives 2, and 0.9 gives false.
        if (kind == typeof(double))
            code.Emit(OpCodes.Conv_R8);
        else if (kind != typeof(float))
            code.Emit(OpCodes.Conv_I4);
        if (property is not null)
            code.Emit(OpCodes.Callvirt, property.GetSetMethod(nonPublic: true)!);
        else
            code.Emit(OpCodes.Stfld, field!);
        code.Emit(OpCodes.Ret);
        return setters[(type, name)] = method.CreateDelegate<Action<Component, float>>();
    }
}

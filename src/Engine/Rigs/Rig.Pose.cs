/*
 * Works out where a rig's limbs stand at the clip's present time and draws their sprites. FindRest
 * builds the rest pose from the file and the skins; Pose copies it, lets Move lay the clip over
 * it, mixes in the pose kept from the clip before, and then places and sorts the limbs for Paint.
 * Both are skipped while nothing has changed: Dress marks the rest pose as old, and Pose compares
 * time and fade with those it last worked with. The arrays rest, now, before and places share the
 * indexes of the file's Limbs.
 */
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Rig
{
    LimbPose[] rest = [];       // as the file, the skins and the clip's skins have it
    LimbPose[] now = [];
    LimbPose[] before = [];     // the pose that a new clip takes over from
    SKMatrix[] places = [];     // from each limb's space to the rig's, y down
    int[] order = [];           // limbs from the bottom up
    Sprite?[][] sprites = [];   // of the clip's sprite tracks
    SKRect bounds;
    float fadeLeft;
    bool restIsOld = true;
    double posedAt = -1;
    float posedFade;

    float Unit => Object.Box is null ? 1 / Screen.PerUnit : 1;

    internal override bool FollowsCanvas => Object.Box is not null && !HasOwnSorting;

    protected internal override SKRect Bounds
    {
        get
        {
            FindRest();
            var unit = Unit;
            // Mirrored, the left edge comes from the right one: -10 to 30 becomes -30 to 10.
            return flipX
                ? new SKRect(-bounds.Right * unit, bounds.Top * unit, -bounds.Left * unit, bounds.Bottom * unit)
                : new SKRect(bounds.Left * unit, bounds.Top * unit, bounds.Right * unit, bounds.Bottom * unit);
        }
    }

    internal override void Paint(Pen pen, float alpha)
    {
        if (Plan is not { } plan || !pen.Sees(Matrix.MapRect(Bounds)))
            return;
        Pose();
        var unit = Unit;
        var whole = Matrix.PreConcat(SKMatrix.CreateScale(flipX ? -unit : unit, unit));
        var growth = Flat.Growth(whole);
        foreach (var limb in order)
        {
            ref readonly var pose = ref now[limb];
            if (pose.Sprite is not { } sprite || !IsShown(plan, limb))
                continue;
            pen.Use(whole.PreConcat(places[limb]));
            var own = sprite.PlaceOn(sprite.Rectangle(1));
            pen.Draw(sprite, own, growth * own.Width / sprite.Source.Width, Paints.Of(pose.Tint * Tint, alpha));
        }
    }

    /// <summary>
    /// A hidden limb hides the limbs below it, so the walk goes up to the topmost one, whose Parent
    /// is -1.
    /// </summary>
    bool IsShown(RigFile plan, int limb)
    {
        for (; limb >= 0; limb = plan.Limbs[limb].Parent)
        {
            if (!now[limb].Shown)
                return false;
        }
        return true;
    }

    void Dress()
    {
        restIsOld = true;
        // A time the clock does not reach, as it stays at 0 or above, so the next Pose has to
        // work.
        posedAt = -1;
    }

    /// <summary>
    /// Must run before playback takes the new clip, while Pose still gives the old one. In the
    /// middle of a fade it keeps the mixed pose, so the next fade starts from where the limbs
    /// stand.
    /// </summary>
    void KeepPose()
    {
        Pose();
        if (before.Length != now.Length)
            before = new LimbPose[now.Length];
        now.AsSpan().CopyTo(before);
        fadeLeft = Fade;
    }

    void FindRest()
    {
        if (!restIsOld || Plan is not { } plan)
            return;
        restIsOld = false;
        if (rest.Length != plan.Limbs.Count)
        {
            rest = new LimbPose[plan.Limbs.Count];
            now = new LimbPose[rest.Length];
            places = new SKMatrix[rest.Length];
            order = new int[rest.Length];
        }
        for (var i = 0; i < rest.Length; i++)
        {
            rest[i] = LimbPose.Start;
            order[i] = i;
            Apply(plan, plan.Limbs[i].Settings);
        }
        // From here on later settings replace earlier ones: the look's skins, the season's, the
        // rig's own, and last the clip's.
        foreach (var name in plan.SkinsOfLooks.GetValueOrDefault(look) ?? [])
            Wear(plan, name);
        if (Season?.Invoke() is { } season && plan.Skins.ContainsKey(season))
            Wear(plan, season);
        foreach (var name in skins)
            Wear(plan, name);
        foreach (var name in playback.Clip?.Skins ?? noSkins)
            Wear(plan, name);

        var tracks = playback.Clip?.Tracks;
        // Lies beside the clip's tracks, with one sprite per key, so that Move only has to index;
        // tracks of other channels stay null.
        sprites = new Sprite?[tracks?.Count ?? 0][];
        for (var i = 0; i < sprites.Length; i++)
        {
            if (tracks![i].Channel == Channel.Sprite)
                sprites[i] = SpritesOf(plan, tracks[i]);
        }
        FindBounds(plan);
    }

    // Apart, because a lambda would cost its capture in every frame.
    Sprite?[] SpritesOf(RigFile plan, Track track) => [.. track.Keys.Select(key => plan.SpriteOf(key.Text, look, playback.Numbers))];

    void Wear(RigFile plan, string name)
    {
        if (plan.Skins.TryGetValue(name, out var settings))
            Apply(plan, settings);
        else
            plan.Miss($"skin \"{name}\"");
    }

    void Apply(RigFile plan, List<LimbSetting> settings)
    {
        foreach (var setting in settings)
        {
            if (setting.Channel == Channel.Sprite)
                rest[setting.Limb].Sprite = plan.SpriteOf(setting.Text, look, playback.Numbers);
            else
                rest[setting.Limb].Set(setting.Channel, setting.Value);
        }
    }

    // At rest, with room for what clips do.
    void FindBounds(RigFile plan)
    {
        bounds = SKRect.Empty;
        for (var i = 0; i < rest.Length; i++)
        {
            // Uses places as working space. Pose fills it anew, since Dress sets posedAt back
            // whenever it marks the rest pose as old.
            Place(plan, rest, i);
            if (rest[i].Sprite is not { } sprite)
                continue;
            var part = places[i].MapRect(sprite.Rectangle(1));
            bounds = bounds.IsEmpty ? part : SKRect.Union(bounds, part);
        }
        bounds.Inflate(bounds.Width * 0.2f, bounds.Height * 0.2f);
    }

    /// <summary>Works out where every limb is now, if that has changed.</summary>
    void Pose()
    {
        FindRest();
        if (Plan is not { } plan || (posedAt == playback.Time && posedFade == fadeLeft))
            return;
        (posedAt, posedFade) = (playback.Time, fadeLeft);
        rest.AsSpan().CopyTo(now);
        if (playback.Clip is { } clip)
            Move(clip, playback.Time);
        if (fadeLeft > 0 && before.Length == now.Length)
        {
            // The weight grows from 0 to 1: with Fade 0.4 and 0.1 left it is 0.75. Max keeps it
            // from falling below 0 when Fade is lowered on the way.
            for (var i = 0; i < now.Length; i++)
                now[i].MixFrom(before[i], 1 - fadeLeft / Math.Max(Fade, fadeLeft));
        }
        // Upwards, because Place needs the parent's place, and a parent has a lower index than its
        // limbs.
        for (var i = 0; i < now.Length; i++)
            Place(plan, now, i);
        SortLimbs();
    }

    void Move(ClipData clip, double time)
    {
        for (var i = 0; i < clip.Tracks.Count; i++)
        {
            var track = clip.Tracks[i];
            if (track.Limb < 0)
                continue;
            ref var limb = ref now[track.Limb];
            if (track.Channel is Channel.Sprite or Channel.Shown or Channel.Z)
            {
                var key = track.KeyAt(time);
                if (time + Clock.Tolerance < track.Keys[key].At)
                    continue;       // nothing is changed before the first key
                if (track.Channel != Channel.Sprite)
                    limb.Set(track.Channel, track.Keys[key].Value);
                else if (track.Keys[key].Text != "-")
                    limb.Sprite = sprites[i][key];
            }
            else
            {
                limb.Add(track.Channel, track.At(time));
            }
        }
    }

    void Place(RigFile plan, LimbPose[] poses, int limb)
    {
        var parent = plan.Limbs[limb].Parent;
        var place = poses[limb].Place();
        places[limb] = parent < 0 ? place : places[parent].PreConcat(place);
    }

    // Nearly always in order already.
    void SortLimbs()
    {
        // Insertion sort that starts from the last order, so little has to move. Limbs 0, 1 and 2
        // with Z 0, 2 and 1 come out as 0, 2, 1.
        for (var i = 1; i < order.Length; i++)
        {
            var moving = order[i];
            var place = i;
            for (; place > 0 && IsAbove(order[place - 1], moving); place--)
                order[place] = order[place - 1];
            order[place] = moving;
        }
    }

    /// <summary>
    /// Equal Z falls back to the index in the file, which keeps the order the same from frame to
    /// frame.
    /// </summary>
    bool IsAbove(int a, int b) => now[a].Z != now[b].Z ? now[a].Z > now[b].Z : a > b;
}

/*
 * Keeps the time of one clip and turns its movement into events, cues and signals. Play looks a
 * name up in the RigFile and starts what it finds; Move, once a frame, hands the seconds to
 * Advance, which walks from event to event, counts rounds and finishes through End. Handlers may
 * start another clip in the middle of this, so Advance compares plays with the count it began with
 * and leaves off when they differ. A name that finds no clip still comes to an end, in a later
 * frame, so that whoever waits for it goes on.
 */
namespace Tobrellan.Engine;

/// <summary>The clock of a clip: where it is, how often it still comes, and what happens on the way.</summary>
sealed class Playback(Component owner)
{
    static readonly string[] none = [];

    public readonly Signal Began = new();
    public readonly Signal Ended = new();
    public readonly Signal Looped = new();
    Dictionary<string, Signal>? cues;
    Action? done;
    /// <summary>
    /// 0 means without end; Play puts the clip's own Times here when it is given a negative number.
    /// </summary>
    int times;
    int loops;
    int passed;             // events behind the present time
    int plays;              // tells whether a callback has started something else
    long startedIn;
    long missedIn = -1;     // the frame in which a clip was asked for that is not there
    double time;

    public RigFile? File;
    public ClipData? Clip { get; private set; }
    public string[] Numbers { get; private set; } = none;
    public string Current { get; private set; } = "";
    public bool Playing { get; private set; }
    public float Speed = 1;

    /// <summary>Something changed that the next picture must show.</summary>
    public bool IsNew;

    public double Time
    {
        get => time;
        set
        {
            time = Clip is null ? 0 : Math.Clamp(value, 0, Clip.Length);
            // Events before the new time count as passed without happening, so a jump calls
            // nothing; one exactly at the new time is still to come.
            passed = 0;
            while (Clip is not null && passed < Clip.Events.Count && Clip.Events[passed].At < time - Clock.Tolerance)
                passed++;
            IsNew = true;
        }
    }

    public float LengthOf(string name) => File?.Find(name).Clip is { } clip ? (float)clip.Length : -1;

    public bool Play(string name, int times, Action? done)
    {
        var match = File?.Find(name) ?? default;
        if (match.Clip is null)
        {
            File?.Miss($"clip \"{name}\"");
            // The running clip is left as it is. The callback joins those that wait, and Move
            // calls them through End in a later frame, not from inside Play.
            this.done += done;
            missedIn = Clock.Frame;
            return false;
        }
        plays++;
        (Clip, Numbers, Current) = (match.Clip, match.Numbers, name);
        (this.done, this.times, loops, startedIn, missedIn) = (done, times < 0 ? match.Clip.Times : times, 0, Clock.Frame, -1);
        Time = Speed < 0 ? Clip.Length : 0;
        // The setter leaves events at the very end unpassed, but backwards they come first and are
        // looked for at passed - 1.
        if (Speed < 0)
            passed = Clip.Events.Count;
        Playing = true;
        Began.Raise();
        return true;
    }

    public void Resume() => Playing = Clip is not null && (times == 0 || loops < times);

    public void Pause() => Playing = false;

    public void Stop()
    {
        Playing = false;
        loops = times;
        done = null;
        missedIn = -1;
    }

    /// <summary>Ends and forgets the clip.</summary>
    public void Rest()
    {
        Stop();
        (Clip, Current, time) = (null, "", 0);
    }

    public Signal Cue(string name)
    {
        cues ??= [];
        if (!cues.TryGetValue(name, out var signal))
            cues[name] = signal = new Signal();
        return signal;
    }

    /// <summary>One frame; false when there is nothing left to wait for.</summary>
    public bool Move(float seconds)
    {
        if (missedIn >= 0 && missedIn < Clock.Frame)
        {
            missedIn = -1;
            End();
        }
        // A clip that came in this frame shows its first picture now.
        if (Playing && startedIn != Clock.Frame)
            Advance(seconds);
        return Playing || missedIn >= 0;
    }

    public void Advance(double seconds)
    {
        if (Clip is null || !Playing)
            return;
        IsNew = true;
        var play = plays;
        var way = seconds * Speed;
        while (play == plays && Playing)
        {
            var goal = time + way;
            // No movement at all (Speed 0) does not finish a clip, unless its length is 0.
            var isOver = way >= 0 ? goal >= Clip.Length - Clock.Tolerance && (way > 0 || Clip.Length == 0) : goal <= Clock.Tolerance;
            var stop = isOver ? (way >= 0 ? Clip.Length : 0) : goal;
            PassEvents(stop, way >= 0, play);
            if (play != plays || !Playing)
                return;
            time = stop;
            if (!isOver)
                return;

            // What reaches past the end is carried into the next round: length 1, time 0.9 and a
            // step of 0.3 give goal 1.2, stop 1 and 0.2 left, so the clip then stands at 0.2.
            way = goal - stop;
            loops++;
            var isLast = times > 0 && loops >= times;
            if (isLast)
                Playing = false;
            Looped.Raise();
            if (play != plays)
                return;
            if (isLast)
            {
                End();
                return;
            }
            time = Speed >= 0 ? 0 : Clip.Length;
            passed = Speed >= 0 ? 0 : Clip.Events.Count;
            // Without this a clip of length 0 that repeats without end would go round for ever in
            // one call.
            if (Clip.Length <= Clock.Tolerance || Math.Abs(way) <= Clock.Tolerance)
                return;
        }
    }

    void End()
    {
        var call = done;
        // Cleared before the call, since the callback may start a clip with a callback of its own.
        done = null;
        if (call is not null)
            Guard.Run(call, owner);
        Ended.Raise();
    }

    void PassEvents(double stop, bool forward, int play)
    {
        var events = Clip!.Events;
        while (play == plays && Playing)
        {
            var next = forward ? passed : passed - 1;
            if (next < 0 || next >= events.Count || (forward ? events[next].At > stop + Clock.Tolerance : events[next].At < stop - Clock.Tolerance))
                return;
            // Counter and time move before the handlers run, so that they see the event's time and
            // a Play from inside them is not overwritten afterwards.
            passed += forward ? 1 : -1;
            time = events[next].At;
            Happen(events[next]);
        }
    }

    void Happen(in ClipEvent happens)
    {
        if (happens.Cue != "" && cues is not null && cues.TryGetValue(happens.Cue, out var signal))
            signal.Raise();
        if (happens.Call == "")
            return;
        var with = happens.With;
        for (var i = 0; with is not null && with.Contains('$') && i < Numbers.Length; i++)
            with = with.Replace($"${i + 1}", Numbers[i]);
        // The call climbs from the owner's object through its parents and ends at the first whose
        // Send returns true.
        for (var place = owner.Object; place is not null; place = place.Parent)
        {
            if (with is null ? place.Send(happens.Call) : place.Send(happens.Call, with))
                return;
        }
        File!.Miss($"operation \"{happens.Call}\" to call from clip \"{Clip!.Name}\" on {owner}");
    }
}

namespace Tobrellan.Engine;

/// <summary>
/// Tweens one after another and side by side. A link starts in the frame in which the one before it ends.
/// Its owner, for <see cref="Tweens.Kill"/>, is the first tween's target unless another one is named.
/// </summary>
public sealed class Line : Tween
{
    sealed class Link
    {
        public Tween? Tween;
        public Action? Call;
        public double At = -1;
        public bool Together;
        public bool Begun;
    }

    readonly List<Link> links = [];
    int next;
    long cycleFrame = -1;
    double groupStart;
    bool busy;

    internal Line(object? owner) : base(owner, 0) { }

    /// <summary>After all before it.</summary>
    public Line Then(Tween tween) => Add(tween, new Link());

    /// <summary>Together with the link before it.</summary>
    public Line With(Tween tween) => Add(tween, new Link { Together = true });

    /// <summary>So many seconds after the line's start.</summary>
    public Line At(double seconds, Tween tween) => Add(tween, new Link { At = seconds });

    public Line Wait(double seconds) => Then(new CallTween(null, seconds, null));

    public Line Do(Action call)
    {
        links.Add(new Link { Call = call });
        return this;
    }

    public override void Pause()
    {
        base.Pause();
        foreach (var link in links)
            link.Tween?.Pause();
    }

    public override void Play()
    {
        foreach (var link in links)
            link.Tween?.Play();
        base.Play();
    }

    internal override void Rewind()
    {
        base.Rewind();
        RewindLinks();
        cycleFrame = -1;
    }

    // A link has ended: the next one starts at once.
    internal void GoOn()
    {
        if (!busy && !IsDropped)
            Advance();
    }

    private protected override void Move()
    {
        if (busy)
            return;
        busy = true;
        if (cycleFrame < 0)
            cycleFrame = Clock.Frame;
        BeginLinks();
        busy = false;
        if (IsDropped || next < links.Count || !AllOver() || Cycle > 0 && cycleFrame == Clock.Frame)
            return;

        if (CountLoop())
        {
            if (!HasEnded)
                End(done: true);
            return;
        }
        RewindLinks();
        StartLoop();
        cycleFrame = Clock.Frame;
        Move();
    }

    private protected override void JumpToEnd()
    {
        busy = true;
        foreach (var link in links)
        {
            if (link.Call is not null && !link.Begun)
                Guard.Run(link.Call, Target);
            else if (link.Tween is { } tween && (!link.Begun || !tween.HasEnded))
                tween.Kill(complete: true);
            link.Begun = true;
        }
        next = links.Count;
        busy = false;
    }

    private protected override void End(bool done)
    {
        busy = true;
        foreach (var link in links)
        {
            if (link.Begun)
                link.Tween?.Kill();
        }
        busy = false;
        base.End(done);
    }

    Line Add(Tween tween, Link link)
    {
        tween.HoldFor(this);
        link.Tween = tween;
        links.Add(link);
        if (Target is null && tween.Target is not null)
            Owner(tween.Target);
        return this;
    }

    void BeginLinks()
    {
        foreach (var link in links)
        {
            if (link.At >= 0 && !link.Begun && Elapsed + Clock.Tolerance >= link.At)
                Begin(link, Elapsed - link.At);
        }
        while (next < links.Count && !IsDropped)
        {
            var link = links[next];
            if (link.At < 0)
            {
                if (!link.Together && !AllOver(next))
                    return;
                // The first links start with the line itself, not with its first frame.
                if (!link.Together)
                    groupStart = next == 0 ? 0 : Elapsed;
                Begin(link, Elapsed - groupStart);
            }
            next++;
        }
    }

    void Begin(Link link, double ago)
    {
        link.Begun = true;
        if (link.Call is not null)
            Guard.Run(link.Call, Target);
        else
            link.Tween!.Begin(ago);
    }

    // Of the first so many links; those with a time of their own count only for the whole line.
    bool AllOver(int count = -1)
    {
        for (var i = 0; i < (count < 0 ? links.Count : count); i++)
        {
            var link = links[i];
            if (count >= 0 && link.At >= 0)
                continue;
            if (!link.Begun || link.Tween is { HasEnded: false })
                return false;
        }
        return true;
    }

    void RewindLinks()
    {
        next = 0;
        for (var i = links.Count - 1; i >= 0; i--)
        {
            links[i].Begun = false;
            links[i].Tween?.Rewind();
            links[i].Tween?.HoldFor(this);
        }
    }
}

namespace Tobrellan.Game;

/// <summary>
/// A drink machine with one bottle for up to three cups. The bottle stays at a cup for its share of the time before it
/// goes on to the next, and the machine rests when nobody has asked for a drink for as long as one takes.
/// </summary>
public abstract class BottleMachine : MachineShow
{
    protected const float Blend = 0.2f;   // seconds for pictures that take each other's place
    const float FillGap = 0.15f;   // seconds between the cups that are filled when the level starts

    protected sealed class Pour
    {
        public float Time;
        public bool IsBusy;
        public bool HadShare;
    }

    // From the scene
    public bool NeedAutoStart;
    public Vector3[] ProductLevelOffSet = [];
    public SceneObject[] SlotTarget = [];   // the cups
    public Vector3[] SlotPosOffSet = [];

    protected readonly Pour[] pours = [new(), new(), new()];
    BottleAniStateType bottleAniState;
    Vector3 restPlace;
    bool isStart = true;   // the first cups go by their order, not by what is empty
    bool isAtWork;
    float sinceRequest;

    protected int ItemLevel { get; private set; }
    protected int WorkTime { get; private set; }
    int drinkLevel;

    float minAniTime => WorkTime / (float)Math.Max(1, ItemLevel);

    /// <summary>What goes from cup to cup.</summary>
    protected abstract SceneObject? Mover { get; }

    protected abstract ProductSpineAnimHandle? Bottle { get; }

    /// <summary>The level of the machine, the seconds for a drink, and the level of that drink.</summary>
    protected abstract (int Level, int Seconds, int Drink) ReadLevels();

    protected abstract void ShowPour(int cup);

    /// <summary>The machine as it looks when nobody wants a drink.</summary>
    protected abstract void ShowRest();

    protected virtual void OnBottleOpen() { }

    public override void OnCreate() => PropManager.IsUsingProp_CookTime += ResetAll;

    public override void OnDestroy()
    {
        PropManager.IsUsingProp_CookTime -= ResetAll;
        base.OnDestroy();
    }

    public override void OnFirstFrame()
    {
        (ItemLevel, WorkTime, drinkLevel) = ReadLevels();
        restPlace = Mover?.LocalPosition ?? default;
        FollowLevel();
        // Kitchens may still switch it off while they load.
        After(0, () =>
        {
            if (NeedAutoStart)
                StartWork();
        });
    }

    public void StartWork() => Run(StartAniPlay());

    public IEnumerator<Wait> StartAniPlay()
    {
        for (var cup = 0; cup < ItemLevel; cup++)
        {
            Serve(-1);
            yield return Wait.Seconds(FillGap);
        }
    }

    /// <summary>Pours into a cup; -1 lets the machine choose one.</summary>
    protected void Serve(int cup)
    {
        if (PropManager.IsUseCutDownCookTime || !IsActive || ItemLevel == 0)
            return;
        sinceRequest = 0;
        if (!isAtWork)
            Run(RestWhenDone());
        Show(Mover, true);
        ShowPour(cup);
    }

    protected void MoveBottle(int cup)
    {
        VoiceManager.PlayPourWater(true);
        if (bottleAniState == BottleAniStateType.None && Bottle.Live() is not null)
            Run(OpenBottle());
        var place = PlaceOf(cup >= 0 ? cup : FreeCup());
        if (!pours[0].IsBusy)
            Run(PourAt(0, place));
        else if (!pours[1].IsBusy)
            Run(pours[0].HadShare ? PourAt(1, place) : WaitForFirst(place));
        else
            Run(pours[1].HadShare ? PourAt(2, place) : WaitForBoth(place));
    }

    int FreeCup()
    {
        if (isStart)
        {
            if (!pours[0].IsBusy)
                return 0;
            if (!pours[1].IsBusy)
                return 1;
            isStart = false;
            return 2;
        }
        return Math.Max(0, Array.FindIndex(SlotTarget, cup => cup.Live()?.Get<DmProductContainer>() is { Working: false }));
    }

    Vector3 PlaceOf(int cup) =>
        (At(SlotTarget, cup).Live()?.LocalPosition ?? default) + At(SlotPosOffSet, ItemLevel - 1) + At(ProductLevelOffSet, drinkLevel - 1);

    IEnumerator<Wait> PourAt(int slot, Vector3 place)
    {
        var pour = pours[slot];
        (pour.Time, pour.HadShare, pour.IsBusy) = (0, false, true);
        MoveTo(place);
        while (pour.Time <= WorkTime)
        {
            yield return Wait.Frame;
            if (IsHeld)
                continue;
            pour.Time += Clock.Delta;
            pour.HadShare = pour.Time >= minAniTime;
        }
        (pour.Time, pour.HadShare, pour.IsBusy) = (0, false, false);
    }

    IEnumerator<Wait> WaitForFirst(Vector3 place)
    {
        var second = pours[1];
        (second.Time, second.HadShare, second.IsBusy) = (0, false, true);
        for (var waited = 0f; waited <= minAniTime - pours[0].Time; waited += IsHeld ? 0 : Clock.Delta)
            yield return Wait.Frame;
        yield return Wait.For(Run(PourAt(1, place)));
    }

    /// <summary>The third cup only gets the bottle; no further one waits for it.</summary>
    IEnumerator<Wait> WaitForBoth(Vector3 place)
    {
        var wait = minAniTime - pours[1].Time + (pours[0].HadShare ? 0 : minAniTime - pours[0].Time);
        for (var waited = 0f; waited <= wait; waited += IsHeld ? 0 : Clock.Delta)
            yield return Wait.Frame;
        MoveTo(place);
    }

    void MoveTo(Vector3 place)
    {
        Tweens.Kill(Mover);
        Mover.Live()?.MoveLocalTo(place, Blend);
    }

    IEnumerator<Wait> OpenBottle()
    {
        bottleAniState = BottleAniStateType.Opening;
        Bottle!.PlayDrangonAnimation($"{ItemLevel}daoshuiguocheng", 1);
        yield return Working(ItemLevel == 1 ? 1 : 0);
        Bottle.Live()?.PlayDrangonAnimation($"{ItemLevel}daoshuixunhuan", 0);
        bottleAniState = BottleAniStateType.Pouring;
        OnBottleOpen();
    }

    IEnumerator<Wait> RestWhenDone()
    {
        isAtWork = true;
        while (sinceRequest <= WorkTime)
        {
            yield return Wait.Frame;
            if (!IsHeld)
                sinceRequest += Clock.Delta;
        }
        ResetAll();
    }

    // Hiding ends its routines; it must not seem busy afterwards.
    public override void OnHide()
    {
        if (isAtWork)
            ResetAll();
    }

    /// <summary>Ends all pours and shows the machine at rest.</summary>
    public void ResetAll()
    {
        CleanAll();
        ShowRest();
    }

    protected void PutBottleBack()
    {
        Bottle.Live()?.StopAnim();
        VoiceManager.PlayPourWater(false);
        MoveTo(restPlace);
    }

    /// <summary>Ends all pours and leaves the picture as it is.</summary>
    public void CleanAll()
    {
        StopAll();
        isAtWork = false;
        bottleAniState = BottleAniStateType.None;
        foreach (var pour in pours)
            (pour.Time, pour.HadShare, pour.IsBusy) = (0, false, false);
    }

    protected static void Fade(SceneSprite? picture, float alpha)
    {
        Tweens.Kill(picture);
        picture.Live()?.FadeTo(alpha, Blend);
    }
}

/*
 * Plays the game at random: each Act draws one weighted deed from acts, carries it out through
 * run, lets a random number of frames pass and restarts the game if it has asked to quit. The
 * counter done sets the rhythm, as stretches of ActsInStretch deeds differ in pace and in how a
 * control is chosen. Presses are counted by control name, which steers later choices towards
 * controls that are little known. Minimise also hands the hearts from before an absence to
 * CheckHeartsGrew.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Dev;

// What the monkey does, and what happens to it.
sealed partial class Monkey
{
    static readonly HashSet<string> pressed = [], met = [];   // controls; panels and scenes

    /// <summary>
    /// The shares are weights, not percentages: they add up to 97, and Act sums them at each draw,
    /// so one can change without the others.
    /// </summary>
    static readonly (int Share, Action<Monkey> Do)[] acts =
    [
        (56, monkey => monkey.PressSomething()),
        (5, monkey => monkey.TapAnywhere()),
        (3, monkey => monkey.Drag()),
        (2, monkey => monkey.TurnWheel()),
        (6, monkey => monkey.PressEscape()),
        (3, monkey => monkey.Minimise()),
        (2, monkey => monkey.ChangeNetwork()),
        (1, monkey => monkey.ChangeAdvertisements()),
        (2, monkey => monkey.ChangeServices()),
        (1, monkey => monkey.LetTimePass()),
        (1, monkey => monkey.Write()),
        (1, monkey => monkey.End()),
        (14, monkey => monkey.Cook()),
    ];

    static readonly int[] pauses = [0, 0, 1, 3, 8, 15, 30, 30, 45, 60, 90, 180];   // frames
    /// <summary>
    /// A value that stands here more than once is drawn more often: 1 s comes up three times in
    /// eight. The longest absence is more than a day.
    /// </summary>
    static readonly int[] absences = [1, 1, 1, 40, 600, 1500, 4000, 90_000];   // seconds

    readonly Dictionary<string, int> presses = [];
    double heartsAreDueUntil;   // those of an absence come a moment after it

    static bool IsCooking => GameLogicManager.InScene is Kitchen && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && !Global.IsJumpingScene;

    /// <summary>
    /// Each read draws a new point, so whoever needs the same one twice must keep it, as
    /// TapAnywhere does.
    /// </summary>
    Vector2 Anywhere => new(chance.Float(0, Screen.Width), chance.Float(0, Screen.Height));

    /// <summary>
    /// The list must not be empty; PressSomething returns before it draws from no controls.
    /// </summary>
    T OneOf<T>(IReadOnlyList<T> things) => things[chance.Int(0, things.Count)];

    void Act()
    {
        done++;
        met.UnionWith(UIManager.WinDic.Where(pair => pair.Value.Live() is { IsOpened: true }).Select(pair => pair.Key).Append(Scenes.Active.Name));
        var lot = chance.Int(0, acts.Sum(act => act.Share));
        // The lambda itself lowers lot until it falls below zero. With a lot of 58, pressing
        // leaves 2 and tapping anywhere leaves -3, so the monkey taps.
        acts.First(act => (lot -= act.Share) < 0).Do(this);
        // Integer division numbers the stretches, and every third one is frantic: there a pause of
        // 15 frames shrinks to 2, and one of 3 to none.
        run.Frames(OneOf(pauses) / (done / ActsInStretch % 3 == 1 ? 6 : 1));   // some stretches are frantic
        if (Loop.QuitAsked)
            Restart(properly: true, TimeSpan.Zero);
    }

    // Of three controls the one that it knows least, in some stretches of all; now and then twice, or another one right after it.
    void PressSomething()
    {
        var seen = Controls();
        if (seen.Count == 0)
            return;
        var isThorough = done / ActsInStretch % 2 == 1;
        // The three draws may hit the same control. Among equals MinBy takes the first, so a
        // thorough stretch works through unknown controls in list order.
        var thing = (isThorough ? seen : [OneOf(seen), OneOf(seen), OneOf(seen)]).MinBy(control => presses.GetValueOrDefault(NameOf(control)))!;
        // The place is read before the tap, because the tap may move or remove the control; a
        // second tap still goes to this point.
        var (name, point, other) = (NameOf(thing), Headless.PlaceOf(thing), OneOf(seen));
        presses[name] = presses.GetValueOrDefault(name) + 1;
        pressed.Add(name);
        Tell($"presses {name}");
        run.Tap(point);
        if (thing.Get<InputField>() is not null && chance.Int(0, 4) > 0)
            Write();
        if (chance.Int(0, 3) > 0)
            return;
        run.Frames(chance.Int(0, 10));
        var again = other == null || chance.Int(0, 2) == 0;
        Tell(again ? $"presses {name} again" : $"presses {NameOf(other!)} at once");
        run.Tap(again ? point : Headless.PlaceOf(other!));
    }

    static List<SceneObject> Controls()
    {
        List<Control> all = [];
        World.All(all);
        List<HitShape> shapes = [];
        // Within a kitchen shapes stays empty, so only controls are offered there.
        if (GameLogicManager.InScene.Live() is null)   // a kitchen has a bot of its own
            World.All(shapes);
        return
        [
            .. all.Where(control => control is { IsActive: true, Usable: true }).Select(control => control.Object).Where(Traveller.CanBeHit),
            .. shapes.Where(shape => shape.IsActive && shape.Object.Get<Control>() is null).Select(shape => shape.Object).Where(IsInTheOpen),
        ];
    }

    /// <summary>
    /// Without a Control of its own, a shape counts only if its point is on the screen and no
    /// control would catch the tap there.
    /// </summary>
    static bool IsInTheOpen(SceneObject thing) =>
        Headless.PlaceOf(thing) is { X: > 0 and < Screen.Width, Y: > 0 and < Screen.Height } point && UiInput.ControlAt(point) is null;

    /// <summary>
    /// Digits are dropped from the names of parent and control, so that numbered siblings share one
    /// count: Row3/Item7 and Row4/Item8 both become Row/Item.
    /// </summary>
    static string NameOf(SceneObject control) =>
        $"{control.GetAbove<WinBase>()?.Name}/{string.Concat($"{control.Parent?.Name}/{control.Name}".Where(letter => !char.IsDigit(letter)))}";

    void TapAnywhere()
    {
        var point = Anywhere;
        Tell($"taps {point}");
        run.Tap(point);
    }

    void Drag()
    {
        Tell("drags");
        run.Drag(Anywhere, Anywhere, chance.Float(0.05f, 0.5f));
    }

    void TurnWheel()
    {
        Tell("turns the wheel");
        run.Turn(chance.Int(-5, 6));
    }

    void PressEscape()
    {
        Tell("presses Esc");
        run.Key(Key.Escape);
    }

    void Minimise()
    {
        // Says whether the hearts can be judged afterwards; where something else may change them,
        // the absence takes place unchecked.
        var counts = chance.Int(0, 2) == 0 && MainSceneManager.Instance.Live() is not null && !AdScreen.IsPlaying && !Global.IsJumpingScene && !HeartsMayBeGiven;
        run.Seconds(counts ? 1 : 0);   // the hearts of an absence just before have come
        // A level that begins takes one, and a step of the season's pass fills them all.
        counts &= MainSceneManager.Instance.Live() is not null && !Global.IsJumpingScene && !OpenPanels.Exists(panel => panel.Name == "LevelSelectPanel" || panel.Name.StartsWith("BattlePass", StringComparison.Ordinal));
        // Hearts and their maximum must be read before the absence, as they are what its result is
        // measured against.
        var (seconds, hearts, most) = (OneOf(absences), PlayerRuntimeData.PlayerEnergy(), Common.GetPlayerMaxEnergy());
        Tell($"minimises for {seconds} s");
        Loop.Focus(false);
        Loop.Pause(true);
        // The whole absence is one single frame of that length, between losing and regaining the
        // focus.
        Loop.Frame(seconds);
        Loop.Pause(false);
        Loop.Focus(true);
        heartsAreDueUntil = Clock.Now + 1;
        if (!counts)
            return;
        run.Seconds(2);
        if (!Global.IsJumpingScene && MainSceneManager.Instance.Live() is not null)   // a beginner may be led into a level
            CheckHeartsGrew(hearts, most, seconds);
    }

    void ChangeNetwork()
    {
        Platform.Reach = reach = OneOf([Reach.None, Reach.Mobile, Reach.Local]);
        Tell($"has the network {Platform.Reach}");
    }

    void ChangeAdvertisements()
    {
        (HouseAds.IsBroken, HouseAds.SoldOut) = (chance.Int(0, 2) == 0, chance.Int(0, 4) == 0);
        Tell($"has advertisements broken {HouseAds.IsBroken}, sold out {HouseAds.SoldOut}");
    }

    void End()
    {
        // Ways 0 and 1 quit properly, 2 kills, and 3 breaks off a write first, so half of the ends
        // are proper ones.
        var (way, seconds) = (chance.Int(0, 4), OneOf(absences));
        Tell($"{(way < 2 ? "quits" : way == 2 ? "is killed" : "is killed while it writes")} for {seconds} s");
        if (way == 3)
            BreakOffWriting();
        Restart(properly: way < 2, TimeSpan.FromSeconds(seconds));
    }

    // For a while, or to the end: well, badly or not at all. Outside a kitchen it sits through an advertisement.
    void Cook()
    {
        if (!IsCooking)
        {
            run.Until(() => !AdScreen.IsPlaying);
            return;
        }
        var (skill, seconds) = (OneOf([0, 0.3f, 1, 1]), OneOf([10, 400, 400]));
        var end = Clock.Now + seconds;
        Tell($"cooks for {seconds} s with skill {skill}");
        // At skill 0 nobody taps and the level runs on by itself until it stops or the time is up.
        // Otherwise done seeds the bot, so its play differs from one deed to the next.
        if (skill == 0)
            run.Until(() => !IsCooking || Clock.Now > end, seconds + 1);
        else
            new LevelBot(run, done, skill).Cook(end);
    }
}

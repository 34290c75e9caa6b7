using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// A player that sees what a player sees and only taps. Skill sets how soon it reacts, how often it errs or dreams, and how far
/// ahead it cooks: 0.5 is somebody who plays for the first time, 1 never errs.
/// </summary>
public sealed partial class LevelBot
{
    const double doubleTap = 0.11;   // seconds from one touch to the next
    const double glance = 0.15;      // between two looks at a kitchen in which nothing is to do

    readonly Headless run;
    readonly float skill;
    readonly Dice chance;
    readonly Kitchen kitchen = (Kitchen)GameLogicManager.InScene!;
    readonly double form;   // a good or a bad day
    double nextTap;

    public LevelBot(Headless run, int seed, float skill)
    {
        (this.run, this.skill, chance) = (run, skill, Rand.New(seed));
        form = 1 + (chance.Float(-0.3f, 0.3f) * (1 - skill));
    }

    /// <summary>The longest combo of the level so far.</summary>
    public static int BestCombo { get; private set; }

    // At skill 0.5 a tap takes 0.75 s on average, and orders are read in 1.1 s; at 0.9 it is 0.35 s and 0.5 s.
    double Pause => (1.25 - skill) * form * chance.Float(0.6f, 1.4f);
    double Reading => (1.85 - (1.5 * skill)) * form;
    double Dream => Happens(0.06f) ? chance.Float(1, 3) : 0;
    bool Misses => Happens(0.12f);
    bool Confuses => Happens(0.04f);
    bool ThinksAhead => chance.Float(0, 1) < skill;

    bool Happens(float atNoSkill) => chance.Float(0, 1) < atNoSkill * (1 - skill);

    /// <summary>Plays until the level has a result. Any panel that offers to go on is declined.</summary>
    public void Play(double limit = 1200)
    {
        var end = Clock.Now + limit;
        BestCombo = 0;
        while (GameInstance.LevelCurrentStatus != EGameStatus.EGSFinish && Clock.Now < end)
        {
            Cook(end);
            Answer(run);
            run.Frames(1);
        }
    }

    /// <summary>Plays as long as the level runs.</summary>
    public void Cook(double end)
    {
        for (; GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && Clock.Now < end; run.Frames(1))
        {
            ReadOrders();
            if (Clock.Now >= nextTap)
                Do(Next());
            BestCombo = Math.Max(BestCombo, ComboInfoTable.CurCombo);
        }
    }

    /// <summary>Goes on after a pause, and gives up where the game offers to continue.</summary>
    public static void Answer(Headless run)
    {
        if (GameInstance.LevelCurrentStatus == EGameStatus.EGSPaused)
            Press<PauseBgPanel>(run, "BG/PauseReturnGameBtn");
        else if (World.First<WaitFinishPanel>()?.LastCross is { ShownInTree: true } cross)
            run.Tap(Headless.PlaceOf(cross));
        else if (GameInstance.LevelCurrentStatus == EGameStatus.EGSWaitFinish && WaitFinishPanel.IsWork)
            Press<WaitFinishPanel>(run, "BG/ConfirmBtn");
    }

    static void Press<T>(Headless run, string button) where T : WinBase
    {
        if (World.First<T>() is { IsOpened: true, IsAnimationing: false } panel)
            run.Tap($"UICanvas/Medium/{panel.Object.Name}/{button}");
    }

    void Do(Move? next)
    {
        var began = Clock.Now;
        if (next is not { } move)
        {
            nextTap = began + glance;
            return;
        }
        if (!Misses)
        {
            var point = PointOf(move.Thing);
            if (move.Rub > 0)
                Dev.Cook.Rub(run, point, move.Rub);
            else
                run.Tap(point);
            if (move.Twice)
            {
                run.Until(() => Clock.Now >= began + doubleTap - 0.02);
                run.Tap(point);
            }
        }
        nextTap = began + Pause + Dream + move.Rub + (move.Twice ? doubleTap : 0);
    }

    public static Vector2 PointOf(SceneObject thing)
    {
        var shape = thing.Get<HitShape>()!;
        return Camera.Main.ToScreen(thing.ToWorldPoint(new Vector3(shape.Offset, 0)));
    }
}

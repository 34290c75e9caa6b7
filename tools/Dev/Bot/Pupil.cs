using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Dev;

/// <summary>Does what Vez says, by the pointer alone.</summary>
public sealed class Pupil
{
    const double SecondsToRead = 1.5;
    const float SecondsToRub = 3;
    const int NudgeFrames = 180;

    Headless run = null!;
    double frame;
    System.Action? watched;
    bool isListening;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    /// <summary>A game with lessons. Whoever drives it is held up while one is given, and never sees it; who watches sees every frame.</summary>
    public static Headless Start(int seed = 1, DateTime? utc = null, Action<int>? shown = null, int fps = 60, System.Action? watched = null)
    {
        var pupil = new Pupil { frame = 1.0 / fps, watched = watched };
        pupil.run = Headless.Start(seed, fps, utc, () => pupil.NextFrame(shown));
        BeginnerGuideManager.GivesLessons = true;
        return pupil.run;
    }

    void NextFrame(Action<int>? shown)
    {
        Loop.Frame(frame);
        watched?.Invoke();
        // The festival's shop shows itself around, and a tap anywhere leads on.
        if (isListening || !BeginnerGuideManager.IsTutorialOpening || Pointer.Held || (Guide.CurrentID == 0 && World.First<ActivityYachtDecoShop>() is not null))
            return;
        isListening = true;
        while (AwaitStep(run) is not 0 and var step)
        {
            run.Seconds(SecondsToRead);
            shown?.Invoke(step);
            if (Guide.CurrentID == step)
                Answer(run);
        }
        isListening = false;
    }

    /// <summary>For those who click at random: every few seconds a click on the light, so that they get on too.</summary>
    public static void Nudge()
    {
        if (Clock.Frame % NudgeFrames is not (0 or 10) || !Guide.AwaitsPlayer || Pointer.Held || World.First<BeginnerGuidePanel>() is not { } panel)
            return;
        Input.Push(new InputEvent(InputKind.TouchDown) { Point = panel.LitPoint });
        Input.Push(new InputEvent(InputKind.TouchUp) { Point = panel.LitPoint });
    }

    /// <summary>A player who has had the forced lessons of all other levels, and knows what a level's rules mean.</summary>
    public static void KnowAllBut(int level)
    {
        foreach (var step in CDManager.Data<TutorialInfoTable>().TutorialInfos.Values.Where(step => step.id == step.lessonId))
            if (step.groupId > 0 && step.triggerParameter != level)
                PlayerRuntimeData.SetBeginnerGuideStatus(step.id, 1, false);
            else if (step.trigger == (int)TriggerType.EnterPanel)
                PlayerRuntimeData.SaveOptionalBeginnerGuide(step.id, 1, false);
        Guide.Init(forceInit: true);
    }

    /// <summary>The next step that waits for the player; 0 when the lesson is over.</summary>
    public static int AwaitStep(Headless run)
    {
        for (; ; )
        {
            run.Until(() => !BeginnerGuideManager.IsTutorialOpening || Guide.AwaitsPlayer || World.First<GuildSignTutorialPanel>() is not null, 40, $"the step after {Guide.CurrentID}");
            if (World.First<GuildSignTutorialPanel>() is not { } pages)
                return BeginnerGuideManager.IsTutorialOpening ? Guide.CurrentID : 0;
            run.Seconds(SecondsToRead);   // the guild's sign-in turns pages of its own
            run.Tap(Headless.PlaceOf(pages.Screen.Object));
        }
    }

    /// <summary>Follows a lesson until so many steps have been shown.</summary>
    public static void GoTo(Headless run, int steps)
    {
        for (var step = 1; step <= steps && AwaitStep(run) != 0 && step < steps; step++)
            Answer(run);
    }

    /// <summary>Does what the step on screen asks, until it is gone.</summary>
    public static void Answer(Headless run)
    {
        var step = Guide.Step!;
        var point = World.First<BeginnerGuidePanel>()!.LitPoint;
        if (step.finishCondition == (int)FinishCondition.WaitExternalTrigger)
            Cook.Rub(run, point, SecondsToRub);
        else if (step.finishCondition != (int)FinishCondition.AutoCloseWin)
            run.Tap(point);
        if (step.action!.circleClick!.handtype == (int)HandType.DoubleClick)
            run.Tap(point);
        run.Until(() => Guide.CurrentID != step.id, 40, $"the end of step {step.id}");
    }
}

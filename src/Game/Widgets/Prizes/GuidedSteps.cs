using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A lesson inside a panel, from the lessons.xml of its feature. What the panel does next waits for its end.</summary>
public static class GuidedSteps
{
    /// <summary>
    /// False if the player knows it, or another lesson is given. What comes then is called after the last step, and not when the
    /// player skips the lesson.
    /// </summary>
    public static bool Give(int lesson, System.Action? then = null, TriggerType trigger = TriggerType.EnterPanel)
    {
        if (BeginnerGuideManager.IsTutorialOpening || PlayerRuntimeData.IsOptionalBegginerGuideFinished(lesson))
            return false;
        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(trigger, lesson);
        if (!BeginnerGuideManager.IsTutorialOpening)
            return false;
        if (then is not null)
            guide.AddToTutorialEndCb(() =>
            {
                if (guide.IsHeardOut)
                    then();
            });
        return true;
    }

    /// <summary>For routines: until no lesson is given any more.</summary>
    public static Wait End => Wait.Until(static () => !BeginnerGuideManager.IsTutorialOpening);
}

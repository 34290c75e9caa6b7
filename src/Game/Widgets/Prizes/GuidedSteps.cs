using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A lesson inside a panel, from the lessons.xml of its feature. What the panel does next waits for its end.</summary>
public static class GuidedSteps
{
    /// <summary>False if the player knows it, or another lesson is given; then nothing is called.</summary>
    public static bool Give(int lesson, System.Action? then = null, TriggerType trigger = TriggerType.EnterPanel)
    {
        if (BeginnerGuideManager.IsTutorialOpening || PlayerRuntimeData.IsOptionalBegginerGuideFinished(lesson))
            return false;
        BeginnerGuideManager.Instance.CheckTutorial(trigger, lesson, null, then);
        return BeginnerGuideManager.IsTutorialOpening;
    }

    /// <summary>For routines: until no lesson is given any more.</summary>
    public static Wait End => Wait.Until(static () => !BeginnerGuideManager.IsTutorialOpening);
}

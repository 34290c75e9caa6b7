namespace Tobrellan.Game;

/// <summary>What Vez teaches at the burger tower. The steps stand in the event's lessons.xml.</summary>
public sealed class DuvedeDevivPanelTutorial : Component
{
    const int Rules = 2818, FirstProgress = 2873, Avatar = 2874;

    // From the template
    public Button TutorialPanel4 = null!;   // the whole screen, when a burger is complete

    public Action? PlayAction;

    /// <summary>Who has not heard them is told nothing else at the same visit.</summary>
    public static bool KnowsRules => PlayerRuntimeData.IsOptionalBegginerGuideFinished(Rules);

    Action? completed;

    public override void OnCreate() => TutorialPanel4.Click.Add(CloseTutorial4);

    public void ShowTutorial() => GuidedSteps.Give(Rules, PlayAction);
    public void ShowTutorialStep1() => GuidedSteps.Give(FirstProgress);
    public void ShowTutorial3() => GuidedSteps.Give(Avatar);

    /// <summary>After every complete burger; it waits for a tap.</summary>
    public void ShowTutorial4(Action? tutorialEndAction)
    {
        completed = tutorialEndAction;
        TutorialPanel4.Object.Shown = true;
    }

    void CloseTutorial4()
    {
        TutorialPanel4.Object.Shown = false;
        var call = completed;
        completed = null;
        call?.Invoke();
    }
}

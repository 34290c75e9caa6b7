namespace Tobrellan.Game.GuildSystem;

/// <summary>Vez shows a new member the sign-in, once: a tap leads from one screen to the next.</summary>
public sealed class GuildSignTutorialPanel : Component
{
    // Parts of the template
    public int tutorialID;
    public List<int> tutorialDesIndexArray = [];
    public List<SceneObject> steps = [];
    public SceneObject GirlPos = null!;
    public Label Words = null!;
    public Button Screen = null!;

    int step = -1;

    /// <param name="stepPos1">The sign-in's tab: the first light falls on it.</param>
    public void ShowTutorial(SceneObject stepPos1)
    {
        PlayerRuntimeData.SaveOptionalBeginnerGuide(tutorialID, 1, true);
        BeginnerGuideManager.SetTutorialOpening(true);
        steps[0].Child("Ring")!.Position = stepPos1.Position;
        Screen.Click.Add(Next);
        Next();
    }

    // It must not hold back the lessons of the whole game when its panel goes.
    public override void OnDestroy()
    {
        if (step < steps.Count)
            BeginnerGuideManager.SetTutorialOpening(false);
    }

    void Next()
    {
        if (step >= 0)
            steps[step].Shown = false;
        if (++step >= steps.Count)
        {
            BeginnerGuideManager.SetTutorialOpening(false);
            Object.Destroy();
            return;
        }
        steps[step].Shown = true;
        Words.Text = LanguageManager.Instance.GetText(tutorialDesIndexArray[step]);
        GirlPos.SetParent(steps[step].Child("Girl")!, keepWorld: false);
        GirlPos.LocalPosition = Vector3.Zero;
        Tweens.Kill(GirlPos);
        Tweens.Steps(GirlPos, null, (0.9f, 0), (1.03f, 0.14f), (1, 0.1f));
    }
}

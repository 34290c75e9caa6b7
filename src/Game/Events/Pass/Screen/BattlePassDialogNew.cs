namespace Tobrellan.Game;

/// <summary>A season with a golden and a silver ticket.</summary>
public sealed class BattlePassDialogNew : PassScreen
{
    const int ButtonLesson = 4380, ScreenLesson = 4381;

    protected override int Lesson => ScreenLesson;

    /// <summary>Who has found the screen needs no hint to its button.</summary>
    public override void Open()
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(ButtonLesson))
            BeginnerGuideManager.Instance.FinshedOptTutorial(ButtonLesson, true, false);
        base.Open();
    }
}

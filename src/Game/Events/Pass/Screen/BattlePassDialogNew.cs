namespace Tobrellan.Game;

/// <summary>A season with a golden and a silver ticket.</summary>
public sealed class BattlePassDialogNew : PassScreen
{
    const int ScreenLesson = 4381;

    protected override int Lesson => ScreenLesson;
}

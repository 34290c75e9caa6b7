using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Vez shows the player the button of an event.</summary>
/// <param name="Turn">Lessons with a lower one come first. Mostly it is the lesson's own number.</param>
public sealed record ButtonLesson(int Turn)
{
    /// <summary>Where it is another one; null while there is none to give.</summary>
    public Func<int?> Number { get; init; } = () => Turn;

    public TriggerType Trigger { get; init; } = TriggerType.MainSceneActivity;
}

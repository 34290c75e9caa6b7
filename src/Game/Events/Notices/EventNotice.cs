using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

/// <summary>An event that is announced once for each of its runs.</summary>
/// <param name="Name">Under which the save remembers what was announced.</param>
/// <param name="Template">In Assets/Activity/ActivityNotification.</param>
/// <param name="Run">Its number, and its end as a text: that is compared, so it must always be written in the same way.</param>
/// <param name="Entry">Its button in the hub, into which the notice flies.</param>
public sealed record EventNotice(EActivityType Type, string Name, string Template, Func<bool> IsDue, Func<(int Id, string End)> Run, Func<double> SecondsLeft, Func<ActivityPanelNew, SceneObject?> Entry)
{
    /// <summary>The player can sign up from the notice; then the board opens.</summary>
    public Func<IRankedContest>? Contest { get; init; }
    public string Board { get; init; } = "";

    /// <summary>Else those of the template.</summary>
    public Func<string>? Words { get; init; }

    // The events themselves are made anew with each game, so their records only know the way to them.
    internal static EventNotice OfContest(EActivityType type, string name, string template, Func<IRankedContest> contest, string board, Func<ActivityPanelNew, SceneObject?> entry) => new(type, name, template,
        () => contest().CheckNeedShowNotice(), () => (contest().GetActivityID(), $"{contest().GetEndTime()}"), () => contest().GetEndtimeRemainTime(), entry)
    {
        Contest = contest,
        Board = board,
    };

    internal static string Number(double value) => value.ToString(System.Globalization.CultureInfo.InvariantCulture);
}

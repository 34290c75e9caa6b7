using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.RedPoint;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// All that the game knows of an event or an offer. An event's record lies in its own folder; <see cref="HubEntries"/> has the order.
/// Its button has this name in the panel, and shows exactly while it runs.
/// </summary>
/// <param name="SecondsLeft">Without it, the button keeps the caption that the panel gives it.</param>
/// <param name="Open">What a tap does while it runs.</param>
public sealed record HubEntry(string Button, Func<bool> Runs, Func<double>? SecondsLeft, Action Open)
{
    public static readonly (int Title, int Words) EventIsOver = (206650, 206651);

    // The button

    /// <summary>A template of the feature's own that takes the emblem's place, once there is one.</summary>
    public string? Icon { get; init; }

    /// <summary>Points that were won since the map was last seen. Asking uses them up.</summary>
    public Func<int>? TakeScore { get; init; }

    /// <summary>What those points are; without it, the button's emblem stands for them.</summary>
    public Func<Sprite?>? ScorePicture { get; init; }

    /// <summary>Goes to the top of its bar when it appears.</summary>
    public bool ComesFirst { get; init; }

    /// <summary>Keeps its button when the time is up, as long as it says that it runs: a prize still waits.</summary>
    public bool Outlasts { get; init; }

    /// <summary>What a tap tells when it has ended meanwhile.</summary>
    public (int Title, int Words)? Farewell { get; init; }

    /// <summary>When its red dot is lit, and what can change that.</summary>
    public (ERedPointEventType Button, ESubjectType Subject, Func<bool> IsOn)? Dot { get; init; }

    // Its time

    public WeeklyRun? Week { get; init; }

    /// <summary>What was won in it and not fetched.</summary>
    public Owed? Owes { get; init; }

    // On arrival at a city

    public Arrival[] Arrivals { get; init; } = [];

    /// <summary>The announcement of each new run.</summary>
    public EventNotice? Notice { get; init; }

    public ButtonLesson? Lesson { get; init; }

    // In levels

    /// <summary>Whether the chosen level is of a kind that counts.</summary>
    public Func<bool> CountsHere { get; init; } = static () => true;

    /// <summary>At the start of a level that counts.</summary>
    public Action<GameLogicManager>? BeginLevel { get; init; }

    /// <summary>What a won level that counts gives it.</summary>
    public Action<GameLogicManager>? WinLevel { get; init; }

    /// <summary>What a lost one takes.</summary>
    public Action<GameLogicManager>? LoseLevel { get; init; }

    /// <summary>What it takes from who leaves a level that counts before its end.</summary>
    public Action? LeaveLevel { get; init; }

    /// <summary>Its title, and whether the player falls back in it by leaving a level that counts.</summary>
    public (Func<int> Title, Func<bool> IsOn)? AtStake { get; init; }

    public GiveUpReminder[] Reminders { get; init; } = [];

    /// <summary>How many of which item the win panel shows for it. Asking uses them up.</summary>
    public (EProp Item, Func<GameLogicManager, int> Take)? Won { get; init; }

    /// <summary>The same items from a gift.</summary>
    public Action<int>? TakeGift { get; init; }

    /// <summary>The ranked event that it is.</summary>
    public Func<IEventActivity>? Contest { get; init; }

    /// <summary>It has levels of its own: whether some are left while it runs.</summary>
    public Func<bool>? HasLevels { get; init; }

    // Elsewhere

    /// <summary>The title of the message that brings or changes it.</summary>
    public (string Title, Action<string> Take)? Message { get; init; }

    /// <summary>The game parameter that holds its settings, for one without a message.</summary>
    public (string Name, Action<string> Take)? Parameter { get; init; }

    /// <summary>The counters above its panels, whose names stand with spaces between them.</summary>
    public (HiddenTopUI.HUDType[] Counters, string Panels)? Above { get; init; }

    /// <summary>Under which name the record of a purchase tells whether it was on.</summary>
    public (string Name, Func<bool> IsOn)? Reported { get; init; }

    /// <summary>The player opens it.</summary>
    public void Enter()
    {
        if (Lesson is { } hint)
            BeginnerGuideManager.HasFound(hint);
        Open();
    }

    // What most of them do

    public static Action Opens(string panel) => () => UIManager.OpenPanel(panel);

    public static Action Queues(string panel, Func<bool> isDue) => () =>
    {
        if (isDue())
            MainSceneManager.Queue(panel);
    };
}

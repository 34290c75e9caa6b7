/*
 * Plays a whole race without a server: the event and group data are built here and handed to
 * FruitRunActivity. Begin puts the player on the map with a running event, and Gain supplies an
 * earlier and a later standing. The steps build on one another, so their order counts: the podium
 * needs the fruit and the group that the earlier steps have set.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Choose a fruit, run, gain ground, and stand on the podium.</summary>
public sealed class FruitRunStage : Engine.Stage
{
    const int Day = 86400;
    static readonly string[] names = ["Kenji", "Giulia", "Boris", "Amara", "Dev", "Lupita"];
    /// <summary>
    /// In the order of the names. Against these scores 900 metres stand fifth and 1783 second,
    /// behind 2063 only.
    /// </summary>
    static readonly int[] scores = [1013, 2063, 509, 775, 1587, 1181];

    static FruitRunActivity Race => FruitRunActivity.Instance;

    protected override void Play()
    {
        Step("choose a fruit", () =>
        {
            Begin(Run, Language);
            UIManager.OpenPanel("FruitRunPanel");
            Seconds(1);
            Run.Tap("FruitRunPanel/BG/SelectPlayerPanel/Bg/Players/7");
            Seconds(0.7);
        });
        Step("run", () =>
        {
            // The panel is shut while the scores change, so that opening it again shows the run
            // from the old place to the new one.
            UIManager.ClosePanel("FruitRunPanel");
            Gain();
            UIManager.OpenPanel("FruitRunPanel");
            Seconds(2.6);
        });
        Step("arrive", () => Seconds(3));
        Expect("place", Race.GetSelfRank, 2);
        Step("look into the first gift", () =>
        {
            // trackIndex counts from 0 and the tracks in the scene from 1, hence the + 1.
            Run.Tap($"FruitRunPanel/BG/CommonPanel/Track/Track{Race.GetPlayerDataByRank(1)!.trackIndex + 1}/PackageButton");
            Seconds(0.6);
        });
        Step("read the rules", () =>
        {
            Run.Tap("FruitRunPanel/BG/HelpButton");
            Seconds(3);
        });
        Step("read about combos", () =>
        {
            Run.Tap("FruitRunPanel/BG/HelpPanel/HowToCombol");
            Seconds(2.5);
        });
        Step("stand on the podium", () =>
        {
            UIManager.ClosePanel("FruitRunPanel");
            // With endsIn at -1000 the result time is now - 1000 + 640, which is 360 seconds ago.
            // Both the end and the settlement have passed, as claiming requires.
            Race.TakeEventData(TheRun(endsIn: -1000));
            Race.SetEventUserData(Group(own: 1783, "RESULT_READY"));
            UIManager.OpenPanel("FruitRunPanel");
            Seconds(2.5);
        });
    }

    /// <summary>The player stands on the map, and the race behind its panel.</summary>
    public static void Begin(Headless run, string language = "en")
    {
        PlayerStand.EnterMap(run, language, 25);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        Race.TakeEventData(TheRun(endsIn: Day));
    }

    /// <summary>Since he looked last, the player has passed four others.</summary>
    public static void Gain()
    {
        Race.SetPlayerSelectIndex(7);
        // The standing at 900 has to be set before UpdatePreviousPlayerData, which makes it the
        // earlier one. The 1783 after it is then the gain to be run.
        Race.SetEventUserData(Group(own: 900, "ACTIVE"));
        Race.UpdatePreviousPlayerData();
        Race.SetEventUserData(Group(own: 1783, "ACTIVE"));
    }

    static GetEventDataResult TheRun(int endsIn)
    {
        var now = EventNow;
        return new() { eventId = 7, startTime = now - 3 * Day, endTime = now + endsIn, resultTime = now + endsIn + 640, resultDuration = Day, rewards = Rewards() };
    }

    /// <summary>
    /// Seconds since 1970 on the game's own server clock, the same one that the status is judged
    /// by.
    /// </summary>
    static long EventNow => (long)(Global.GetServerTimeUtc() - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// The first item shrinks by 8 with each place: 60 for the first, 12 for the seventh.
    /// </summary>
    static List<Dictionary<string, int>> Rewards() => [.. Enumerable.Range(0, 7).Select(static place => new Dictionary<string, int> { ["100401"] = 60 - 8 * place, ["100402"] = 900, ["100502"] = 1 })];

    /// <summary>
    /// Six others with the fruits 0 to 5, and the player with fruit 7. Rewards are left null while
    /// the race is active.
    /// </summary>
    static GetEventUserDataResult Group(int own, string status) => new()
    {
        userId = Race.SelfPlayFabID,
        eventId = 7,
        groupId = 1,
        eventDetail = new() { eventStatus = status },
        rewards = status == "ACTIVE" ? null : Rewards(),
        groupUsers =
        [
            .. names.Select(static (name, i) => new GroupUser { userId = $"{i + 1:X16}", displayName = name, currentScore = scores[i], characterId = i, avatarUrl = $"{i + 1}" }),
            new() { userId = Race.SelfPlayFabID, displayName = "You", currentScore = own, characterId = 7 },
        ],
    };
}

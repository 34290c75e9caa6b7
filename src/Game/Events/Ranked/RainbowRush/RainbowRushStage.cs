/*
 * Plays through rainbow rush with made-up server answers: introduction, joining, winning hearts
 * and climbing. Begin feeds in a running event, Join puts the player into a group, and the last
 * step checks his rank. The steps build on each other, as hearts are only counted once he has
 * joined.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Sign up, win hearts, and climb the board.</summary>
public sealed class RainbowRushStage : Engine.Stage
{
    const int Hour = 3600;

    static RainbowRushActivity Rush => RainbowRushActivity.Instance;

    protected override void Play()
    {
        Step("read what it is about", () =>
        {
            Begin(Run, Language);
            UIManager.OpenPanel("RainbowRushIntroducePanel");
            Seconds(1.5);
        });
        Step("look at the board", () =>
        {
            UIManager.ClosePanel("RainbowRushIntroducePanel");
            Join();
            UIManager.OpenPanel("RainbowRushDialog");
            Seconds(2);
        });
        Step("win hearts and climb", () =>
        {
            UIManager.ClosePanel("RainbowRushDialog");
            // The 500 hearts and the group's new score belong together: 260 from joining plus 500
            // gives the 760 below.
            Rush.CheckAddActivityScore(500);
            Rush.SetEventUserData(Group(own: 760));
            UIManager.OpenPanel("RainbowRushDialog");
            Seconds(7);
        });
        // The others have 1490 - 47 × i points. The fifteenth has 785 and the sixteenth 738, so
        // 760 comes 16th.
        Expect("rank", () => Rush.SelfRank, 16);
    }

    /// <summary>The player stands on the map, and the rush has begun.</summary>
    public static void Begin(Headless run, string language = "en")
    {
        PlayerStand.EnterMap(run, language, 25);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        var now = EventStateManager.GetUtcTime();
        // The run began an hour ago, ends in 30 hours and has its result an hour later, so it is
        // open for joining. The ten prizes fall from 50 to 14 in steps of 4.
        Rush.TakeEventData(new()
        {
            eventId = 3, eventStatus = "ACTIVE", startTime = now - Hour, endTime = now + 30 * Hour, resultTime = now + 31 * Hour, resultDuration = 24 * Hour,
            rewards = [.. Enumerable.Range(0, 10).Select(static place => new Dictionary<string, int> { ["100401"] = 50 - 4 * place, ["100402"] = 900 })],
        });
    }

    /// <summary>He is in a group of thirty.</summary>
    public static void Join() => Rush.SetEventUserData(Group(own: 260));

    /// <summary>
    /// Builds 29 rivals and the player, who is added last whatever his score. With 260 he is behind
    /// 26 of them.
    /// </summary>
    static GetEventUserDataResult Group(int own) => new()
    {
        userId = Global.FBPFmanager.GetLocalPlayFabID(),
        eventId = 3,
        groupId = 1,
        eventDetail = new() { eventStatus = "ACTIVE" },
        groupUsers =
        [
            .. Enumerable.Range(1, 29).Select(static i => new GroupUser { userId = $"{i:X16}", displayName = $"Chef {i}", currentScore = 1490 - i * 47, avatarUrl = $"{i % 12 + 1}" }),
            new() { userId = Global.FBPFmanager.GetLocalPlayFabID(), displayName = "You", currentScore = own },
        ],
    };
}

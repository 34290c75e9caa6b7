namespace Tobrellan.Game;

/// <summary>The ranked events as a group.</summary>
public partial class EventStateManager : Singleton<EventStateManager>
{
    List<IEventActivity>? _eventActivityList;

    public List<IEventActivity> EventActivityList => _eventActivityList ?? IEventActivityBaseListInit();

    public List<IEventActivity> IEventActivityBaseListInit() =>
        _eventActivityList = [TournamentActivity.Instance, GoldenHatActivity.Instance, FruitRunActivity.Instance, RainbowRushActivity.Instance];

    /// <summary>Another record has taken the player's place: groups and scores were those of the old one.</summary>
    public void ClearActivitySaveAndTempData() => EventActivityList.ForEach(ranked => ranked.ClearActLocalSaveData());

    [Pending] public void ESManagerLocalInit() { }
    [Pending] public void ESManagerSeverInit(ActivityEventType eventType) { }
    [Pending] public void CheckEventState() { }
    [Pending] public void AfterGameWinActProcess(ActivityEventType eventType) { }
    [Pending] public void AutoShowActivityPanel() { }
    [Pending] public void GrandUserEventRewards(ActivityEventType eventType) { }
    [Pending] public void RefreshActivitySeverData() { }
}

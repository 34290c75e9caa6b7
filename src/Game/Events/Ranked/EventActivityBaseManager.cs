namespace Tobrellan.Game;

[Pending]
public partial class EventActivityBaseManager<T> : Singleton<T> where T : class, new()
{
    public virtual ActivityEventType eventType { get; set; }
    public EventActivityStatus EActivityStatus { get; set; }

    public EventActivityStatus GetActivityStatus() => EActivityStatus;
    public bool CheckIsNeedNotice() => EActivityStatus is EventActivityStatus.isWaitRegister or EventActivityStatus.IsCanGetReward;
    public long GetEndtimeRemainTime() => 0;

    public virtual void ClearActLocalSaveData()
    {
        DmEventsDataFileManager.DmEventsDataFile.Instance.RemoveEventData((int)eventType);
        ClearActTempData();
    }

    public virtual void ClearActTempData() => EActivityStatus = EventActivityStatus.None;

    // What the hub asks
    public bool CheckIfCanDisplayOnCityMapUI() => false;
    public long GetResulttimeRemainTime() => 0;
    public long GetShutDowntimeRemainTime() => 0;
    public void GetEventUserData() { }
    public void ActivityUIIconBtnOnClick() { }
}

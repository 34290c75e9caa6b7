/*
 * Keeps an event's type and status; GetActivityStatus and CheckIsNeedNotice both read
 * EActivityStatus, so setting it changes both answers at once.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EventActivityBaseManager<T> : Singleton<T> where T : class, new()
{
    public virtual ActivityEventType eventType { get; set; }
    public EventActivityStatus EActivityStatus { get; set; }

    public EventActivityStatus GetActivityStatus() => EActivityStatus;
    public bool CheckIsNeedNotice() => EActivityStatus is EventActivityStatus.isWaitRegister or EventActivityStatus.IsCanGetReward;
    public long GetEndtimeRemainTime() => 0;
}

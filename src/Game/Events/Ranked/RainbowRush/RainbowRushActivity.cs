using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

[Pending]
public partial class RainbowRushActivity : EventActivityBaseManager<RainbowRushActivity>, IEventActivity
{
    public override ActivityEventType eventType { get; set; } = ActivityEventType.rainbowrush;

    public string GetActivityName() => "RainbowRush";

    protected override void CallEventData(GetEventDataRequest request, Action<GetEventDataResult> done, Action<ResultError> failed) => ServerApi.GetRainbowRushData(request, done, failed);
    protected override void CallUserData(GetEventUserDataRequest request, Action<GetEventUserDataResult> done, Action<ResultError> failed) => ServerApi.GetRainbowRushUserData(request, done, failed);

    public bool CheckRainbowRushIsActive() => EActivityStatus == EventActivityStatus.IsAcitve;
    public void CheckAddActivityScore(int addScore) { }
}

namespace Tobrellan.Game;

[Pending]
public partial class RainbowRushActivity : EventActivityBaseManager<RainbowRushActivity>, IEventActivity
{
    public override ActivityEventType eventType { get; set; } = ActivityEventType.rainbowrush;

    public bool CheckRainbowRushIsActive() => EActivityStatus == EventActivityStatus.IsAcitve;
    public void CheckAddActivityScore(int addScore) { }
}

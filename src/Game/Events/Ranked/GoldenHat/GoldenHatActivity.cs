namespace Tobrellan.Game;

[Pending]
public partial class GoldenHatActivity : EventActivityBaseManager<GoldenHatActivity>, IEventActivity
{
    public override ActivityEventType eventType { get; set; } = ActivityEventType.goldenhat;

    public int LevelPlayedCount;

    public void BeginPlayRestaurantLevel() { }
    public virtual bool CheckNeedOpenDiscontinueRemindPanel() => false;
    public int GetPlayerRestaurantPlayedCount(int levelID) => 1;
    public virtual string GetGoldenHatFailLevelRemindTxt(int PlayedCount) => "";
    public virtual string GetPlayerCountTxt(int playedcount) => "";
}

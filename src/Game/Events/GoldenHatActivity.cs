/*
 * Answers questions about the golden hat event with fixed values: each level counts as played
 * once, no reminder is due, and the texts are empty.
 */
namespace Tobrellan.Game;

[Pending]
public partial class GoldenHatActivity : EventActivityBaseManager<GoldenHatActivity>, IEventActivity
{
    public override ActivityEventType eventType { get; set; } = ActivityEventType.goldenhat;

    public int LevelPlayedCount;

    public void BeginPlayRestaurantLevel() { }
    public bool CheckNeedOpenDiscontinueRemindPanel() => false;
    public int GetPlayerRestaurantPlayedCount(int levelID) => 1;
    public string GetGoldenHatFailLevelRemindTxt(int PlayedCount) => "";
    public string GetPlayerCountTxt(int playedcount) => "";
}

namespace Tobrellan.Game;

[Pending]
public partial class GoldenHatActivity : EventActivityBaseManager<GoldenHatActivity>
{
    public int LevelPlayedCount;

    public void BeginPlayRestaurantLevel() { }
    public bool CheckNeedOpenDiscontinueRemindPanel() => false;
    public int GetPlayerRestaurantPlayedCount(int levelID) => 1;
    public string GetGoldenHatFailLevelRemindTxt(int PlayedCount) => "";
    public string GetPlayerCountTxt(int playedcount) => "";
}

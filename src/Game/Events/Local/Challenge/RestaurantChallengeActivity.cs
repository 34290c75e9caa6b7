namespace Tobrellan.Game;

[Pending]
public partial class RestaurantChallengeActivity : Singleton<RestaurantChallengeActivity>
{
    public ConfigureTable.LevelInfo? LevelInfoBeforeOpenPanel;

    public bool CheckActivityIsActive() => false;
    public bool CheckRedPoint() => false;
    public bool CheckNeedShowMainPanel() => false;
    public ConfigureTable.LevelInfo? GetCurrentLevelInfo() => null;
    public void SetProgress(bool isWin) { }
    public List<ConfigureTable.BonusItem> GetLevelWinRewards() => [];

    // What the hub asks
    public int RestaurantID => 0;
    public double GetActivityLeftTime() => 0;
}

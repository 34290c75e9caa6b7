namespace Tobrellan.Game;

[Pending]
public partial class ActivityFlipCardDataMgr : Singleton<ActivityFlipCardDataMgr>
{
    public const int CoinId = 102101;
    public int LevelIngot;
    public bool showFlipCardNotice;

    public bool CheckHasFlipCardMessage(Dictionary<string, object> gameParameters) => false;
    public bool CheckShowFlipCardPanel() => false;
    public bool CheckShowGiftCoin() => false;
    public void ResetLevelIngot() { }
    public void RewardLevelIngot() => LevelIngot++;

    // What the hub asks
    public bool CheckFlipCardState() => false;
    public double GetLeftTime() => 0;
    public int TakeUnshownIngots() => 0;
}

/*
 * Answers for the event map as if no event were running: the festival and its currency are -1,
 * counts and time left are 0, and checks are false. The setters store nothing, so reading after
 * writing gives the same answers as before.
 */
namespace Tobrellan.Game;

// Levels of the event map.
public partial class FestivalActivityData
{
    public int GetFestivalID() => -1;
    public double GetFestivalLeftTime() => 0;
    public List<string> GetActivityCustomerName() => [];
    /// <summary>
    /// Returns an empty string, not the name passed in.
    /// </summary>
    public string ChangeSkinCustomerCorrespondence(string name) => "";
    public bool CheckActivityMapIsCanAddBattlePassScore() => false;
    public bool CheckCanGetTokens_NormaModelGameWin() => false;
    public int GetActivityCurrency() => -1;
    public bool CheckIfMapNotYetTime() => false;
    /// <summary>
    /// Stays 0 even after SetRepeatLevelGetRewardCount(1, 5, 2).
    /// </summary>
    public int GetRepeatLevelGetRewardCount(int mapId, int restaurantId) => 0;
    public void SetRepeatLevelGetRewardCount(int mapId, int count, int restaurantId) { }
    public int GetActivityRepeatStepCount(int restaurantId) => 0;
    public bool GetActivityRestaurantIsRepeat(int restaurantId) => false;
    public void SetActivityLastEnteredMaxLevel(int level, int restaurantId) { }
    public void SetActivityLastEnteredLevel(int level, int restaurantId) { }
    public void SetActivityTargetLastLevel(int level, int restaurantId) { }
    public void SetActivityLastEnteredRestaurantId(int restaurantId) { }
    public void UpdateActivityRestaurantPassLevel(int mapId, int level, int restaurantId) { }
    public bool CheckActivityRestaurantIsPass(int restaurantId) => false;
    /// <summary>
    /// Empty, not null, so a loop over it simply does not run.
    /// </summary>
    public int[] GetActivityRestaurantIdArray(int festivalId) => [];
    public void ActivityMapGameFailed() { }
}

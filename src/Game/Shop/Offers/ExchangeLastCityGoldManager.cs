/*
 * Answers for the gold exchange as if none were running: the city is 0, no panel may open itself,
 * and the methods that begin, end or time it do nothing.
 */
namespace Tobrellan.Game.ExchangeLastCityGold;

[Pending]
public partial class ExchangeLastCityGoldManager : Singleton<ExchangeLastCityGoldManager>
{
    public static int ExchangeActivityTime;   // seconds left
    public int ActivityCityID => 0;
    public void Init() { }
    public void EndActive() { }
    public static void SetExchangeTime(int time) { }
    public bool CanAutoOpenPanel(int cityID) => false;
    public void BeginActiveByCityID(int cityid) { }
}

/*
 * Splits each jackpot row over two dictionaries under the same id, one for checkpoint rewards and
 * one for ad rewards. MakeDirectory fills both before GetJackpotRewadsById can choose between
 * them; an unknown id gives null.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class RestaurantChallengeJackpotInfoTable : ConfigTable<ChallengeJackpotInfo>
{
    public List<ChallengeJackpotInfo> RestaurantChallengeJackpotInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, List<ChallengeRewardItem>> CheckPointRewardDic { get; set; } = [];
    public Dictionary<int, List<ChallengeRewardItem>> AdsRewardDic { get; set; } = [];

    public override void MakeDirectory()
    {
        foreach (var jackpot in Rows)
        {
            // Add throws on a repeated key, so ids must be unique and both dictionaries empty at
            // the start.
            CheckPointRewardDic.Add(jackpot.id, jackpot.checkPointrewards);
            AdsRewardDic.Add(jackpot.id, jackpot.adRewards);
        }
    }

    public List<ChallengeRewardItem>? GetJackpotRewadsById(int id, bool isCheckPoint) => (isCheckPoint ? CheckPointRewardDic : AdsRewardDic).GetValueOrDefault(id);
}

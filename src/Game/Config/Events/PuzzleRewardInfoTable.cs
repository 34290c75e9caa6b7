/*
 * Maps each puzzle pool's id to its reward list; MakeDirectory must run before
 * GetPuzzleRewardsById, which gives null for an unknown id.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class PuzzleRewardInfoTable : ConfigTable<PuzzleRewardItemInfo>
{
    public List<PuzzleRewardItemInfo> PuzzleRewardInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, List<PuzzleRewardItem>> AdsRewardDic { get; set; } = [];

    public override void MakeDirectory()
    {
        // Add throws on a key that is already there, so pool ids must be unique and the dictionary
        // empty at the start.
        foreach (var pool in Rows)
            AdsRewardDic.Add(pool.id, pool.adRewards);
    }

    public List<PuzzleRewardItem>? GetPuzzleRewardsById(int id) => AdsRewardDic.GetValueOrDefault(id);
}

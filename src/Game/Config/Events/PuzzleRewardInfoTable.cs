namespace Tobrellan.Game.ConfigureTable;

public sealed class PuzzleRewardInfoTable : ConfigTable<PuzzleRewardItemInfo>
{
    public List<PuzzleRewardItemInfo> PuzzleRewardInfo { get => Rows; set => Rows = value; }
}

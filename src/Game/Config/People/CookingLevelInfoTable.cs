namespace Tobrellan.Game.ConfigureTable;

public sealed class CookingLevelInfoTable : ConfigTable<CookingLevelInfo>
{
    public List<CookingLevelInfo> CookingLevelInfo { get => Rows; set => Rows = value; }

    /// <summary>The reward package of a cooking level, from 1.</summary>
    public int GetLevelTreasureBox(int level) => level >= 1 && level <= Rows.Count ? Rows[level - 1].rewardId : -1;
}

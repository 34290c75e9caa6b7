/*
 * Joins a random first part to a random last part. Init must have counted the rows, or both ranges
 * are empty.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class RandomNameInfoTable : ConfigTable<RandomNameInfo>
{
    public int mPreLen;
    public int mSufLen;

    public List<RandomNameInfo> RandomNameInfo { get => Rows; set => Rows = value; }

    public override void Init()
    {
        // The rows before the first null form the range for first parts, so their order matters.
        var without = Rows.FindIndex(row => row.first is null);
        mPreLen = without < 0 ? Rows.Count : without;
        mSufLen = Rows.Count;
    }

    public string GetRandomName() => Rows[Rand.Int(0, mPreLen)].first + Rows[Rand.Int(0, mSufLen)].last;
}

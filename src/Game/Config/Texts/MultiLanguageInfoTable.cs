namespace Tobrellan.Game.ConfigureTable;

public sealed class MultiLanguageInfoTable : ConfigTable<MultiLanguageInfo>
{
    public List<MultiLanguageInfo> MultiLanguageInfo { get => Rows; set => Rows = value; }
}

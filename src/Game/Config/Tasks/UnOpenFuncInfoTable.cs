namespace Tobrellan.Game.ConfigureTable;

public sealed class UnOpenFuncInfoTable : ConfigTable<UnOpenFuncInfo>
{
    public List<UnOpenFuncInfo> UnOpenFuncInfo { get => Rows; set => Rows = value; }
}

namespace Tobrellan.Game.ConfigureTable;

public sealed class ShieldingWordInfoTable : ConfigTable<ShieldingWordInfo>
{
    public List<ShieldingWordInfo> ShieldingWordInfo { get => Rows; set => Rows = value; }
}

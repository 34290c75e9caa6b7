namespace Tobrellan.Game.ConfigureTable;

public sealed class CustomerSoundInfoTable : ConfigTable<CustomerSoundInfo>
{
    public List<CustomerSoundInfo> CustomerSoundInfo { get => Rows; set => Rows = value; }
}

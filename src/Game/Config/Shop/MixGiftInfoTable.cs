namespace Tobrellan.Game.ConfigureTable;

public sealed class MixGiftInfoTable : ConfigTable<MixGiftInfo>
{
    public List<MixGiftInfo> MixGiftInfo { get => Rows; set => Rows = value; }
}

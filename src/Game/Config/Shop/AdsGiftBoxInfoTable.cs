namespace Tobrellan.Game.ConfigureTable;

public sealed class AdsGiftBoxInfoTable : ConfigTable<AdsGiftBoxInfo>
{
    public List<AdsGiftBoxInfo> AdsGiftBoxInfo { get => Rows; set => Rows = value; }
}

namespace Tobrellan.Game.ConfigureTable;

public sealed class ActivityGemShopInfoTable : ConfigTable<ActivityGemShopItemInfo>
{
    public List<ActivityGemShopItemInfo> ActivityGemShopInfo { get => Rows; set => Rows = value; }
}

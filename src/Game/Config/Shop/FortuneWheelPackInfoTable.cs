/*
 * Keeps the wheel packs as a plain list without lookups.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class FortuneWheelPackInfoTable : ConfigTable<FortuneWheelPackInfo>
{
    public List<FortuneWheelPackInfo> FortuneWheelPackInfo { get => Rows; set => Rows = value; }
}

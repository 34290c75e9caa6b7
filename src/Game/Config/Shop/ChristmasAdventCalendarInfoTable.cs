namespace Tobrellan.Game.ConfigureTable;

public sealed class ChristmasAdventCalendarInfoTable : ConfigTable<ChristmasAdventCalendarInfo>
{
    public List<ChristmasAdventCalendarInfo> ChristmasAdventCalendarInfo { get => Rows; set => Rows = value; }
}

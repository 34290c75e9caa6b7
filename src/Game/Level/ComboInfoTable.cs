namespace Tobrellan.Game.ConfigureTable;

public partial class ComboInfoTable
{
}

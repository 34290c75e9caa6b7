namespace Tobrellan.Game;

public partial class SpecialWordManager
{
}

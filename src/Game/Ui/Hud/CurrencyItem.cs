namespace Tobrellan.Game;

public partial class CurrencyItem : Component
{
}

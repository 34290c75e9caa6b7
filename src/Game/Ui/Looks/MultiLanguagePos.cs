namespace Tobrellan.Game;

public partial class MultiLanguagePos : Component
{
}

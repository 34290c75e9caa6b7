namespace Tobrellan.Game;

[Pending]
public class LanguageManager : Component
{
}

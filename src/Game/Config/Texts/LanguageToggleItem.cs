namespace Tobrellan.Game;

[Pending]
public class LanguageToggleItem : Component
{
}

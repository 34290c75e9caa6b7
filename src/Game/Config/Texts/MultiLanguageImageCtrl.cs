namespace Tobrellan.Game;

[Pending]
public class MultiLanguageImageCtrl : Component
{
}

namespace Tobrellan.Game;

[Pending]
public class MultiLanguageImgCtrl : Component
{
}

namespace Tobrellan.Game;

[Pending]
public partial class EasterSceneManager : FestivalMapSceneManager
{
    public static EasterSceneManager? instance;
}

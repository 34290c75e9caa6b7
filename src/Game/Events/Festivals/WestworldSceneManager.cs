/*
 * Gives the Westworld map a scene manager type with a static instance that may be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class WestworldSceneManager : FestivalMapSceneManager
{
    public static WestworldSceneManager? instance;
}

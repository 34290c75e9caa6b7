/*
 * Gives the Valentine map a scene manager type with a static instance that may be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ValentineSceneManager : FestivalMapSceneManager
{
    public static ValentineSceneManager? instance;
}

/*
 * Adds a public static reference to the festival map manager, null until it is assigned.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CandyLandSceneManager : FestivalMapSceneManager
{
    public static CandyLandSceneManager? instance;
}

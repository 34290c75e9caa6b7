/*
 * Offers a mini-game check with an empty body, so calling it changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MiniGameManager : Singleton<MiniGameManager>
{
    public void CheckMiniGame() { }
}

/*
 * Takes calls for a completed or failed game and does nothing.
 */
namespace Tobrellan.Game;

public partial class RemoteConfigManager
{
    public void GameComplete() { }
    public void GameFail() { }
}

/*
 * Takes word of finished event maps. The calls return at once and invoke neither success nor
 * failure, so a caller must not wait for an answer.
 */
using Action = System.Action;

namespace Tobrellan.Game.GuildSystem;

// Messages about finished event maps.
public partial class GuildManager
{
    public void ServerChatMapValentineComplete(Action? success, Action? failure) { }
    public void ServerChatMapWildwestComplete(Action? success, Action? failure) { }
    public void ServerChatMapEasterComplete(Action? success, Action? failure) { }
    public void ServerChatMapCandyLandComplete(Action? success, Action? failure) { }
    public void ServerChatActivityMapComplete(int restaurantId, Action? success, Action? failure) { }
}

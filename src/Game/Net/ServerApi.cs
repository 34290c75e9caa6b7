/*
 * Adds an UpdateUserAvatarFrame overload with an empty body, which runs neither callback.
 */
namespace Tobrellan.Game.TobrellanApi;

[Pending]
public static partial class ServerApi
{
    public static void UpdateUserAvatarFrame(UpdateUserAvatarFrameRequest request, System.Action<object?> resultCallback, System.Action<ResultError> errorCallback) { }
}

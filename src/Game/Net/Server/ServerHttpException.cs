/*
 * Carries a ResultError to awaiting code; the inherited Message does not contain ErrorMessage.
 */
namespace Tobrellan.Game.TobrellanApi;

public class ServerHttpException(ResultError error) : Exception
{
    public int HttpCode = error.HttpCode;
    public string? ErrorMessage = error.ErrorMessage;
    public int ErrorCode = error.ErrorCode;
}

/*
 * Asks for the time without deriving from Request, so no clientVersion is sent.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetServerTimeRequest(string? userId)
{
    public string? userId { get; set; } = userId;
}

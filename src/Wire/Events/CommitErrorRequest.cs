/*
 * Reports an error to the server, with the ids that client and server give it. The constructor's
 * parameters match the properties by name, whatever their case, which the JSON reader needs to
 * create one.
 */
namespace Tobrellan.Game.TobrellanApi;

public class CommitErrorRequest(string? userId, string? clientErrorId, int serverErrorId, string? msg) : Request
{
    public string? UserId { get; set; } = userId;
    public string? ClientErrorId { get; set; } = clientErrorId;
    public int ServerErrorId { get; set; } = serverErrorId;
    public string? Msg { get; set; } = msg;
}

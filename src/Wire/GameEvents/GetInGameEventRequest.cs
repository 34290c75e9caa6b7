/*
 * Asks for the scheduled events that suit a player. Platform and language are read when the
 * request is created, so a later change of language does not reach it.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetInGameEventRequest : Request
{
    public string? userId { get; set; }
    public string? platform { get; set; } = Sender.Platform;
    public string? Lang { get; set; } = Sender.Languages().Device;
    public string? countryCode { get; set; }
    public int keys { get; set; }
    public List<Dictionary<string, int>>? queryEvents { get; set; }   // each holds one name and its query id
}

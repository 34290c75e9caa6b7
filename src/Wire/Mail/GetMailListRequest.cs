/*
 * Asks for a player's mail; lang is read from Sender when the request is constructed.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetMailListRequest : Request
{
    public string? userId { get; set; }
    public int lastMailId { get; set; }
    public string? lang { get; set; } = Sender.Languages().Mail;
}

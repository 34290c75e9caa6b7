/*
 * Wraps the list of mails, which stays null until it is filled.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetMailListResult
{
    public List<Mail>? mails { get; set; }
}

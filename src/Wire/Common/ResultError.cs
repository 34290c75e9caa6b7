/*
 * Carries an error as data, with its HTTP code, own code and text.
 */
namespace Tobrellan.Game.TobrellanApi;

public class ResultError
{
    public int HttpCode { get; set; }
    public string? ErrorMessage { get; set; }
    public int ErrorCode { get; set; }
}

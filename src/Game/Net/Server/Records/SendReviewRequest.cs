/*
 * Carries a review for SendReview; platform and lang are filled at construction, the rest by the
 * caller.
 */
namespace Tobrellan.Game.TobrellanApi;

public class SendReviewRequest : Request
{
    public string? userId { get; set; }
    public string? platform { get; set; } = Environment.OSVersion.Platform.ToString();
    public string? lang { get; set; } = ServerApiSettings.GetMailLanguageCode();
    public string? countryCode { get; set; }
    public string? review { get; set; }
}

/*
 * Carries a review with platform and language, both read from Sender at construction; the referral
 * requests inherit from it and so get the same defaults.
 */
namespace Tobrellan.Game.TobrellanApi;

public class SendReviewRequest : Request
{
    public string? userId { get; set; }
    public string? platform { get; set; } = Sender.Platform;
    public string? lang { get; set; } = Sender.Languages().Mail;
    public string? countryCode { get; set; }
    public string? review { get; set; }
}

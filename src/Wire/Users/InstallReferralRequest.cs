/*
 * Adds the referrer's id to the fields inherited from SendReviewRequest.
 */
namespace Tobrellan.Game.TobrellanApi;

public class InstallReferralRequest : SendReviewRequest
{
    public string? referrerId { get; set; }
}

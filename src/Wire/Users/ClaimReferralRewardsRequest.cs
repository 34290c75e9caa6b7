/*
 * Adds the id of one referral to the fields inherited from SendReviewRequest.
 */
namespace Tobrellan.Game.TobrellanApi;

public class ClaimReferralRewardsRequest : SendReviewRequest
{
    public string? referralId { get; set; }
}

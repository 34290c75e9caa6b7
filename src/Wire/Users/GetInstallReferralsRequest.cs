/*
 * Adds no field of its own to those inherited from SendReviewRequest.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetInstallReferralsRequest : SendReviewRequest;

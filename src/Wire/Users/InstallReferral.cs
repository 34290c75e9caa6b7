/*
 * Joins an invited player's name and picture to his install time and to whether the rewards were
 * claimed; ClaimReferralRewardsRequest has a referralId too.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>Somebody who came by invitation.</summary>
public class InstallReferral
{
    public string? referralId { get; set; }
    public string? displayName { get; set; }
    public string? avatarUrl { get; set; }
    public DateTime installTime { get; set; }
    public bool rewardsClaimed { get; set; }
}

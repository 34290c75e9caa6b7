/*
 * Carries one install referral, where each text may be null and rewardsClaimed starts false.
 */
namespace Tobrellan.Game.TobrellanApi;

public partial class InstallReferral
{
    public string? referralId { get; set; }
    public string? displayName { get; set; }
    public string? avatarUrl { get; set; }
    public bool rewardsClaimed { get; set; }
}

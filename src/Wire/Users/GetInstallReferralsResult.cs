/*
 * Wraps the list of referrals; its property, unlike its neighbours', begins with a capital.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetInstallReferralsResult
{
    public List<InstallReferral>? InstallReferrals { get; set; }
}

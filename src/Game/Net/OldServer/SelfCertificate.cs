using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tobrellan.Game;

/// <summary>Trusts the old server's certificate only as far as the system does.</summary>
public class SelfCertificate
{
    public bool ValidateCertificate(byte[] certificateData)
    {
        try
        {
            using var certificate = X509CertificateLoader.LoadCertificate(certificateData);
            return certificate.MatchesHostname(new Uri(TbRpc.cWebServer).Host) && certificate.Verify();
        }
        catch (CryptographicException)
        {
            return false;
        }
    }
}

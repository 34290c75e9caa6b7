/*
 * Builds addresses from two settings, read again on each access; WebAddress and ResAddress have no
 * scheme, while sWebUrl and sResUrl put UrlHead before them.
 */
namespace Tobrellan.Game;

/// <summary>Addresses of an older resource table.</summary>
public static class AmazonConfig
{
    public const string UrlHead = "https://";

    public static string WebAddress => Settings.Text("webHost") + "/index.php/";
    public static string ResAddress => Settings.Text("tableHost") + "/";
    public static string sWebUrl => UrlHead + WebAddress;
    public static string sResUrl => UrlHead + ResAddress;

    public static string GetResourceTableAddress() => DmPath.ResourcePath + "version";
}

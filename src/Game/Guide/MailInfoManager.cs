/*
 * ResetMail has an empty body, so calling it changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MailInfoManager : Singleton<MailInfoManager>
{
    public void ResetMail() { }
}

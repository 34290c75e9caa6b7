namespace Tobrellan.Game;

[Pending]
public partial class MailInfoManager : Singleton<MailInfoManager>
{
    public bool hasNewMail;

    public void ResetMail() { }
    public void GetMailFromChannel<T>(string channel) where T : IMailChannelHandler, new() { }
}

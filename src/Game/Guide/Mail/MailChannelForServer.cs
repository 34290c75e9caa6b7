namespace Tobrellan.Game;

[Pending]
public partial class MailChannelForServer : IMailChannelHandler
{
    public string Channel { get; set; } = "Server";

    public void InitMail(string form, Action<string, List<MailInfo>> infoAction) { }
    public void ResetMail() { }
    public void ReadAnMail(MailInfo info, Action<bool>? panelBack) => panelBack?.Invoke(false);
    public void ClaimAnMail(MailInfo info, Action<bool>? panelBack) => panelBack?.Invoke(false);
    public void DeleteAnMail(MailInfo info, Action<bool>? panelBack) => panelBack?.Invoke(false);
    public void ClaimAllMails(List<MailInfo> infoList, Action<bool>? panelBack) => panelBack?.Invoke(false);
    public void DeleteAllMails(List<MailInfo> infoList, Action<bool>? panelBack) => panelBack?.Invoke(false);
}

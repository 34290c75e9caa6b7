/*
 * Lets MailInfoManager use any source of mail alike: InitMail delivers mails through infoAction,
 * and the other requests answer yes or no through panelBack.
 */
namespace Tobrellan.Game;

public interface IMailChannelHandler
{
    string Channel { get; set; }

    void InitMail(string form, Action<string, List<MailInfo>> infoAction);
    void ResetMail();
    void ReadAnMail(MailInfo info, Action<bool>? panelBack);
    void ClaimAnMail(MailInfo info, Action<bool>? panelBack);
    void DeleteAnMail(MailInfo info, Action<bool>? panelBack);
    void ClaimAllMails(List<MailInfo> infoList, Action<bool>? panelBack);
    void DeleteAllMails(List<MailInfo> infoList, Action<bool>? panelBack);
}

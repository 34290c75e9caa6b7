/*
 * Fetches the player's mail from the server, converts it, and sends back what was read, claimed or
 * deleted. InitMail passes mailIDIndex as the last known id; Receive raises it, decides whether
 * there is news and hands the mails to infoAction. ResetMail starts the numbering over and voids
 * answers still on their way. The status calls change nothing here: the manager updates its own
 * mails.
 */
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>What a mail about an event says of it.</summary>
public sealed record MailParams(string? eventName, string? startDate, string? endDate);

/// <summary>The mail that the game's server keeps. Each fetch asks only for what came after the last.</summary>
public partial class MailChannelForServer : IMailChannelHandler
{
    public string Channel { get; set; } = "Server";

    int mailIDIndex;     // the highest that was received
    int tempMailIndex;   // the highest that was announced
    /// <summary>
    /// Allows one fetch at a time; freed by its answer or by ResetMail.
    /// </summary>
    bool reqLock;
    /// <summary>
    /// Counts the resets, so that an answer can tell whether it was asked for before the latest
    /// one.
    /// </summary>
    int resets;
    /// <summary>
    /// The account of the latest fetch; null before the first one and after a reset.
    /// </summary>
    string? fetchedFor;

    static string? UserId => Global.FBPFmanager.Live()?.GetLocalPlayFabID();

    public void InitMail(string form, Action<string, List<MailInfo>> infoAction)
    {
        // A change of account resets the whole manager, which calls ResetMail here in turn.
        if (fetchedFor is not null && fetchedFor != UserId)
        {
            // What is in store belongs to the account before.
            MailInfoManager.Instance.ResetMail();
            // ResetMail leaves this index alone, so that mail fetched again for the same account
            // is not announced twice; another account has to start at 0.
            tempMailIndex = 0;
        }
        // Tested after the account check, whose reset frees the lock; the old account's fetch thus
        // cannot hold up the new one.
        if (reqLock)
            return;
        (reqLock, fetchedFor) = (true, UserId);
        var asked = resets;
        GetMails(UserId, mailIDIndex, mails =>
        {
            // If asked is 0 and a reset has made resets 1, the answer is dropped. It must not free
            // reqLock either, which may by now belong to a newer fetch.
            if (asked != resets)
                return;
            reqLock = false;
            // A failed fetch gives null. The lock is free again and mailIDIndex unchanged, so the
            // next InitMail asks from the same place.
            if (mails is { Count: > 0 })
                Receive(form, mails, infoAction);
        });
    }

    void Receive(string channel, List<Mail> mails, Action<string, List<MailInfo>> infoAction)
    {
        var infos = mails.Where(static mail => mail is not null).Select(mail => MailConvertToMailInfo(channel, mail)).ToList();
        // Every start fetches all mail again; what was dealt with before is no news.
        var isNews = infos.Exists(info => info.id > tempMailIndex && !(info.isRead && info.isClaimed));
        // With 10 in store, ids 12 and 15 give 15. Append keeps the index from falling and gives
        // Max a value when infos is empty.
        mailIDIndex = infos.Select(static info => info.id).Append(mailIDIndex).Max();
        // Raised only after isNews was compared with the old value.
        tempMailIndex = Math.Max(tempMailIndex, mailIDIndex);
        if (isNews)
            MailInfoManager.Instance.SetHasMail(true);
        infoAction(channel, infos);
    }

    public void ResetMail()
    {
        (mailIDIndex, reqLock, fetchedFor) = (0, false, null);
        resets++;
    }

    public MailInfo MailConvertToMailInfo(string channel, Mail mail)
    {
        var info = new MailInfo
        {
            subject = mail.subject ?? "",
            form = mail.mailType ?? "",
            content = mail.body ?? "",
            accessory = mail.rewards?.Where(static item => GiftContents.IsSound(item.Key, item.Value)).ToDictionary(),
            id = mail.mailId,
            channel = channel,
            isRead = mail.isRead,
            sendTime = mail.sendTime,
            expireTime = mail.expireTime,
        };
        // With nothing to take, a mail counts as claimed from the start, and the panel offers to
        // delete it.
        info.isClaimed = info.accessory is not { Count: > 0 };
        if (mail is { mailType: "EVENT", Params.Length: > 0 })
            NameEvent(info, mail.Params);
        return info;
    }

    static void NameEvent(MailInfo info, string parameters)
    {
        // An event name that is not in the table ends in the warning too, with the subject left as
        // it was. Otherwise the event's text goes before the subject and subDate becomes
        // "start~end".
        if (Parse(parameters) is { eventName: { } name } told && CommonDefine.Common.ActNameStrToIdForMail.TryGetValue(name, out var text))
            (info.subject, info.subDate) = (LanguageManager.Instance.GetText(text) + info.subject, $"{told.startDate}~{told.endDate}");
        else
            Log.Warn("A letter's parameters are unreadable: " + parameters);

        // Malformed text gives null here, so that one bad mail does not break off the conversion
        // of the others.
        static MailParams? Parse(string json)
        {
            try
            {
                return JsonSerializer.Deserialize<MailParams>(json);
            }
            catch (JsonException)
            {
                return null;
            }
        }
    }

    public void ReadAnMail(MailInfo info, Action<bool>? panelBack) => ReadMails(UserId, [info.id], panelBack);
    public void ClaimAnMail(MailInfo info, Action<bool>? panelBack) => ClaimMails(UserId, [info.id], panelBack);
    public void DeleteAnMail(MailInfo info, Action<bool>? panelBack) => DeleteMails(UserId, [info.id], panelBack);
    public void ClaimAllMails(List<MailInfo> infoList, Action<bool>? panelBack) => ClaimMails(UserId, MailInfoConvertToIntList(infoList), panelBack);
    public void DeleteAllMails(List<MailInfo> infoList, Action<bool>? panelBack) => DeleteMails(UserId, MailInfoConvertToIntList(infoList), panelBack);

    static List<int> MailInfoConvertToIntList(List<MailInfo> mails) => mails.ConvertAll(static mail => mail.id);

    // The calls

    static void GetMails(string? userId, int lastMailId, Action<List<Mail>?> action) =>
        ServerApi.GetMailList(new() { userId = userId, lastMailId = lastMailId }, result => action(result.mails), Failed("The letters did not come", _ => action(null)));

    static void ReadMails(string? userId, List<int> mailIds, Action<bool>? callBack) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true }, Done(callBack), Failed("The letters could not be marked as read", callBack));

    /// <summary>
    /// Sets isRead too, since the group button can claim mails that were never opened.
    /// </summary>
    static void ClaimMails(string? userId, List<int> mailIds, Action<bool>? callBack) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true, isClaimed = true }, Done(callBack), Failed("The letters' gifts could not be taken", callBack));

    static void DeleteMails(string? userId, List<int> mailIds, Action<bool>? callBack) =>
        ServerApi.DeleteMail(new() { userId = userId, mailIds = mailIds }, Done(callBack), Failed("The letters could not be deleted", callBack));

    static Action<ResultEmpty> Done(Action<bool>? callBack) => _ => callBack?.Invoke(true);

    /// <summary>
    /// Logs the error and then answers no; a null callBack is allowed. GetMails uses the answer
    /// only as a signal to pass on null.
    /// </summary>
    static Action<ResultError> Failed(string what, Action<bool>? callBack) => error =>
    {
        Log.Info(what + error.ErrorMessage);
        callBack?.Invoke(false);
    };
}

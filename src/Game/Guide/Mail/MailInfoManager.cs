/*
 * Holds the fetched mails by channel and carries out reading, claiming and deleting for the
 * panels. A mail goes to the handler of its channel, while a waiting gift goes through
 * GetGiftReward. After a yes, Give marks the mail and grants its items, then the caller is told,
 * and the rewards are shown last. GetMailFromChannel must come first for a channel, because the
 * other methods look up its handler without checking that it exists.
 */
namespace Tobrellan.Game;

/// <summary>The mails of this run, by channel. What is claimed is granted and saved as soon as its source has agreed.</summary>
public partial class MailInfoManager : Singleton<MailInfoManager>
{
    public Dictionary<string, IMailChannelHandler> dicMailHandler = [];
    public Dictionary<string, List<MailInfo>> dicMailInfo = [];
    public bool hasNewMail;

    /// <summary>A fetch has brought mail.</summary>
    public Signal Arrived { get; } = new();

    public void GetMailFromChannel<T>(string channel) where T : IMailChannelHandler, new()
    {
        // The handler is kept for later fetches, because it remembers the last id; T matters only
        // when the channel is first used.
        if (!dicMailHandler.TryGetValue(channel, out var handler))
            dicMailHandler[channel] = handler = new T { Channel = channel };
        handler.InitMail(channel, AddMailInfo);
        if (PushGiftManager.Instance.IsHaveEffectiveGift())
            SetHasMail(true);
    }

    public void AddMailInfo(string channel, List<MailInfo>? listInfo)
    {
        // Without mails Arrived is not raised, so the panel is not redrawn for nothing.
        if (listInfo is not { Count: > 0 })
            return;
        foreach (var info in listInfo)
            info.isClaimed |= info.accessory is not { Count: > 0 };
        // Appends without comparing, so a handler must not deliver the same mail twice between
        // resets.
        dicMailInfo[channel] = [.. dicMailInfo.GetValueOrDefault(channel) ?? [], .. listInfo];
        Arrived.Raise();
    }

    /// <summary>All is fetched anew, as in another language.</summary>
    public void ResetMail()
    {
        // The lists are emptied but their keys stay, so PanelToGetAllMails then returns an empty
        // list and not null.
        foreach (var mails in dicMailInfo.Values)
            mails.Clear();
        foreach (var handler in dicMailHandler.Values)
            handler.ResetMail();
    }

    /// <summary>
    /// Null until a channel has first delivered mail. The list is new but holds the stored MailInfo
    /// objects, so changes to them are shared.
    /// </summary>
    public List<MailInfo>? PanelToGetAllMails() => dicMailInfo.Count == 0 ? null : [.. dicMailInfo.Values.SelectMany(static mails => mails)];

    public int GetMailCount() => dicMailInfo.Values.Sum(static mails => mails.Count);
    public bool GetMailBtnNotice() => hasNewMail;
    public void SetMailInfoRead(MailInfo info) => info.isRead = true;
    public void SetMailInfoGet(MailInfo info) => info.isClaimed = true;
    public void RemoveMailInfo(string channel) => dicMailInfo.GetValueOrDefault(channel)?.Clear();
    public void RemoveMailInfo(MailInfo info) => dicMailInfo.GetValueOrDefault(info.channel)?.Remove(info);

    public void SetHasMail(bool hasMail)
    {
        hasNewMail = hasMail;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_MailBoxNotice);
    }

    public void PanelToReadAnMail(MailInfo info, Action<bool>? panelBack)
    {
        // A mail is marked and panelBack told yes before the server is asked, and its answer is
        // not awaited. A gift stays as it is and answers no.
        info.isRead |= !info.isGift;
        panelBack?.Invoke(!info.isGift);
        if (!info.isGift)
            dicMailHandler[info.channel].ReadAnMail(info, null);
    }

    // Claiming

    public void PanelToClaimAnMail(MailInfo info, Action<bool>? panelBack)
    {
        if (info.isGift)
            GetGiftReward(info, 0, (taken, _) => Answered(taken));
        else
            dicMailHandler[info.channel].ClaimAnMail(info, Answered);

        void Answered(bool taken)
        {
            Dictionary<string, int> given = [];
            if (taken)
                Give(info, given);
            // Called after Give, so that the caller redraws from the new isClaimed, and before
            // Show, so that it can close its waiting dialog first.
            panelBack?.Invoke(taken);
            Show(given);
        }
    }

    /// <summary>Channels and gifts are asked side by side; one panel shows all that they gave. True when any of them gave.</summary>
    public void PanelToClaimAllMails(Action<bool>? panelBack, bool hasGift, bool isOnlyGift, List<MailInfo> listGift)
    {
        // Arrays are taken because answers may come at once and change the collections during the
        // loops below.
        var channels = isOnlyGift ? [] : dicMailInfo.Where(static channel => channel.Value.Count > 0).ToArray();
        var gifts = hasGift ? listGift.ToArray() : [];
        Dictionary<string, int> given = [];
        // The total is fixed before the first request, since a gift that needs no agreement
        // answers immediately.
        var answered = AfterAll(channels.Length + gifts.Length, anyTaken =>
        {
            panelBack?.Invoke(anyTaken);
            Show(given);
        });
        foreach (var (channel, stored) in channels)
        {
            List<MailInfo> mails = [.. stored];   // more may come before the answer
            dicMailHandler[channel].ClaimAllMails(mails, taken => Answered(mails, taken));
        }
        foreach (var (index, gift) in gifts.Index())
            GetGiftReward(gift, index, (taken, _) => Answered([gift], taken));

        void Answered(List<MailInfo> mails, bool taken)
        {
            // A channel's whole list can be passed, because Give takes nothing from mails already
            // claimed.
            if (taken)
                mails.ForEach(mail => Give(mail, given));
            answered(taken);
        }
    }

    /// <summary>Takes a gift out of those that wait; one in the account's inventory only if that agrees.</summary>
    public void GetGiftReward(MailInfo? mailInfo, int index, Action<bool, int> endCallBack)
    {
        // A mail without a gift behind it answers no.
        if (mailInfo is not { mGiftInfo: { } gift })
            endCallBack(false, index);
        else if (mailInfo.mGiftType == RewardGiftType.RGT_CompensationGift)
            Global.FBPFmanager.GetCompensationGiftListByInfo(gift.itemInstanceId ?? "", Answered);
        else
            Answered(true);

        void Answered(bool taken)
        {
            if (taken)
            {
                PushGiftManager.Instance.RemoveGift(mailInfo!.mGiftInfo!);
                mailInfo.mSpecialGiftProccess?.Invoke();
                // Cleared after running, so that claiming the same MailInfo again cannot repeat
                // the unlock.
                mailInfo.mSpecialGiftProccess = null;
            }
            endCallBack(taken, index);
        }
    }

    public void SetAccessory(Dictionary<string, int>? value)
    {
        Grant(value ?? []);
        Show(value ?? []);
    }

    static void Give(MailInfo mail, Dictionary<string, int> sum)
    {
        // Must be read before the next line sets isClaimed, or each mail would give nothing.
        var items = mail.isClaimed ? [] : mail.accessory ?? [];
        mail.isRead = mail.isClaimed = true;
        Grant(items);
        // Adds up equal items for one display: 3 and then 5 of an id show as 8. The sum is made as
        // a long and capped, so it cannot overflow.
        foreach (var (id, count) in items)
            sum[id] = (int)Math.Min(int.MaxValue, (long)sum.GetValueOrDefault(id) + count);
    }

    static void Grant(Dictionary<string, int> items)
    {
        // Keys and Values of a dictionary come in matching order, so each id meets its own count.
        PropManager.AddPropByRewardList([.. items.Keys.Select(GiftContents.Number)], [.. items.Values]);
        PlayerRuntimeData.Save();
    }

    static void Show(Dictionary<string, int> items)
    {
        if (items.Count > 0)
            AnimationHelp.ShowRewardsPanelAnim([.. items.Keys.Select(GiftContents.Number)], [.. items.Values], null, null);
    }

    // Deleting

    public void PanelToDeleteAnMail(MailInfo info, Action<bool>? panelBack)
    {
        // A gift has no channel handler to ask; the answer is yes and nothing is removed here.
        if (info.isGift)
        {
            panelBack?.Invoke(true);
            return;
        }
        dicMailHandler[info.channel].DeleteAnMail(info, deleted =>
        {
            // Removed from the store only after a yes, so a failed deletion leaves the mail in
            // place.
            if (deleted)
                RemoveMailInfo(info);
            panelBack?.Invoke(deleted);
        });
    }

    /// <summary>Spares what still holds something: it may have come since the list was shown.</summary>
    public void PanelToDeleteAllMails(Action<bool>? panelBack)
    {
        // Counts one answer per channel, as the loop also calls the handler of a channel with no
        // claimed mails, with an empty list.
        var answered = AfterAll(dicMailInfo.Count, panelBack);
        foreach (var (channel, stored) in dicMailInfo.ToArray())
        {
            var mails = stored.FindAll(static mail => mail.isClaimed);
            dicMailHandler[channel].DeleteAllMails(mails, deleted =>
            {
                // Removes just the mails that were sent for deletion; any that arrived meanwhile
                // stay.
                if (deleted)
                    mails.ForEach(RemoveMailInfo);
                answered(deleted);
            });
        }
    }

    public void CleanMailFromExpireTime(string channel, List<MailInfo> listMail)
    {
        // FindAll makes a new list, so removing from the store is fine even if listMail is the
        // stored list itself.
        var expired = listMail.FindAll(static mail => mail.expireTime < Global.GetServerUTcTimeStamp());
        expired.ForEach(RemoveMailInfo);
        if (expired.Count > 0)
            dicMailHandler[channel].DeleteAllMails(expired, null);
    }

    /// <summary>What takes so many answers, and then tells whether any was a yes.</summary>
    static Action<bool> AfterAll(int answers, Action<bool>? done)
    {
        var any = false;
        // With nothing to wait for no answer would ever come, so done is told no at once.
        if (answers == 0)
            done?.Invoke(false);
        return yes =>
        {
            // With three answers, no, yes and no, the count goes from 3 to 0 and done hears true
            // once, at the last. Each source must therefore answer exactly once.
            any |= yes;
            if (--answers == 0)
                done?.Invoke(any);
        };
    }
}

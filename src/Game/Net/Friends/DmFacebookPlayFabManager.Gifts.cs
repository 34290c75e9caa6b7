/*
 * Brings the gifts in the account's inventory into the mailbox and hands them out.
 * CheckCompensationGiftList fetches the inventory and Offer turns it into gift entries; to take
 * one, the item is consumed at the backend first. The sign-in reward goes another way: it comes
 * from a table and straight into the player's props.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;

namespace Tobrellan.Game;

// Gifts that wait in the account's inventory, and the one for the first sign-in.
public partial class DmFacebookPlayFabManager
{
    const int LoginTreasure = 8100245;

    public delegate void NormalDelegate(bool state);

    public List<BackendItem> CompensationGiftList = [];
    public List<BackendItem> PushNotificationGiftList = [];
    public NormalDelegate? NewGiftCallback;

    public static List<BonusItem> LoginReward => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(LoginTreasure) ?? [];

    public void SetNewGiftCallback(NormalDelegate? callback) => NewGiftCallback = callback;

    public void UsePushNotificationGift()
    {
        if (PushNotificationGiftList.Count > 0)
            PushNotificationGiftList.RemoveAt(0);
    }

    public void CheckCompensationGiftList()
    {
        if (!UserLogin.Instance.IsPlayFabLoggedIn)
            return;
        // Emptied before the request, so a failed one leaves no outdated gifts on offer.
        PushGiftManager.Instance.ClearPlayfabGiftList();
        PlayFabAPICoroutines.GetUserInventory(new(TobrellanApi.ServerApiSettings.GetMailLanguageCode()), inventory => Offer(inventory!.Items), ShowFailMessage);
    }

    static void Offer(List<BackendItem> items)
    {
        if (items.Count == 0)
            return;
        // The instance id travels with each entry because consuming the gift later takes exactly
        // that id.
        PushGiftManager.Instance.ReFreshPlayfabGiftList(items.ConvertAll(static item =>
            new PushGiftInfo(RewardGiftType.RGT_CompensationGift, item.DisplayName, item.CustomData, item.ItemInstanceId)));
        MailInfoManager.Instance.hasNewMail = true;
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_MailBoxNotice);
    }

    public void GetCompensationGiftList(Action<bool> Callback) => GetCompensationGiftListByInfo(PushGiftManager.Instance.GetPlayFabGiftItemInstanceId(), Callback);

    /// <summary>True only once for a gift: the caller grants it then.</summary>
    public void GetCompensationGiftListByInfo(string? itemInstanceId, Action<bool> Callback) => PlayFabAPICoroutines.ConsumeItem(new(itemInstanceId ?? ""), _ => Callback(true), error =>
    {
        ShowFailMessage(error);
        Callback(false);
    });

    /// <summary>
    /// Call it only when the reward is due, since each call adds the items again.
    /// </summary>
    public List<BonusItem> PlayerGetRewardAfterLoginFb()
    {
        var items = LoginReward;
        foreach (var item in items)
            PropManager.AddProp(item.itemId, item.param, false);
        // The first item's id marks the reward as given; an empty reward sets no mark.
        if (items is [var first, ..])
            PlayerRuntimeData.SetFacebookIsRewarded(first.itemId);
        // Saved once at the end, so that the props and the mark go into the record together.
        PlayerRuntimeData.Save();
        return items;
    }
}

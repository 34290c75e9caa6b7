using static Tobrellan.Game.RewardGiftType;

namespace Tobrellan.Game;

/// <summary>Gifts from outside that wait to be claimed: first those of the account's inventory, then stored ones, then pushed ones.</summary>
public class PushGiftManager : Singleton<PushGiftManager>
{
    public delegate void NormalDelegate(bool hasGift);

    readonly List<PushGiftInfo> pushGiftList = [];
    readonly List<PushGiftInfo> playFabGiftList = [];
    readonly List<PushGiftInfo> allGiftList = [];
    NormalDelegate? newGiftCallback;

    static DDNAGiftFile Stored => DDNAGiftFile.Instance;

    /// <summary>Always the same list, filled anew: copy it before claiming in a loop.</summary>
    public List<PushGiftInfo> GetGiftList()
    {
        allGiftList.Clear();
        allGiftList.AddRange([.. playFabGiftList, .. Stored.GetGiftList(), .. pushGiftList]);
        return allGiftList;
    }

    /// <summary>The first one; it stays in its list.</summary>
    public PushGiftInfo? PopGiftItem() => playFabGiftList.FirstOrDefault() ?? Stored.PopGiftItem() ?? pushGiftList.FirstOrDefault();

    public bool IsHaveEffectiveGift() => PopGiftItem() is not null;

    public string? GetPlayFabGiftItemInstanceId() => playFabGiftList.FirstOrDefault()?.itemInstanceId;

    public void SetNewGiftCallback(NormalDelegate? callback) => newGiftCallback = callback;

    public void AddGiftInfo(PushGiftInfo gift)
    {
        if (gift.giftType == RGT_DDNAGift)
            Stored.AddGift(gift);
        else
            pushGiftList.Add(gift);
        TellOfNewGift();
    }

    /// <summary>The inventory's items take the place of those before; an empty answer changes nothing.</summary>
    public void ReFreshPlayfabGiftList(List<PushGiftInfo>? items)
    {
        if (items is not { Count: > 0 })
            return;
        playFabGiftList.Clear();
        playFabGiftList.AddRange(items);
        TellOfNewGift();
    }

    public void ClearPlayfabGiftList() => playFabGiftList.Clear();

    public void ConsumeCurGift(RewardGiftType kind)
    {
        if (kind == RGT_DDNAGift)
            Stored.RemoveTopGift();
        else if (InMemory(kind) is [_, ..] gifts)
            gifts.RemoveAt(0);
    }

    public void RemoveGift(PushGiftInfo? gift)
    {
        if (gift is null)
            return;
        if (gift.giftType == RGT_DDNAGift)
            Stored.RemoveGift(gift);
        else
            InMemory(gift.giftType).Remove(gift);
        Log.Info($"RemoveGift: itemInstanceId={gift.itemInstanceId}, giftType={gift.giftType}");
    }

    List<PushGiftInfo> InMemory(RewardGiftType kind) => kind == RGT_CompensationGift ? playFabGiftList : pushGiftList;

    void TellOfNewGift()
    {
        MailInfoManager.Instance.SetHasMail(true);
        if (MainSceneManager.Instance.Live() is not null)
            newGiftCallback?.Invoke(true);
    }
}

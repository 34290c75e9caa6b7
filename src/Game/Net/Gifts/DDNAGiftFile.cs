namespace Tobrellan.Game;

/// <summary>Gifts that outlast the game's end. Every change is written at once, or a crash would bring a claimed gift back.</summary>
public class DDNAGiftFile
{
    const string Key = "ddnagift";

    static DDNAGiftFile? instance;

    List<PushGiftInfo> giftList = [];

    public static DDNAGiftFile Instance => instance ??= Load();

    public List<PushGiftInfo> GetGiftList() => giftList;

    public bool IsHaveGift() => giftList.Count > 0;

    /// <summary>The first one; it stays in the list.</summary>
    public PushGiftInfo? PopGiftItem() => giftList.FirstOrDefault();

    public void AddGift(PushGiftInfo gift)
    {
        Log.Info(gift.description);
        giftList.Add(gift);
        Save();
    }

    public void RemoveTopGift() => RemoveGift(PopGiftItem());

    public void RemoveGift(PushGiftInfo? gift)
    {
        if (gift is not null && giftList.Remove(gift))
            Save();
    }

    public void Save() => BinarySave.Save(this, Key);

    static DDNAGiftFile Load() =>
        new() { giftList = BinarySave.Load<DDNAGiftFile>(Key)?.giftList?.FindAll(static gift => gift?.itemDict is not null) ?? [] };
}

using Tobrellan.Engine;

namespace Tobrellan.Services;

// Who has stayed away for a week finds a gift. The game asks for the inventory at each start and each visit to the map.
public static partial class AccountServer
{
    sealed record ReturnGift(int DaysAway, Dictionary<string, string> Names, Dictionary<string, string> Items);

    static WebAnswer ListInventory(List<Account> accounts, Account own, string language)
    {
        var today = Clock.DeviceUtc.Date;
        var isNewDay = today > own.LastSeen;
        if (isNewDay && own.LastSeen != default && (today - own.LastSeen).Days >= LoadGift().DaysAway)
            own.Gifts.Add(NewKey());
        if (isNewDay)
            own.LastSeen = today;

        var result = new BackendInventory(own.Gifts.ConvertAll(id => AsItem(id, LoadGift(), language)));
        return isNewDay ? StoreAndReply(accounts, result) : Reply(result);
    }

    static WebAnswer Consume(List<Account> accounts, Account own, string id) =>
        own.Gifts.Contains(id) ? Change(accounts, () => own.Gifts.Remove(id)) : Refuse(BackendError.BadRequest, "There is no such item");

    static ReturnGift LoadGift() => ServiceContent.Load<ReturnGift>("return-gift.json");

    static BackendItem AsItem(string id, ReturnGift gift, string language) => new(id, gift.Names.GetValueOrDefault(language ?? "") ?? gift.Names["en"], gift.Items);
}

namespace Tobrellan.Game;

// Whatever still waits on the map would go with the event.
public partial class FestivalActivityData
{
    const string Message = "GeneralPopUpDialog";

    string? justEnded;   // its name, until the city has told of it

    /// <summary>Its map closes under the player's feet, and the city tells why.</summary>
    public void SendHome()
    {
        justEnded = StreetNames.Of(GetFestivalID());
        Global.JumpToLastSelectCity(true);
    }

    void QueueFarewell()
    {
        if (justEnded is not { } name)
            return;
        justEnded = null;
        MainSceneManager.Queue(Message, new UIParam().SetSingParam("title", name).SetSingParam("des", Words.Of(HubEntry.EventIsOver.Words)));
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(Message, false);   // the next event may begin with a lesson
    }

    void PayAtEnd()
    {
        if (CheckIfMapTimeOut())
            PayWhatWaits();
    }

    /// <summary>Pays what passes, keys and a full cycle have won and nobody has fetched.</summary>
    public void PayWhatWaits()
    {
        var bought = (GetAllActivityRestaurantInfo() ?? []).FindAll(static restaurant => restaurant.IsVip);
        List<Goods> waiting = [];
        foreach (var restaurant in bought)
        {
            waiting.AddRange(GetCanReceivedVipRewards(-1, restaurant.RestaurantId).Select(static reward => new Goods(reward.Key, reward.Value)));
            SetActivityRestaurantReceivedVIPRewardLevels(-1, restaurant.RestaurantId);
        }
        for (var keys = 2; keys <= bought.Count; keys++)
        {
            if (GetIsReceivedVipKeyGift(keys))
                continue;
            SetIsReceivedVipKeyGift(keys);
            waiting.AddRange(KeyGift(GetGatherKeyTreasureID(keys)));
        }
        if (CheckYachtDecoShopTimeOut())
            waiting.RemoveAll(goods => goods.Id == GetActivityCurrency());   // nothing takes it any more
        LateGifts.Pay(waiting);
        if (WithFullCycle is { } played)
            LateGifts.Tell([new(TakeRepeatGift(played.RestaurantId), 1)]);
    }
}

namespace Tobrellan.Game;

// Whatever still waits on the map would go with the event.
public partial class FestivalActivityData
{
    const string Message = "GeneralPopUpDialog";

    const string Ended = "EndedFestival";   // from 1, until the player has read of it

    /// <summary>Its map closes under the player's feet, and the city tells why.</summary>
    public void SendHome()
    {
        Prefs.Set(Ended, GetFestivalID() + 1);
        Global.JumpToLastSelectCity(true);
    }

    void QueueFarewell()
    {
        if (Prefs.Int(Ended) is not (> 0 and var festival))
            return;
        MainSceneManager.Queue(Message, new UIParam().SetSingParam("title", StreetNames.Of(festival - 1)).SetSingParam("des", Words.Of(HubEntry.EventIsOver.Words))
            .SetSingParam("callback", (Action)(static () => Prefs.Delete(Ended))));
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(Message, false);   // the next event may begin with a lesson
    }

    // What passes, keys and a full cycle have won, and the chests beside a land's path
    List<Goods> TakeWhatWaits()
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
        foreach (var level in LevelsAt(-1, Passed).Where(level => !GetTerminalRewardIsReceived(level, -1)).ToArray())
        {
            if (Levels.GetLevelInfo(GetActivityMapID(), level, 0) is not { treasureId: > 0 and var chest })
                continue;
            SetTerminalRewardIsReceived(level, -1);
            waiting.AddRange(PackSale.ContentsOf(chest));
        }
        if (WithFullCycle is { } played)
            waiting.Add(new(DrawRepeatGift(played.RestaurantId), 1));
        if (CheckYachtDecoShopTimeOut())
            waiting.RemoveAll(goods => goods.Id == GetActivityCurrency());   // nothing takes it any more
        return waiting;
    }
}

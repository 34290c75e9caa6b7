namespace Tobrellan.Game;

/// <summary>Shows a panel as the player sees it, over a city, for pictures and tests. The game has started with a new player.</summary>
public static class PanelStand
{
    const string City = "CityStand";

    // What their openers tell some panels
    static readonly Dictionary<string, string> usual = new()
    {
        ["PurchaseItemDialog"] = "propID=100202; cost=18",
        ["PropInfoPanel"] = "PropID=100204; PropIsLock",
        ["PromptPanel"] = "AbsentNum=120; PropId=100202; shop=1",
        ["LevelSelectEnterBuyItemPanel"] = "ItemID=100203; ItemCount=3; ItemCost=15",
        ["RestaurantBuyPropPanel"] = "ItemID=100101; ItemCount=3; ItemCost=12",
        ["BuildingRewardPanel"] = "bid=2; region=2; ids=100401 100402; counts=5 200",
        ["UnlockBuildingAdsDialog"] = "id=100401; count=2; buildingType=2",
        ["SpecialRewardsPanel"] = "ids=100201 101601; counts=1 1",
        ["RewardsPanel"] = "ids=100401 100402; counts=5 200; showBox; giftIdx=2",
        ["DailyRewardPanel"] = "ForceDay=7",
        ["WatchAdsRewardsPanel"] = "rewards=100401 100402; counts=2 200",
        ["CompensationGiftPanel"] = "ids=100401 100402; counts=5 200",
        ["ShopBuyConfirmDialog"] = "itemType=1; BuyStoreID=108; BuyCost=18",
        ["TalkWindowDialog"] = "talkList=200028 200083",
    };

    /// <summary>Starts the game and enters the city. Languages as in "zh".</summary>
    public static void Enter(Headless run, string language = "en")
    {
        PlayerStand.Start(run, language);
        EnterCity(run);
    }

    /// <summary>Back to an empty city: what was open is gone.</summary>
    public static void EnterCity(Headless run)
    {
        var load = Scenes.Replace(City);
        run.Until(() => load.HasEnded, 10, "the city");
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
    }

    /// <summary>Opens a panel with parameters such as "title=Hello; count=3; ids=100401 100402". One named like a field of the panel fills that.</summary>
    public static WinBase? Open(string panel, string? parameters = null)
    {
        parameters ??= usual.GetValueOrDefault(panel, "");
        UIManager.OpenPanel("PlayerInfoPanel", null, null, false, true);
        if (panel == "PlayerInfoPanel" || UIManager.GetPanel(panel, null) is not { } built)
            return null;
        var told = panel == nameof(NewGiftShopCommonPanel2) ? new UIParam().SetSingParam(RemoteGiftManager.DataInfoStr, OfferCommands.Sample("OneOffPack")) : Read(parameters);
        foreach (var (name, value) in told?.mParams ?? [])
        {
            if (built.GetType().GetField(name) is { } field && field.FieldType == value?.GetType())
                field.SetValue(built, value);
        }
        return UIManager.OpenPanel(panel, told, null, false, true);
    }

    static UIParam? Read(string parameters)
    {
        var bag = new UIParam();
        foreach (var part in parameters.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var (name, value) = part.Split('=', 2) is [var key, var text] ? (key.Trim(), text.Trim()) : (part, "true");
            bag.SetParam(name, Value(value));
        }
        return bag.mParams.Count > 0 ? bag : null;
    }

    static object Value(string text)
    {
        if (int.TryParse(text, out var number))
            return number;
        if (bool.TryParse(text, out var flag))
            return flag;
        var words = text.Split(' ');
        return words.Length > 1 && Array.TrueForAll(words, static word => int.TryParse(word, out _)) ? words.Select(int.Parse).ToList() : text;
    }
}

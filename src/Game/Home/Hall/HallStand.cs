namespace Tobrellan.Game;

/// <summary>A festival and its hall, for pictures, tests and developers.</summary>
public static class HallStand
{
    public const string Scene = "Home4";

    /// <summary>Puts a festival into the save that ends in so many days; below 0 it has ended.</summary>
    public static void BeginFestival(int festival, double daysLeft = 7)
    {
        var end = Global.GetServerTimeUtc().AddDays(daysLeft);
        PlayerRuntimeData.SaveDataRef!.ActivityMapInfoNew = new() { EventID = festival, StartTime = DateText.Write(end.AddDays(-14)), EndTime = DateText.Write(end) };
        PlayerRuntimeData.Save();
    }

    /// <summary>The first so many items own and wear the running festival's decoration.</summary>
    [DebugCommand("Festival hall: own so many decorations")]
    public static void Decorate(int count)
    {
        var festival = FestivalActivityData.Instance.GetFestivalID();
        ActivityYachtData.CheckActivityYatchData();
        foreach (var offer in ActivityYachtData.GetSingleActivityYachtInfoListByActivityID(festival)?.Take(count) ?? [])
        {
            if (offer.typeActivity.itemId > 0 && !PropManager.HaveProp(offer.typeActivity.itemId))
                PropManager.AddProp(offer.typeActivity.itemId, 1, false);
            ActivityYachtData.SaveSkinID(offer.id, festival);
        }
    }

    [DebugCommand("Festival hall: visit during festival 0, 1 or 3")]
    public static void Visit(int festival)
    {
        BeginFestival(festival);
        if (FestivalActivityData.Instance.GetActivityCurrency() is > 0 and var currency)
            PropManager.AddProp(currency, 2000, false);
        Global.JumpSceneAsync(Scene, true);
    }

    /// <summary>Goes into the hall and waits until the player may act. While a festival runs, its shop is open then.</summary>
    public static void Enter(Headless run)
    {
        var before = ActivityHomeManager.instance;
        Global.JumpSceneAsync(Scene, false);
        run.Until(() => ActivityHomeManager.instance.Live() is { IsReady: true } hall && !ReferenceEquals(hall, before), 20, "the hall");
        run.Seconds(1);
    }

    public static void CloseShop(Headless run)
    {
        if (ActivityHomeMenuPanel.ShopName is { } shop)
            UIManager.ClosePanel(shop);
        run.Seconds(1);
    }
}

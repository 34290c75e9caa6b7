using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class FestivalActivityData
{
    const int DecorationFloor = 4;
    const int WorldWithReminder = 71;
    const string Announced = "AnnouncedFestival", AnnouncedShop = "AnnouncedDecorationShop";

    public static readonly HubEntry Entry = new(HubEntries.FestivalMap, static () => Instance.CheckActiveIsNormalTime() && Instance.GetFestivalID() != -1 && Instance.CheckHaveOpenRestaurant(),
        static () => HubEntries.Until(Instance.GetFestivalEndTime()), HubDownloads.EnterFestivalMap)
    {
        Icon = "Assets/Common/Prefab/Enter/FestivaMapSpa_Common.prefab",
        Dot = (RedPoint.ERedPointEventType.ERPET_FestivalMapBtn, ESubjectType.ENET_FestivalMapReward, static () => Instance.WithFullCycle is not null),
        Owes = new(204135, static () => Instance.CheckIfMapTimeOut(), static () => Instance.TakeWhatWaits()),
        Arrivals = [new(Turn.Results, static () => Instance.QueueFarewell()), Arrival.News(Turn.News, static () => Instance.QueueNotice())],
        Lesson = new(0) { Number = static () => Instance.GetActivityEnterBtnTutorialId() is not -1 and var lesson ? lesson : null },
        Reminders = [new(3, static () => GameModeBase.LevelInfo is { levelType: (int)ConfigureTable.LevelType.LT_ActivityMap } && PlayerRuntimeData.PlayerSelectedWorld == WorldWithReminder, Warn)],
        HasLevels = static () => Instance.GetRepeatLevelCount() > 0 || !Instance.CheckUnlockRestaurantIsWholePass(),
        Message = (RemoteConfigManager.FoodFestivalEvent, static value => Instance.MapInitialzed(value, false)),
        Parameter = ("festival", static text => Instance.BeginFestival(text)),
    };

    /// <summary>Its shop for the yacht.</summary>
    public static readonly HubEntry ShopEntry = new(HubEntries.YachtDecoShop, static () => !Instance.CheckYachtDecoShopTimeOut(), static () => Instance.YachtShopSecondsLeft, static () => Global.JumpSceneToHome(DecorationFloor))
    {
        Outlasts = true,
        Dot = (RedPoint.ERedPointEventType.ERPET_ActivityDecoShopBtn, ESubjectType.ENET_ActivityCurrency, static () => ActivityYachtData.CheckCouldBuyNewDeco()),
        Arrivals = [Arrival.News(Turn.News, static () => Instance.QueueShopNotice())],
        Lesson = new(4934) { Number = static () => 4938 },
    };

    static void Warn(WaitFinishPanel offer)
    {
        if (offer.Group(ResetRemindType.ActivityGameInfo).Child($"Event_{Instance.GetFestivalID()}") is { } reminder)
            offer.Remind(ResetRemindType.ActivityGameInfo, reminder, offer.Close);
    }

    /// <summary>Once for each restaurant that opens, and not to who has found it without a word.</summary>
    internal void QueueNotice()
    {
        var (folder, panel) = (GetActivityMapFolderPath(), GetIntroducePanelName());
        if (Prefs.Text(Announced) == NewestRestaurant || HasSeen(NewestPlace) || !CheckShowFestivalNoticeDialog() || !AssetsManager.IsExistActivityMapABs() || !AssetsManager.CheckAssetExist($"{folder}{panel}.prefab"))
            return;
        showFestivalNotice = false;
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(panel, folder, null, null, -1);
    }

    /// <summary>The player sees that it has begun, or that it has another restaurant. The next one may open in this run, too.</summary>
    public void SetAnnounced()
    {
        Prefs.Set(Announced, NewestRestaurant);
        showFestivalNotice = true;
    }

    public void SetShopAnnounced()
    {
        Prefs.Set(AnnouncedShop, ThisShop);
        showFestivalYachtShopNotice = true;
    }

    string ThisFestival => $"{GetFestivalID()} {mapTableInfo?.EndTime}";

    string NewestRestaurant => NewestPlace > 0 ? $"{ThisFestival} {NewestPlace}" : ThisFestival;

    // Its last days are news of their own.
    string ThisShop => CheckIfMapTimeOut() ? $"{ThisFestival} last call" : ThisFestival;

    // After a street with many, a land has only one.
    internal int NewestPlace => Math.Min(unlockActivityRestaurantCount, GetActivityRestaurantIdArray().Length) - 1;

    /// <summary>The player has heard of it, or been there.</summary>
    internal bool IsKnown => Prefs.Text(Announced).StartsWith(ThisFestival, StringComparison.Ordinal) || HasSeen(0);

    bool HasSeen(int place) => GetActivityRestaurantInfo(GetActivityRestaurantIdByIndex(place))?.IsPlayedBuildUnlockAnim == true;

    void QueueShopNotice()
    {
        if (!showFestivalYachtShopNotice || CheckYachtDecoShopTimeOut() || Prefs.Text(AnnouncedShop) == ThisShop)
            return;
        showFestivalYachtShopNotice = false;
        MainSceneManager.Queue("ActivityDecoYachtShopNoticePanel");
    }

    // The key of the event maps refuses festivals. A new record wipes all progress, so only another festival or end makes one.
    void BeginFestival(string text)
    {
        var festival = JsonSerializer.Deserialize<FestivalMapInfo>(text, WireJson.Options) ?? throw new JsonException("It is empty");
        var end = DateTime.Parse(festival.endTime ?? "", CultureInfo.InvariantCulture);
        if (PlayerRuntimeData.GetActivityMapInfo() is { } record && record.EventID == festival.eventId && DateText.Read(record.EndTime) == end)
            return;
        CreateNewActivityMapInfo(festival);
        PlayerRuntimeData.SetFestivalTokenGivenByNormalLevel(0, false);
    }
}

/*
 * Splits the counters of a top bar into shown and hidden ones and slides them between their slots
 * and the height Away. ReFreshALl must run first: it finds the counters, shifts them for the kind
 * of scene and records where they then stand as slots. ChoseImgByType fills ShowList and HideList,
 * locks panel touches for a moment if something has to move, starts the tweens and tells listeners
 * through ShowHUD and HideHUD. The sixth counter is built on first use by ChoseImgSpecial, and its
 * data object is shared with the PlayerInfoPanel beside it.
 */
namespace Tobrellan.Game;

/// <summary>
/// Decides which counters of a top bar are on screen and where: shown ones slide to their places, the others up and away. What
/// it shows follows from the panel on top, or from the kind of scene.
/// </summary>
public partial class HiddenTopUI : Component
{
    public const float ActivityMapTempHUDPosX = -231;
    public const float ActivityMapHUDOffsetX = 230;

    const float Away = 300;
    const float RestaurantMultiX = -1450;   // between diamonds and stars, the only gap in a win's counters
    const int MostCounters = 5;
    const string LockKey = nameof(HiddenTopUI);

    public enum HUDType
    {
        Gold = 1,
        Diamond = 2,
        Power = 3,
        Star = 4,
        Ticket = 5,
        Multifarious = 6,
        Num = 5,
    }

    public delegate void HUDShowAndHide(List<HUDType> types);

    /// <summary>
    /// The order counts twice. AddPosList stores the slots by it, so indexes 3, 4 and 5 must stay
    /// star, ticket and event currency; ChoseImgByType fills its lists by it, so it also sets who
    /// gets the first slot.
    /// </summary>
    static readonly (HUDType Type, string Path)[] counters =
    [
        (HUDType.Gold, "BGImg/GoldsBGImg"),
        (HUDType.Diamond, "BGImg/DiamonsBGImg"),
        (HUDType.Power, "BGImg/PowerBGImg"),
        (HUDType.Star, "BGImg/StarBGImg"),
        (HUDType.Ticket, "BGImg/TicketBGImg"),
        (HUDType.Multifarious, "BGImg/MultifariousBGImg"),
    ];

    /// <summary>Of the scene's top bar.</summary>
    public static HiddenTopUI? _instance;

    public HUDShowAndHide? ShowHUD;
    public HUDShowAndHide? HideHUD;
    public PlayerInfoPanel.TemporaryHUDInfo? tempHUDInfo;

    /// <summary>
    /// Holds the counters that were found and have a Box, which is why the code below uses Box!
    /// without a test.
    /// </summary>
    readonly Dictionary<HUDType, SceneObject> HUDPairsDic = [];
    readonly List<HUDType> HideList = [];
    readonly List<HUDType> ShowList = [];
    readonly List<Vector2> PosList = [];
    Vector2 TicketAnpos, StarAnpos, multiAnpos;

    public SceneObject? GoldsGO => HUDPairsDic.GetValueOrDefault(HUDType.Gold);
    public SceneObject? DiamondsGO => HUDPairsDic.GetValueOrDefault(HUDType.Diamond);
    public SceneObject? PowerGO => HUDPairsDic.GetValueOrDefault(HUDType.Power);
    public SceneObject? StarGO => HUDPairsDic.GetValueOrDefault(HUDType.Star);
    public SceneObject? ShipTicktGO => HUDPairsDic.GetValueOrDefault(HUDType.Ticket);
    public SceneObject? MultifariousHUDParentGo => HUDPairsDic.GetValueOrDefault(HUDType.Multifarious);

    public bool isHome { get; set; }
    public bool isCity { get; set; }
    public bool isActivityMap { get; set; }
    public bool isRestauant { get; set; }

    public override void OnCreate() => _instance = this;

    public override void OnDestroy() => ActiveEventSystem();

    /// <summary>Once, when the bar is set up: its template's places are the slots.</summary>
    public void ReFreshALl()
    {
        var scene = Scenes.Active.Name;
        (isHome, isCity) = (scene.Contains("Home"), scene.Contains("City"));
        (isActivityMap, isRestauant) = (scene.Contains("ActivityMap"), scene.Contains("GameScene"));
        foreach (var (type, path) in counters)
        {
            if (Child(path) is { Box: not null } counter)
                HUDPairsDic[type] = counter;
        }
        if (isCity)
            FindSideBars();
        if (isActivityMap)
            MakeRoomForEventCurrency();
        if (isRestauant)
            MakeRoomForWonCurrency();
        // Last, since the moves above change the offsets that become slots. A second run on the
        // activity map would shift the counters by another 230.
        AddPosList();
    }

    public void AddPosList()
    {
        PosList.Clear();
        foreach (var (type, _) in counters)
            PosList.Add(HUDPairsDic.GetValueOrDefault(type)?.Box!.Offset ?? default);
        (StarAnpos, TicketAnpos, multiAnpos) = (PosList[3], PosList[4], PosList[5]);
    }

    /// <summary>
    /// The event counter gets a fixed X, the others move over by 230: one at 100 goes to 330. SetX
    /// changes boxes and not the dictionary, so the loop may call it.
    /// </summary>
    void MakeRoomForEventCurrency()
    {
        foreach (var (type, counter) in HUDPairsDic)
            SetX(type, type == HUDType.Multifarious ? ActivityMapTempHUDPosX : counter.Box!.Offset.X + ActivityMapHUDOffsetX);
    }

    // It comes with the stars of a win, which would stand in the same place. No win brings hearts.
    void MakeRoomForWonCurrency()
    {
        SetX(HUDType.Multifarious, RestaurantMultiX);
        if (PowerGO?.Box is { } hearts)
            SetX(HUDType.Star, hearts.Offset.X);
    }

    void SetX(HUDType type, float x)
    {
        if (HUDPairsDic.GetValueOrDefault(type)?.Box is { } box)
            box.Offset = box.Offset with { X = x };
    }

    // Choosing

    /// <summary>Shows exactly these counters.</summary>
    public void ChoseImgByType(params HUDType[] Types)
    {
        // A longer list is dropped whole and the bar stays as it is. An empty list is valid and
        // sends the counters away.
        if (Types.Length > MostCounters)
            return;
        ShowList.Clear();
        HideList.Clear();
        // Goes by the table and not by Types, so the caller's order has no effect and a type named
        // twice is shown once.
        foreach (var (type, _) in counters)
        {
            if (HUDPairsDic.ContainsKey(type))
                (Array.IndexOf(Types, type) >= 0 ? ShowList : HideList).Add(type);
        }
        // Where all counters are in place already, a quick player would lose his tap for nothing.
        if (!AreInPlace())
        {
            DisableEventSystem();
            After(0.4, ActiveEventSystem);
        }
        ShowTopImg();
        if (HideList.Count > 0)
            HideTopImg();
    }

    /// <summary>
    /// True if nothing would visibly move: shown counters lie within 1 of their slot, hidden ones
    /// above 299. The margin forgives small rounding differences.
    /// </summary>
    bool AreInPlace() =>
        Enumerable.Range(0, ShowList.Count).All(i => Vector2.Distance(HUDPairsDic[ShowList[i]].Box!.Offset, Slot(i)) < 1)
        && HideList.TrueForAll(type => HUDPairsDic[type].Box!.Offset.Y > Away - 1);

    /// <summary>
    /// Gold, diamonds and hearts take the slot of their rank among the shown, the other three keep
    /// their own. For Diamond and Star, diamonds have rank 0 and go to PosList[0], gold's place,
    /// while stars stay at StarAnpos.
    /// </summary>
    Vector2 Slot(int shown) => ShowList[shown] switch
    {
        HUDType.Ticket => TicketAnpos,
        HUDType.Multifarious => multiAnpos,
        HUDType.Star => StarAnpos,
        _ => PosList[shown],
    };

    /// <summary>The counters that a reward feeds.</summary>
    public void RewardsHidden(int gold, int diamond, int ticket, int power, int star)
    {
        // With no amount above zero the list stays empty, and the bar is cleared.
        var types = new List<HUDType>();
        if (gold > 0)
            types.Add(HUDType.Gold);
        if (diamond > 0)
            types.Add(HUDType.Diamond);
        if (power > 0)
            types.Add(HUDType.Power);
        if (ticket > 0)
            types.Add(HUDType.Ticket);
        if (star > 0)
            types.Add(HUDType.Star);
        ChoseImgByType([.. types]);
    }

    /// <summary>Puts these counters side by side at once, in this order.</summary>
    public void SetHUDDisPlay(params HUDType[] Types)
    {
        if (Types.Length > MostCounters)
            return;
        // Here the caller's order does decide, and stars, tickets and event currency get no place
        // of their own: (Diamond, Gold) puts diamonds at PosList[0] and gold at PosList[1]. No
        // listener is told and no touch lock is set.
        for (var i = 0; i < Types.Length; i++)
        {
            if (HUDPairsDic.GetValueOrDefault(Types[i])?.Box is { } box)
                box.Offset = PosList[i];
        }
        foreach (var (type, counter) in HUDPairsDic)
        {
            if (Array.IndexOf(Types, type) >= 0)
                continue;
            // A slide still running would pull the counter back from where it is put next.
            Tweens.Kill(counter);
            counter.Box!.Offset = counter.Box.Offset with { Y = Away };
        }
    }

    public void DisableEventSystem() => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, LockKey, false, true);

    public void ActiveEventSystem() => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, LockKey, true, true);

    // Moving

    public void ShowTopImg()
    {
        Object.ToFront();
        // Listeners get the list itself, which the next choice clears and refills, so they must
        // not keep it.
        ShowHUD?.Invoke(ShowList);
        for (var i = 0; i < ShowList.Count; i++)
            ShowImgAni(HUDPairsDic[ShowList[i]], Slot(i));
    }

    public void ShowImgAni(SceneObject ImgGO, Vector2 pos)
    {
        Tweens.Kill(ImgGO);
        // The 0.2 delay equals the time SendAway takes, so leaving counters are gone when new ones
        // come in.
        ImgGO.OffsetTo(pos, 0.4).Ease(Ease.InOutBack).Delay(0.2);
    }

    public void HideTopImg()
    {
        Object.ToFront();
        HideHUD?.Invoke(HideList);
        foreach (var type in HideList)
            SendAway(HUDPairsDic[type]);
        if (isHome)
            UIManager.ClosePanel("HomeMenuPanel");
        if (isCity || isActivityMap)
            UIManager.ClosePanel("MenuPanel");
        if (isCity)
            CityScenceActivityPanel(false);
    }

    static void SendAway(SceneObject counter)
    {
        Tweens.Kill(counter);
        counter.OffsetYTo(Away, 0.2).Ease(Ease.InBack);
    }

    // The event's currency

    /// <summary>Points the sixth counter at an item.</summary>
    public void ChoseImgSpecial(int propID) => ChoseImgSpecial(new RewardItemInfo(propID, PropManager.GetPropCount(propID)));

    public void ChoseImgSpecial(RewardItemInfo propInfo)
    {
        if (tempHUDInfo is null && !MakeEventCounter())
            return;
        // The same item again changes nothing, not even the count; JumpEventCurrency brings that
        // up to date.
        if (tempHUDInfo!.propID == propInfo.id)
            return;
        (tempHUDInfo.propID, tempHUDInfo.prePropCount) = (propInfo.id, propInfo.count);
        Get<PlayerInfoPanel>()?.SetMultifarious(tempHUDInfo);
    }

    public void ChoseImgIncludeSpecial(int propID, params HUDType[] Types)
    {
        // First, because building the counter parks it at Away, and the slide must start from
        // there. Types still has to name Multifarious, or the counter is hidden.
        ChoseImgSpecial(propID);
        ChoseImgByType(Types);
    }

    public void ChoseImgIncludeSpecial(RewardItemInfo propInfo, params HUDType[] Types)
    {
        ChoseImgSpecial(propInfo);
        ChoseImgByType(Types);
    }

    bool MakeEventCounter()
    {
        if (HUDPairsDic.GetValueOrDefault(HUDType.Multifarious) is not { } place
            || AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/Common/MultifariousHUDItem.prefab", place) is not { } made)
            return false;
        tempHUDInfo = new PlayerInfoPanel.TemporaryHUDInfo
        {
            HUDGo = made,
            btn = made.Get<Button>(),
            img = made.Child("Img")?.Get<Image>(),
            txt = made.Child("CountTxt")?.Get<Label>(),
            addBtn = made.Child("AddBtn"),
        };
        place.Box!.Offset = place.Box.Offset with { Y = Away };
        return true;
    }
}

/*
 * Flies reward icons from where something was won, bought or chosen to a counter on a top bar or
 * to another target. A public method settles the targets, turns an amount into a number of icons
 * and launches a Flight for each. Task, offer and shop rewards pass through ForEach, FlyTask and
 * FlyFrom, which stagger the starts and give the end callback to the last icon; the level and
 * marker methods launch by themselves. WaitingFlyItems is shared state: Begin and
 * ShowLevelRewardsAnim empty it, and GetLevelRewardFlyItem adds the icons that do not stay in
 * place.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using Action = System.Action;

namespace Tobrellan.Game;

// The flights of each screen. All of them are a Flight, launched several times.
public partial class AnimationHelp
{
    const int MostIcons = 8;            // more are shown as a handful
    const int ScreenOrder = 150;

    /// <summary>What an icon is and how it flies.</summary>
    sealed record Flight(RewardType Type, int Prop, SceneObject Target)
    {
        public float Seconds { get; init; } = 0.7f;
        public float FadeLead { get; init; } = 0.3f;
        public bool Jumps { get; init; }            // pops out first and waits
        public bool StaysOnMap { get; init; }
        public bool StaysInPlace { get; init; }
        public bool FromLevelButton { get; init; }

        /// <summary>
        /// The end callback belongs to this one icon. If the icon could not be made, nothing flies
        /// and the callback is not called.
        /// </summary>
        public void Launch(RewardFlyItem? icon, float delay, Action? end = null)
        {
            if (icon is null)
                return;
            icon.SetFlyEndCallBack(end);
            icon.FillInfo(Type, Prop, Target, Seconds, delay, Jumps, StaysOnMap, StaysInPlace, FromLevelButton, FadeLead, false, Ease.OutQuad);
        }
    }

    /// <summary>
    /// Looked up anew at each use, so it follows a change of scene; null when the canvas or its
    /// child is missing.
    /// </summary>
    static SceneObject? Top => World.Tagged("UICanvas")?.Child("Top");

    /// <summary>
    /// Tests for a part of the name, so Home4 counts as well; ShowShopBuyItemAnim asks for that one
    /// more narrowly.
    /// </summary>
    static bool IsYacht => Scenes.Active.Name.Contains("Home");

    /// <summary>
    /// GetPanelByName builds the panel hidden if there is none yet, so asking for the targets can
    /// create it.
    /// </summary>
    static List<SceneObject>? CityTargets => UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform();

    /// <summary>The places on the top bar of this scene.</summary>
    static List<SceneObject>? SceneTargets => IsYacht ? UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.GetTargetTransform() : CityTargets;

    // Levels

    public static void ShowLevelRewardsAnim(SceneObject parent, List<SceneObject> targets, List<Vector3> starts, int golds, int diamonds, int star, int key, int ticket, bool stayMap, bool stayPos, int tokensId, int tokensCount, bool isMapPos)
    {
        // Emptied before the checks, so icons of an earlier call leave the list even when this
        // call shows nothing.
        WaitingFlyItems.Clear();
        if (targets.Count < 4 || starts.Count == 0)
            return;
        parent.Shown = true;
        // The number of coins is rolled and does not follow the amount. They start 0.06 apart:
        // 0.30, 0.36, 0.42 and so on.
        var coins = golds >= 1 ? Rand.Int(3, 8) : 0;
        for (var k = 0; k < coins; k++)
            Show(RewardType.Gold, 0, 0, 0, 0.3f + 0.06f * k);
        // The last two numbers are places in starts and targets: diamonds leave from starts[1] for
        // targets[1], a key from starts[2] for targets[3].
        if (diamonds > 0)
            Show(RewardType.Diamond, 0, 1, 1);
        if (key > 0)
            Show(RewardType.Key, 0, 2, 3);
        if (ticket > 0)
            Show(RewardType.Ticket, 0, 2, 2);
        if (star > 0)
            Show(RewardType.Star, 0, 3, 6);
        if (tokensCount > 0)
            Show(RewardType.Multifarious, tokensId, 4, 3);

        // Places past the end fall back to the last entry: with four targets the star's 6 becomes
        // 3, and with a single start everything leaves from there. Without stayPos the icons are
        // scattered, laid on the map if it is found and listed in WaitingFlyItems.
        void Show(RewardType type, int prop, int start, int target, float delay = 0.3f) =>
            new Flight(type, prop, targets[Math.Min(target, targets.Count - 1)]) { Jumps = !stayPos, StaysOnMap = !stayPos, StaysInPlace = stayPos }
                .Launch(GetLevelRewardFlyItem(parent, starts[Math.Min(start, starts.Count - 1)], !stayPos, stayPos, isMapPos), delay);
    }

    public static void ShowLevelPropRewardsAnim(SceneObject parent, List<Vector3> starts, List<int> propIds, bool stayMap, bool stayPos, bool isMapPos)
    {
        // Place 3 is the one for RewardType.Prop, hence the need for more than three targets.
        if (CityTargets is not { Count: > 3 } targets)
            return;
        // The shorter list decides. WaitingFlyItems is not emptied here, so icons of
        // ShowLevelRewardsAnim that still wait stay listed.
        for (var i = 0; i < propIds.Count && i < starts.Count; i++)
        {
            new Flight(RewardType.Prop, propIds[i], targets[3]) { Jumps = !stayPos, StaysOnMap = !stayPos, StaysInPlace = stayPos }
                .Launch(GetLevelRewardFlyItem(parent, starts[i], !stayPos, stayPos, isMapPos), 0.3f);
        }
    }

    /// <summary>Boosters chosen at a level's button fly back into the bag.</summary>
    public static void ShowItemFromSelBtn(Vector3 itemPos, List<int> propIds, int propCount, Action? callback)
    {
        // The first id stands for the whole flight, and propCount says how many icons of it leave.
        if (propIds.Count > 0 && GetTarget(propIds[0], CityTargets) is { } target)
        {
            var flight = new Flight(RewardType.Prop, propIds[0], target) { StaysOnMap = true, FromLevelButton = true };
            // Starts are 0.16 apart, so three icons leave at 0.30, 0.46 and 0.62.
            for (var k = 0; k < propCount; k++)
                flight.Launch(GetLevelRewardFlyItem(Top, itemPos, false, false, true), 0.3f + 0.16f * k);
        }
        // Comes at once, not on landing, and also when there was nothing to fly.
        callback?.Invoke();
    }

    // Tasks, offers, the shop

    /// <summary>The callback comes once for each reward, with its last icon.</summary>
    public static void ShowTaskRewardsAnim(SceneObject parent, List<SceneObject>? targets, List<int> ids, List<int> counts, FlyItemData data, Action? end)
    {
        Begin(parent);
        // Gold gets a rolled number of icons here. A reward without icons or without a target does
        // not bring the callback.
        ForEach(ids, counts, (i, id, count) => FlyTask(parent, GetTarget(id, targets), id, GenerousCount(id, count), data, i, end));
    }

    public static void ShowTaskRewardsAnim(SceneObject parent, List<SceneObject>? targets, List<int> ids, List<int> counts, FlyItemData data)
    {
        Begin(parent);
        // Unlike the overload with a callback, gold is counted like the rest: up to eight icons as
        // given, more as a handful of at least 3.
        ForEach(ids, counts, (i, id, count) => FlyTask(parent, GetTarget(id, targets), id, Handful(count, 3), data, i));
    }

    /// <summary>To the freely filled currency bar.</summary>
    public static void ShowTaskRewardsAnimToGeneralHud(SceneObject parent, List<int> ids, List<int> counts, FlyItemData data)
    {
        Begin(parent);
        ForEach(ids, counts, (i, id, count) => FlyTask(parent, UIManager.GetGeneralHudCurrencyTargetByItemID(id), id, Handful(count, 3), data, i));
    }

    /// <summary>Each reward to its own target.</summary>
    public static void ShowRewardsAnim(SceneObject source, List<SceneObject> targets, List<int> ids, List<int> counts, FlyItemData data, Action? end)
    {
        Begin(source);
        // A reward without a target of its own is skipped along with its callback. Index -1 means
        // that propsPos is not used, so with isBuildAward the icons begin at the parent's origin.
        ForEach(ids, counts, (i, id, count) => FlyTask(source, i < targets.Count ? targets[i] : null, id, Handful(count, 3), data, -1, end));
    }

    public static void ShowRewardsAnim2Bag(SceneObject parent, List<int> ids, List<int> counts, FlyItemData data, Action? end)
    {
        Begin(parent);
        // One target for all: GetTarget is not asked, so even gold goes to the bag.
        var bag = UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetBagObj();
        ForEach(ids, counts, (i, id, count) => FlyTask(parent, bag, id, GenerousCount(id, count), data, i, end));
    }

    /// <summary>One kind of item to the top bar, five icons at most.</summary>
    public static void ShowSingleItemFlyAnim(int propId, int count, SceneObject parent, Action? callback) =>
        ShowTaskRewardsAnim(parent, CityTargets, [propId], [Math.Clamp(count, 1, 5)], new FlyItemData { startOrder = 158, endOrder = 158, isAd = true, isShopBuy = true }, callback);

    public static void ShowShopBuyItemAnim(List<int> ids, List<int> counts, SceneObject? itemTrans)
    {
        if (Top is not { } top)
            return;
        var data = new FlyItemData { startOrder = ScreenOrder };
        // Without a live item the flag stays off, and GetTaskRewardFlyItem then scatters the icons
        // at random around the parent's origin.
        if (itemTrans.Live() is { } bought)
            (data.isShopBuy, data.shopPropPos) = (true, bought.Position);
        // Home4 takes its counters from the general currency bar, other scenes from the shop
        // panel.
        if (Scenes.Active.Name.Contains("Home4"))
            ShowTaskRewardsAnimToGeneralHud(top, ids, counts, data);
        else
            ShowTaskRewardsAnim(top, UIManager.GetPanelByName<ShopPanel>("ShopPanel")?.GetTargetTransform(), ids, counts, data);
    }

    // Hearts, sign-in, the yacht

    public static void ShowBoughtHeartFlyToHud(SceneObject parent, int propId, int count, Action? callback) =>
        FlyTask(parent, GetTarget(propId, SceneTargets), propId, count, new FlyItemData { startOrder = ScreenOrder }, -1, callback, isPlain: true);

    /// <summary>
    /// Differs from ShowBoughtHeartFlyToHud by isAd, which starts the icons at the parent's origin
    /// instead of scattering them. The count is taken as the number of icons, so 0 shows nothing
    /// and brings no callback.
    /// </summary>
    public static void ShowHeartFlyToHud(SceneObject parent, int propId, int count, Action? callback) =>
        FlyTask(parent, GetTarget(propId, SceneTargets), propId, count, new FlyItemData { startOrder = ScreenOrder, isAd = true }, -1, callback, isPlain: true);

    /// <summary>Only gold and diamonds are seen.</summary>
    public static void ShowBonusItemFromTrans(SceneObject parent, List<BonusItem> items, Action? callback)
    {
        foreach (var item in items)
        {
            // Whole division: 120 gold makes 2 icons and 40 makes none. Other kinds give 0 and so
            // are not seen.
            var icons = GetRewardType(item.itemId) switch
            {
                RewardType.Gold => item.param / 50,
                RewardType.Diamond => item.param / 10,
                _ => 0,
            };
            // The callback is handed on with the last item only, and FlyFrom then ties it to that
            // item's last icon.
            ShowHeartFlyToHud(parent, item.itemId, icons, item == items[^1] ? callback : null);
        }
    }

    public static void ShowItemFronDailySignIN(SceneObject parent, Vector3 start, List<int> ids, List<int> counts, Action? callback)
    {
        var targets = SceneTargets;
        ForEach(ids, counts, (_, id, count) =>
        {
            // On the yacht the icons stay under their parent; elsewhere they move to the city map,
            // if it is found, and join WaitingFlyItems.
            if (GetTarget(id, targets) is { } target)
                FlyFrom(new Flight(GetRewardType(id), id, target), FewIcons(id, count), () => GetLevelRewardFlyItem(parent, start, false, IsYacht, false));
        });
        // Called as soon as the icons are launched, without waiting for them to land.
        callback?.Invoke();
    }

    /// <summary>Rewards of the yacht's tasks fly to the city's gold.</summary>
    public static void ShowRewardFlyItemTask(SceneObject parent, Vector3 start, List<int> ids, List<int> counts, Action? callback)
    {
        if (UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.CityGoldHUDTrans?.Child("GoldsImg") is { } target)
        {
            // All ids share the one gold target, whatever their type; the type still decides how
            // many icons there are.
            ForEach(ids, counts, (_, id, count) => FlyFrom(new Flight(GetRewardType(id), id, target), FewIcons(id, count), () =>
            {
                var icon = GetLevelRewardFlyItem(parent, start, false, true, false);
                // Must come after GetLevelRewardFlyItem, which sets the scale to 1 itself.
                if (icon is not null)
                    icon.Object.LocalScale = new Vector3(0.7f);
                return icon;
            }));
        }
        // Comes at once, and also when the gold counter was not found.
        callback?.Invoke();
    }

    /// <summary>A prize of the slot machine. Tells the seconds until all is over.</summary>
    public static float ShowSlotRewardsPanelAnim(RewardType type, int propId, Vector3 position, bool isAward)
    {
        var count = type == RewardType.Prop ? 1 : Rand.Int(3, 6);
        // A prize that is no award has isShopBuy off, so position is ignored and the icons are
        // scattered around the parent's origin.
        var data = new FlyItemData { startOrder = ScreenOrder, isShopBuy = isAward, shopPropPos = position };
        for (var k = 0; k < count; k++)
        {
            if (GetTaskRewardFlyItem(Top, data, -1) is not { } icon)
                continue;
            // The canvas needs its own sorting, or its layer and order would give way to those of
            // the canvas above it.
            var canvas = icon.Get<Canvas>() ?? icon.Add<Canvas>();
            (canvas.OwnSorting, canvas.Layer, canvas.Order) = (true, SortLayerUI, ScreenOrder);
            icon.Get<RewardFlyItem>()!.fillItemInfo(type, propId, count, 0.9f, (k + 2) / 10f);
        }
        // Grows with the number of icons asked for: 2.3 for a single prop, 2.7 for five icons.
        // Icons that could not be made are still counted.
        return (count + 2) / 10f + 2;
    }

    // To any target

    /// <summary>One marker is seen, the others follow as a trail.</summary>
    public static void ShowGrowthPackageAnim(SceneObject target, Vector3 origin, float duration, float delay, int count) => ShowMarker(RewardType.GrowthPackage, target, origin, duration, delay, count);

    public static void ShowWestworldRepeatStarAnim(SceneObject target, Vector3 origin, float duration, float delay, int count) => ShowMarker(RewardType.WestworldRepeatStar, target, origin, duration, delay, count);

    public static void ShowEasterRepeatStarAnim(SceneObject target, Vector3 origin, float duration, float delay, int count) => ShowMarker(RewardType.EasterRepeatStar, target, origin, duration, delay, count);

    /// <summary>
    /// Only the first icon carries the type; the rest fly as None, each 0.1 later than the one
    /// before.
    /// </summary>
    static void ShowMarker(RewardType type, SceneObject target, Vector3 origin, float duration, float delay, int count)
    {
        for (var k = 0; k < count; k++)
        {
            new Flight(k == 0 ? type : RewardType.None, 0, target) { Seconds = duration, FadeLead = 0.1f, StaysOnMap = true, StaysInPlace = true }
                .Launch(IconAt(target, origin), delay + 0.1f * k);
        }
    }

    public static void ShowFlipCardIngotAnim(SceneObject target, Vector3 origin, float duration, float delay, int count, bool stayPos)
    {
        // stayPos reaches only the flight. IconAt makes the icon as one that stays in place either
        // way.
        var flight = new Flight(RewardType.Multifarious, 102101, target) { Seconds = duration, StaysInPlace = stayPos };
        for (var k = 0; k < count; k++)
            flight.Launch(IconAt(target, origin), delay + 0.2f * k);
    }

    public static void ShowFlyItemAnim(RewardType type, int propId, SceneObject target, Vector3 origin, float duration, float delay, int count, bool keepScale, bool isInfoPanelNotJumpNum)
    {
        var flight = new Flight(type, propId, target) { Seconds = duration, StaysInPlace = true };
        for (var k = 0; k < count; k++)
        {
            // The two flags have to be on the icon before Launch, which hands it its flight
            // through FillInfo.
            if (IconAt(target, origin) is not { } icon)
                continue;
            (icon.keepScale, icon.isInfoPanelNotJumpNum) = (keepScale, isInfoPanelNotJumpNum);
            flight.Launch(icon, delay + 0.2f * k);
        }
    }

    /// <summary>
    /// The target is also the parent. The icon is kept off the map and out of WaitingFlyItems, and
    /// in a City scene origin is converted from the main camera's view to the UI camera's.
    /// </summary>
    static RewardFlyItem? IconAt(SceneObject target, Vector3 origin) => GetLevelRewardFlyItem(target, origin, false, true, true);

    /// <summary>The other way: something leaves its counter.</summary>
    public static void ShowHudFlyToTarget(RewardType type, SceneObject icon, SceneObject target, Action? callback)
    {
        // The type's number is used directly as the counter's place, without the exceptions of
        // GetTarget. If anything is missing it returns without the callback.
        if (SceneTargets is not { } counters || (int)type >= counters.Count || icon.Get<Image>() is not { } picture)
            return;
        // Two changes of parent set up the path: zero under the counter puts the icon on it, and
        // keepWorld then holds it there under the target, so that moving to local zero carries it
        // across.
        icon.SetParent(counters[(int)type], keepWorld: true);
        icon.LocalPosition = Vector3.Zero;
        icon.SetParent(target, keepWorld: true);
        icon.Shown = true;
        picture.FadeTo(1, 0.1);
        // The steps follow one another: 1 second of travel, 0.7 of fading, then hiding and the
        // callback, about 1.7 seconds in all.
        icon.MoveLocalTo(Vector3.Zero, 1).OnDone(() => picture.FadeTo(0, 0.7).OnDone(() =>
        {
            icon.Shown = false;
            callback?.Invoke();
        }));
    }

    // How many icons, and when each leaves

    static void Begin(SceneObject parent)
    {
        // Only the list is emptied. The icons themselves live on, but ResetAllWatingFlyItems no
        // longer reaches them.
        WaitingFlyItems.Clear();
        parent.Shown = true;
    }

    static void ForEach(List<int> ids, List<int> counts, Action<int, int, int> act)
    {
        // The shorter list decides; ids without a count are left out.
        for (var i = 0; i < ids.Count && i < counts.Count; i++)
            act(i, ids[i], counts[i]);
    }

    static void FlyTask(SceneObject parent, SceneObject? target, int id, int icons, FlyItemData data, int index, Action? end = null, bool isPlain = false)
    {
        // A missing or dead target ends it here, so the end callback is not called.
        if (target.Live() is not { } place)
            return;
        // A plain flight keeps its callback as given and does not start an event currency's
        // counter.
        var last = isPlain ? end : EndOf(id, end);
        // The index matters only with isBuildAward, where it picks the reward's place in propsPos.
        FlyFrom(new Flight(GetRewardType(id), id, place), icons, () => GetTaskRewardFlyItem(parent, data, data.isBuildAward ? index : -1)?.Get<RewardFlyItem>(), last);
    }

    static void FlyFrom(Flight flight, int icons, Func<RewardFlyItem?> make, Action? last = null)
    {
        // Starts run 0.2, 0.3, 0.4 and so on. Each round makes a fresh icon, and only the last one
        // carries the callback, so zero icons means no callback.
        for (var k = 0; k < icons; k++)
            flight.Launch(make(), (k + 2) / 10f, k == icons - 1 ? last : null);
    }

    // The counter of an event's currency does not start by itself.
    static Action? EndOf(int id, Action? end) => !FestivalActivityData.Instance.CheckIsActivityCurrency(id) ? end : () =>
    {
        // Runs when the last icon ends, before the caller's callback, and also when the caller
        // gave none.
        Global.BeginJumpNum(RewardType.Multifarious);
        end?.Invoke();
    };

    /// <summary>
    /// Eight are still shown as eight; from nine on the number is rolled, with least as its lower
    /// bound.
    /// </summary>
    static int Handful(int count, int least) => count > MostIcons ? Rand.Int(least, 8) : count;

    /// <summary>
    /// Both kinds of gold get a rolled number even for a count of 1.
    /// </summary>
    static int GenerousCount(int id, int count) => GetRewardType(id) is RewardType.Gold or RewardType.YGold ? Rand.Int(3, 8) : Handful(count, 5);

    /// <summary>
    /// Scales the amount down for show: 35 diamonds make 3 icons, 400 gold would make 8 and is held
    /// to 5.
    /// </summary>
    static int FewIcons(int id, int count) => GetRewardType(id) switch
    {
        RewardType.Diamond => Few(count / 10),
        RewardType.Gold => Few(count / 50),
        _ => 1,
    };

    /// <summary>
    /// A small amount still shows one icon: 5 diamonds divide to 0 and become 1.
    /// </summary>
    static int Few(int icons) => icons == 0 ? 1 : Math.Min(icons, 5);
}

using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>
/// Turns "these items from here" into icons that fly to their counters. Here: which counter an item feeds, and how an icon
/// is made. The rewards themselves were granted before.
/// </summary>
public partial class AnimationHelp : Singleton<AnimationHelp>
{
    const string Rewards = "Assets/Common/Prefab/Rewards/";
    const int EventCurrencyEffect = 19;
    const int EnergyEffect = 5;
    const int MapOrder = 99;
    const int FlightOrder = 160;

    /// <summary>Where and how an icon of a task's reward begins. The first flag that is set decides.</summary>
    public class FlyItemData
    {
        public bool isDaily;            // today's place in the sign-in calendar
        public bool isAd;               // its parent's origin
        public bool isShopBuy;          // shopPropPos
        public bool isBuildAward;       // the reward's own place in propsPos
        public int startOrder = -1;
        public int endOrder = -1;
        public Vector3 shopPropPos;
        public List<Vector3>? propsPos;
    }

    /// <summary>Icons that wait on the map for the player.</summary>
    public static readonly List<RewardFlyItem> WaitingFlyItems = [];

    public static RewardType GetRewardType(int propId) => CDManager.Data<BoosterInfoTable>()?.GetPropEffectType(propId) switch
    {
        EventCurrencyEffect => RewardType.Multifarious,
        EnergyEffect => RewardType.Life,
        _ => (EProp)propId switch
        {
            EProp.EP_PropDiamonds => RewardType.Diamond,
            EProp.EP_PropGolds => RewardType.Gold,
            EProp.EP_PropHeart => RewardType.Life,
            EProp.EP_PropDailyTask => RewardType.Daily,
            EProp.EP_PropFestivalTaskScore => RewardType.FestivalTaskScore,
            EProp.EP_PropYGolds => RewardType.YGold,
            _ => RewardType.Prop,
        },
    };

    /// <summary>The place on a top bar that an item flies to; the bag when it has none.</summary>
    public static SceneObject? GetTarget(int propId, IReadOnlyList<SceneObject>? targets)
    {
        if (targets is not { Count: > 0 })
            return null;
        var type = GetRewardType(propId);
        var target = (int)type < targets.Count ? targets[(int)type] : null;
        if (targets[0].Name.Contains("PowerImg"))
            target = targets[0];
        target = type switch
        {
            RewardType.YGold => targets[0],
            RewardType.Daily when UIManager.GetExistencePanelByName<DailyTaskDialog>("DailyTaskDialog") is { IsOpened: true } tasks => tasks.FlyTargetImgTrans,
            RewardType.FestivalTaskScore when UIManager.GetExistencePanelByName<ChristmasTaskPanel>("ChristmasTaskPanel") is { IsOpened: true } tasks => tasks.GetFLyTargetPos(),
            RewardType.Multifarious when targets.Count > 7 => targets[7],
            _ => target,
        };
        return target.Live() ?? UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetBagObj().Live() ?? targets[^1];
    }

    /// <summary>An icon for what a level has brought. Unless it stays in place it lies on the city's map and waits.</summary>
    public static RewardFlyItem? GetLevelRewardFlyItem(SceneObject? parent, Vector3 position, bool isNeedRandom, bool isStayPos, bool isMapPos)
    {
        if (MakeIcon(parent) is not { } icon)
            return null;
        var place = icon.Object;
        place.LocalScale = new Vector3(isNeedRandom ? 1.5f : 1);
        if (!isStayPos && World.Find("MapCanvas/MainCity/MainCityLongBg") is { } map)
            place.SetParent(map, keepWorld: true);
        place.Position = position;
        if (isNeedRandom)
            place.LocalPosition += Scatter();
        var canvas = place.Get<Canvas>() ?? place.Add<Canvas>();
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (true, CommonDefine.Common.SortLayerUI, MapOrder);
        if (place.Get<HitTester>() is null)
            place.Add<HitTester>();
        if (!isStayPos)
            WaitingFlyItems.Add(icon);
        icon.InitItemSortingOrder(FlightOrder, FlightOrder);
        if (isMapPos && Scenes.Active.Name.StartsWith("City", StringComparison.Ordinal) && World.Tagged("UICamera")?.Get<Camera>() is { } eye)
            place.Position = eye.ToWorld(Camera.Main.ToScreen(place.Position));
        return icon;
    }

    static Vector3 Scatter()
    {
        var x = Rand.Int(-200, 200);
        return PlayerRuntimeData.sIsLondonFirstLevel
            ? new Vector3(x + 150, Rand.Int(-30, 100), 0)
            : new Vector3(x, Rand.Int(-100, 100) - 150, 0);
    }

    /// <summary>An icon for a task's, an offer's or a shop's reward.</summary>
    public static SceneObject? GetTaskRewardFlyItem(SceneObject? parent, FlyItemData data, int propIndex)
    {
        if (MakeIcon(parent) is not { } icon)
            return null;
        var place = icon.Object;
        if (data.isDaily)
        {
            var day = PlayerRuntimeData.PlayerSeqLoginDays() % 7;
            if (World.Find($"Reward_{(day == 0 ? 7 : day)}") is { } today)
                place.Position = today.Position;
        }
        else if (data.isAd)
        {
            place.LocalPosition = Vector3.Zero;
        }
        else if (data.isShopBuy)
        {
            place.Position = data.shopPropPos;
        }
        else if (!data.isBuildAward)
        {
            place.LocalPosition = new Vector3(Rand.Int(-220, 220), Rand.Int(-150, 150), 0);
        }
        else if (propIndex >= 0 && propIndex < data.propsPos?.Count)
        {
            place.Position = data.propsPos[propIndex];
        }
        else
        {
            place.LocalPosition = Vector3.Zero;
        }
        place.LocalScale = new Vector3(0.7f, 0.7f, 1);
        icon.InitItemSortingOrder(data.startOrder, data.endOrder);
        return place;
    }

    static RewardFlyItem? MakeIcon(SceneObject? parent) => AssetsManager.LoadInstance(Rewards + "RewardFlyItem.prefab", parent)?.Get<RewardFlyItem>();

    // Icons that wait

    /// <summary>One was touched: the others wait their full time again.</summary>
    public static void ResetAllWatingFlyItems()
    {
        foreach (var icon in WaitingFlyItems)
            icon.Live()?.ResetWaitTime();
    }

    public static void BeginPlayFlyItem(RewardFlyItem icon) => WaitingFlyItems.Remove(icon);
}

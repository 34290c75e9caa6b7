/*
 * Holds the settings of a reward's icon and decides how its trip begins. FillInfo stores them,
 * picks the picture and then lets the icon wait, leave from a level's button, or fly at once.
 * While it waits, two coroutines run together: UpDown makes it pop out and bob, and StopUpDown
 * counts the seconds and calls PlayAnimation at the limit. They share WaitTime, which holds the
 * seconds waited, or Flying once the general flight has begun. A press, or a held pointer that
 * passes over, ends the wait early.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// The icon that carries a reward to its counter. It may pop out first and wait for the player. It always ends destroyed; the
/// reward was granted before.
/// </summary>
public partial class RewardFlyItem : Component, IPress, IHover
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";
    const double WaitLimit = 6;
    const float Flying = 1000;

    public List<SceneObject> rewardPSList = [];     // tails: gold, diamonds, tickets, all else
    public RewardType Type;
    public SceneObject? TargetTransform;
    public SceneObject? MapBg;
    public Image Img = null!;
    public float DurationTime;
    public float DelayTime;
    public float WaitTime;
    /// <summary>
    /// Seconds before the landing at which the fade begins; 0 stands for UsualFadeLead.
    /// </summary>
    public float DoFadeLeadTime;
    public SceneObject? tailTemplate;               // of the flight on the yacht
    public bool IsUsePropTail;
    public string IconPath = "";
    /// <summary>
    /// SetItemSortingOrder ignores values below 1, so -1 leaves the order as it is.
    /// </summary>
    public int startFlyOrder = -1;
    public int endFlyOrder = -1;
    public bool stayPos;
    public bool IsFromLevBtn;
    public bool isInfoPanelNotJumpNum;
    public bool keepScale;
    public bool isShowHightLight = true;
    public Ease flyEase = Ease.OutQuad;
    public Action? FlyEndCallBack;

    public void SetFlyEndCallBack(Action? callback) => FlyEndCallBack = callback;
    public void SetIconPath(string path) => IconPath = path;
    public void SetInfoPanelNotJumpNum(bool state) => isInfoPanelNotJumpNum = state;
    public void InitItemSortingOrder(int startOrder, int endOrder) => (startFlyOrder, endFlyOrder) = (startOrder, endOrder);

    /// <summary>Fills the icon and sends it off.</summary>
    public void FillInfo(RewardType Type, int propId, SceneObject target, float Duration, float Delay, bool needJump, bool stayMap, bool stayPos, bool FromLevBtn, float doFadeLeadTime, bool isUsePropTail, Ease newFlyEase)
    {
        (this.Type, TargetTransform, Img) = (Type, target, Get<Image>()!);
        (DurationTime, DelayTime, this.stayPos) = (Duration, Delay, stayPos);
        (IsFromLevBtn, DoFadeLeadTime, IsUsePropTail, flyEase) = (FromLevBtn, doFadeLeadTime, isUsePropTail, newFlyEase);
        ShowIcon(propId);
        // Waiting goes before FromLevBtn: with both set the icon waits, can't be hurried by a
        // touch, and then takes the general flight.
        if (needJump)
        {
            Run(StopUpDown(), nameof(StopUpDown));
            Run(UpDown(stayMap), nameof(UpDown));
        }
        else if (FromLevBtn)
        {
            ItemFormLevelPlayAni();
        }
        else
        {
            PlayAnimation();
        }
    }

    public void FillInfo(RewardType Type, SceneObject target, float Duration, float Delay, bool needJump = false, bool stayMap = false, bool stayPos = false, bool FromLevBtn = false, bool isUsePropTail = false, Ease newFlyEase = Ease.OutQuad) =>
        FillInfo(Type, 0, target, Duration, Delay, needJump, stayMap, stayPos, false, 0.3f, isUsePropTail, newFlyEase);

    void ShowIcon(int propId)
    {
        // A type without its own line is named by its id: 100402 gives prop_100402.png. For None
        // the path must have been set before FillInfo.
        var path = Type switch
        {
            RewardType.Gold => $"{Icons}Gold/{PropIcon.ComingGoldCity}.png",
            RewardType.Diamond => Icons + "Common/diamond.png",
            RewardType.Ticket => Icons + "Common/ticket.png",
            RewardType.Prop => $"{Icons}Prop/Normal/{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(propId)}.png",
            RewardType.Key => Icons + "Common/key1.png",
            RewardType.Star => Icons + "Common/star.png",
            RewardType.GrowthPackage => "Assets/CommonPanel/Texture/CommonPanel/Textures/check4.png",
            RewardType.WestworldRepeatStar => Icons + "Common/WestworldRepeatStar.png",
            RewardType.EasterRepeatStar => Icons + "Common/EasterRepeatStar.png",
            RewardType.None => IconPath,
            _ => $"{Icons}Prop/Normal/prop_{propId}.png",
        };
        if (path.Length == 0)
            Img.Tint = Color.Clear;         // only its tail is seen
        else
            Show(path);
    }

    void Show(string path)
    {
        // If no sprite is found, the icon keeps the one it has.
        if (AssetsManager.LoadSpriteFromSpriteAtlas(path) is { } sprite)
            Img.Sprite = sprite;
        Img.NativeSize();
    }

    // Waiting

    public void ResetWaitTime() => WaitTime = 0;

    /// <summary>The player reaches for it: it flies at once, the others wait on.</summary>
    public void ItemPointEnter()
    {
        if (IsFromLevBtn || WaitTime >= Flying)
            return;
        // The bobbing would otherwise pull against the flight, as both move the same object.
        Tweens.Kill(Object);
        PlayAnimation();
        AnimationHelp.ResetAllWatingFlyItems();
    }

    public void OnPress(PointerData pointer) => ItemPointEnter();

    public void OnRelease(PointerData pointer) { }

    // A finger may sweep over several. A mouse that only rests there collects nothing.
    public void OnEnter(PointerData pointer)
    {
        if (Pointer.Held)
            ItemPointEnter();
    }

    public void OnLeave(PointerData pointer) { }

    IEnumerator<Wait> UpDown(bool stayMap)
    {
        Img.Enabled = true;
        var place = Object.LocalPosition;
        // Pops out from a tenth of its local place: one that belongs at (200, 100) starts at (20,
        // 10).
        Object.LocalPosition = place / 10;
        this.MoveLocalTo(place, 0.15);
        yield return Wait.Seconds(DelayTime + 0.5);
        // The delay has been spent by now, and the flight would wait for it again. StopUpDown
        // keeps its limit, which it took from the old value.
        DelayTime = 0;
        StayMapCanvas(stayMap);
        // The height is read anew, since StayMapCanvas may have changed the parent and with it the
        // local place.
        this.MoveLocalYTo(Object.LocalPosition.Y + 80, 0.2).Loops(2, backAndForth: true);
    }

    IEnumerator<Wait> StopUpDown()
    {
        WaitTime = 0;
        // A delay of 1 gives a limit of 7 s. ResetWaitTime starts the count again, but the limit
        // stays.
        for (var limit = DelayTime + WaitLimit; WaitTime < limit; WaitTime += Clock.Delta)
            yield return Wait.Frame;
        Tweens.Kill(Object);
        PlayAnimation();
    }

    /// <summary>Lies on the city's map and scrolls with it.</summary>
    public void StayMapCanvas(bool stayMap)
    {
        if (!stayMap)
            return;
        MapBg = MapBg.Live() ?? World.Find("MapCanvas/MainCity/MainCityLongBg");
        if (MapBg is not null)
            Object.SetParent(MapBg, keepWorld: true);
    }

    public SceneObject? GetRewardPS()
    {
        // For these three the enum's number is the index, so RewardType and the order of
        // rewardPSList must agree. The rest, and an icon with IsUsePropTail, take index 3; if the
        // list is too short there is no tail.
        var index = !IsUsePropTail && Type is RewardType.Gold or RewardType.Diamond or RewardType.Ticket ? (int)Type : 3;
        return index < rewardPSList.Count ? rewardPSList[index] : null;
    }

    /// <summary>Lifts the icon with its tail; the last digit keeps its parts in their order.</summary>
    public void SetItemSortingOrder(int order)
    {
        if (order < 1)
            return;
        // A part at 23 goes to 163 for an order of 160, and to 203 if 200 follows, so repeated
        // calls don't add up.
        if (Get<Canvas>() is { } canvas)
            canvas.Order = order + canvas.Order % 10;
        var parts = new List<Particles>();
        // Hidden parts count too, since Burst shows a child of the tail only after the order was
        // set.
        Object.AllBelow(parts, hidden: true);
        foreach (var part in parts)
            part.Order = order + part.Order % 10;
    }

    public void BtnAni(Button button)
    {
        var place = button.Object;
        Tweens.Kill(place);
        // A wobble that was cut off may have left the button at any scale between its steps.
        place.LocalScale = Vector3.One;
        Tweens.Steps(place, null, (1.15f, 0.2f), (0.8f, 0.2f), (1.05f, 0.2f), (0.95f, 0.2f), (1, 0.2f));
    }
}

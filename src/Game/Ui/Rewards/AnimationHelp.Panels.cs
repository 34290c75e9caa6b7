/*
 * Opens RewardsPanel with everything it needs packed into one UIParam. Bag puts in the items,
 * counts and callbacks, Boxed adds the gift box, and some methods add a start point, a sorting
 * order or another look before OpenRewards hands it all to UIManager. The overloads with a
 * treasure id read their lists through Treasure first. ShowGiftRewardsAnim goes another way: it
 * plays a box of its own and opens the plain panel from that box's callback.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// The common rewards panel, with a gift box before it or without.
public partial class AnimationHelp
{
    public static void ShowRewardsPanelAnim(List<int> items, List<int> counts, Action? callback, Action? flyEndCallBack) =>
        OpenRewards(Bag(items, counts, callback, flyEndCallBack));

    public static void ShowGiftRewardsAnimNew(List<int> items, List<int> counts, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback) =>
        OpenRewards(Boxed(Bag(items, counts, endCallback, flyEndCallback), giftAnimIndex, showGiftCallback));

    public static void ShowGiftRewardsAnimNew(int treasureId, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback)
    {
        // An unknown treasure gives two empty lists, and the panel is opened with them all the
        // same.
        var (items, counts) = Treasure(treasureId);
        ShowGiftRewardsAnimNew(items, counts, giftAnimIndex, endCallback, flyEndCallback, showGiftCallback);
    }

    /// <summary>A chest instead of the box: 0 wooden, 1 blue, 2 purple.</summary>
    public static void ShowChestRewardsAnim(List<int> items, List<int> counts, int chest, Action? endCallback) =>
        OpenRewards(Boxed(Bag(items, counts, endCallback, null), chest, null).SetSingParam("aniPrefix", GiftBoxLook.Chest));

    /// <summary>The box jumps out of a point.</summary>
    public static void ShowGiftRewardsAnimByTargetPos(List<int> items, List<int> counts, Vector3 targetPos, int sortingOrder, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback) =>
        OpenRewards(Boxed(Bag(items, counts, endCallback, flyEndCallback), giftAnimIndex, showGiftCallback).SetSingParam("targetPos", targetPos).SetSingParam("sortingOrder", sortingOrder));

    /// <summary>
    /// The same as the overload above with one more entry, the name of the box's animation object.
    /// </summary>
    public static void ShowGiftRewardsAnimByTargetPos(List<int> items, List<int> counts, Vector3 targetPos, int sortingOrder, string giftBoxAnimObjName, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback) =>
        OpenRewards(Boxed(Bag(items, counts, endCallback, flyEndCallback), giftAnimIndex, showGiftCallback)
            .SetSingParam("targetPos", targetPos)
            .SetSingParam("sortingOrder", sortingOrder)
            .SetSingParam("giftBoxAnimObjName", giftBoxAnimObjName));

    public static void ShowGiftRewardsAnimByTargetPos(int treasureId, Vector3 targetPos, int sortingOrder, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback)
    {
        var (items, counts) = Treasure(treasureId);
        ShowGiftRewardsAnimByTargetPos(items, counts, targetPos, sortingOrder, giftAnimIndex, endCallback, flyEndCallback, showGiftCallback);
    }

    /// <summary>A box that the player opens; the panel comes then.</summary>
    public static void ShowGiftRewardsAnim(List<int> items, List<int> counts, int giftIndex, Action? callback, Action? flyEndCallBack, Action? showGiftCallback)
    {
        // Without the prefab or its GiftShowEffect the rewards are still shown: the panel opens at
        // once, and showGiftCallback follows as it would after the box.
        if (AssetsManager.LoadInstance(Rewards + "GiftUnlockAnim.prefab", Top) is not { } box || box.Get<GiftShowEffect>() is not { } gift)
        {
            ShowRewardsPanelAnim(items, counts, callback, flyEndCallBack);
            showGiftCallback?.Invoke();
            return;
        }
        box.LocalPosition = Vector3.Zero;
        Global.Instance.Live()?.SetRewardPanel(box, false);
        // Has to be set before PlayGiftAnim, since this callback is what opens the panel. The
        // panel is opened first, so showGiftCallback can count on that having been asked for.
        gift.showGiftCallback = () =>
        {
            ShowRewardsPanelAnim(items, counts, callback, flyEndCallBack);
            showGiftCallback?.Invoke();
        };
        gift.PlayGiftAnim(giftIndex);
    }

    /// <summary>
    /// Gives back the new object, or null if the prefab could not be loaded.
    /// </summary>
    public static SceneObject? GetRewardImgBig(int propId, int count, SceneObject parent, float duration, float delay)
    {
        if (AssetsManager.LoadInstance(Rewards + "RewardImgBig.prefab", parent) is not { } made)
            return null;
        made.LocalPosition = Vector3.Zero;
        // The component is added here and has to be filled before Show starts it.
        var item = made.Add<RewardItem>();
        item.FillInfo(propId, count, true, false, false, -1);
        item.Show(duration, delay, 1.5f);
        return made;
    }

    /// <summary>
    /// The keys are plain strings, so the compiler will not notice a changed one; change it where
    /// the panel reads it too. Items and counts belong together by place.
    /// </summary>
    static UIParam Bag(List<int> items, List<int> counts, Action? callback, Action? flyEnd) => new UIParam()
        .SetSingParam("ids", items)
        .SetSingParam("counts", counts)
        .SetSingParam("callback", callback)
        .SetSingParam("flyEndCallBack", flyEnd);

    static UIParam Boxed(UIParam param, int giftAnimIndex, Action? showGift) => param
        .SetSingParam("giftIdx", giftAnimIndex)
        .SetSingParam("showBox", true)
        .SetSingParam("ShowGiftCallback", showGift);

    /// <summary>
    /// An existing panel is used again and its whole param replaced, so a call has to bring every
    /// entry it needs; nothing carries over from the last one.
    /// </summary>
    static void OpenRewards(UIParam param) => UIManager.OpenPanel("RewardsPanel", param, null, false, true);

    static (List<int> Items, List<int> Counts) Treasure(int id)
    {
        // A missing table or treasure becomes an empty list. Both results are made from the same
        // items in the same order, so place i in one matches place i in the other.
        var items = CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(id) ?? [];
        return (items.ConvertAll(static item => item.itemId), items.ConvertAll(static item => item.param));
    }
}

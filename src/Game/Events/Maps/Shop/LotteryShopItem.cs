/*
 * Plays one lottery box, either as the player's choice or as one of the others opened afterwards.
 * A tap runs ShowGetRewardEffect, which draws and grants the prize and then starts Open; that
 * moves the box onto the shared mask and reveals the gift. A tap on the mask sends the gift to the
 * bag through ShowRewardsAnim2Bag, which finally reports the box's index to the panel. The panel
 * then calls OpenBox on the others, and those grant nothing. Rest puts a box back to its closed
 * state for the next round.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A box of the lottery. Its gift belongs to the player from the tap on.</summary>
public class LotteryShopItem : Component
{
    /// <summary>Boxes chosen since the panel was opened.</summary>
    public static int sweepstakesTimes;

    // From the template
    public SceneObject BoxNode = null!;
    public SceneObject IconNode = null!;
    public Image ImgIcon = null!;
    public Label TextItemCount = null!;
    public SpineAnimCtrl Spa = null!;
    public Button BtnClick = null!;
    public SceneObject PSNode = null!;

    /// <summary>
    /// The ID of the last draw, or -1 before the first. The panel reads it to leave the won gift
    /// out of the other boxes.
    /// </summary>
    int _index, _rewardID = -1;
    bool _canClick;
    SceneObject? _maskNode, _targetNode;
    Action<int>? taken;
    Vector3 iconPlace;

    public int GetRewardID() => _rewardID;

    public override void OnCreate()
    {
        // Reveal moves the icon upwards, so its starting place is kept here; without it the icon
        // would climb higher each round.
        iconPlace = IconNode.LocalPosition;
        BtnClick.Click.Add(ShowGetRewardEffect);
    }

    public void Init(int index, SceneObject maskNode, SceneObject? targetNode, Action<int> taken)
    {
        (_index, _maskNode, _targetNode, this.taken) = (index, maskNode, targetNode, taken);
        Rest();
    }

    public void Rest()
    {
        // A move or scale still running would go on changing the box after the reset below.
        Tweens.Kill(BoxNode);
        // An opened box may still hang under the mask, and its zero position would then be the
        // mask's centre.
        BoxNode.SetParent(Object);
        BoxNode.LocalPosition = Vector3.Zero;
        BoxNode.LocalScale = Vector3.One;
        BoxNode.Shown = true;
        IconNode.Shown = PSNode.Shown = false;
        Spa.PlaySpineAnim("idle", true);
        _canClick = true;
    }

    public void ShowEnterEffect() => Spa.PlaySpineAnim("start", Complete: () => Spa.PlaySpineAnim("idle", true));

    public void ShowGetRewardEffect()
    {
        if (!_canClick)
            return;
        var festival = FestivalActivityData.Instance;
        // Draws the gift and stores its ID. Only the first reward in the list is used; an empty
        // list leaves the box closed and still clickable.
        if (CDManager.Data<ActivityGiftInfoTable>().GetRandomRewardList(festival.GetFestivalID(), out _rewardID) is not [var prize, ..])
        {
            Log.Warn($"Festival {festival.GetFestivalID()} has no gifts for its lottery.");
            return;
        }
        _canClick = false;
        // Granted before any animation, so closing the panel early doesn't cost the player the
        // prize. The flight to the bag is only for show.
        PropManager.AddProp(prize.itemId, prize.itemCount, true);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_GeneralMap1_OpenGiftBox, 1);
        sweepstakesTimes++;
        DataAnalysis.GemSweepstakes(festival.GetFestivalID(), _rewardID, [PropManager.GetPropCount(GeneralMapExchangeShopDataCtr.Instance.CurrencyID)], sweepstakesTimes);
        Show(prize);
        Run(Open(prize.itemId));
    }

    IEnumerator<Wait> Open(int prize)
    {
        // Touches stay locked for the whole opening: 0.4 + 1.2 + 0.2 = 1.8 seconds.
        GeneralMapLotteryShop.SetUsable(false);
        var shade = _maskNode!;
        shade.Shown = true;
        shade.Child("Tips")?.Shown = false;
        if (shade.Get<Button>() is { } button)
        {
            // The mask is shared by all boxes, so an earlier box's handler must go or it would run
            // again with this one.
            button.Click.Clear();
            button.Click.Add(() => ShowRewardsAnim2Bag(prize));
        }
        shade.Get<Image>()?.Alpha = 0;
        shade.Get<Image>()?.FadeTo(0.6f, 0.2);
        // Keeping the world position lets the box glide from its own place to the mask's centre
        // instead of jumping there.
        BoxNode.SetParent(shade, keepWorld: true);
        BoxNode.MoveLocalTo(Vector3.Zero, 0.4).Ease(Ease.OutQuad);
        BoxNode.ScaleTo(1.5f, 0.4).Ease(Ease.OutQuad);
        yield return Wait.Seconds(0.4);
        Spa.PlaySpineAnim("work");
        yield return Wait.Seconds(1.2);
        VoiceManager.PlayOpenBox(true);
        Reveal(1.3f, 136);
        yield return Wait.Seconds(0.2);
        shade.Child("Tips")?.Shown = true;
        GeneralMapLotteryShop.SetUsable(true);
    }

    void Show(Reward prize)
    {
        ImgIcon.Sprite = MapTemplates.PropIcon(CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(prize.itemId, true));
        TextItemCount.Text = $"x{prize.itemCount}";
    }

    void Reveal(float size, float height)
    {
        IconNode.Shown = PSNode.Shown = true;
        IconNode.LocalScale = Vector3.Zero;
        IconNode.LocalPosition = iconPlace;
        IconNode.ScaleTo(size, 0.15).Ease(Ease.OutBack);
        IconNode.MoveLocalTo(iconPlace + new Vector3(0, height, 0), 0.15);
    }

    /// <summary>The gift flies into the bag.</summary>
    void ShowRewardsAnim2Bag(int prize)
    {
        // Locks at once so that a second tap can't start the flight again. OpenOthers releases the
        // lock after the remaining boxes.
        GeneralMapLotteryShop.SetUsable(false);
        _maskNode!.Child("Tips")?.Shown = false;
        BoxNode.Shown = false;
        _maskNode.Get<Image>()?.FadeTo(0, 0.1);
        // The bag may be gone or never given; then the flight is skipped, while the steps after it
        // still run.
        if (_targetNode.Live() is { } bag)
            AnimationHelp.ShowFlyItemAnim(RewardType.Prop, prize, bag, IconNode.Position, 0.7f, 0.1f, 1, true, false);
        After(0.8, () =>
        {
            _maskNode.Shown = false;
            // The box goes home while hidden, and Rest shows it again in the next round.
            BoxNode.SetParent(Object);
            taken?.Invoke(_index);
        });
    }

    /// <summary>Shows what it would have given.</summary>
    public void OpenBox(int rewardID)
    {
        // Set before the lookup, so even a box whose gift isn't found can no longer be chosen.
        _canClick = false;
        if (CDManager.Data<ActivityGiftInfoTable>().GetRewardInfoByID(rewardID) is not [var gift, ..])
            return;
        Show(gift);
        Spa.PlaySpineAnim("burn");
        After(0.35, () => Reveal(1, 60));
    }
}

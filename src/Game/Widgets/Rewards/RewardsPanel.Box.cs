/*
 * Takes a gift box from loading to its open state in a chain of timed steps. ReadBox loads and
 * dresses it, PlayGiftAnim brings it in, StepOnePsCtrl starts the effects, and AniLoopStep lets it
 * idle until a tap reaches OnClickGiftBox; OnShowGiftEnd then shows the rewards. SetEnd times the
 * passage from one step to the next, and SetNext sets what a tap leads to, with null for nothing.
 * ReadBox must have found the box's animation first, because later steps use mGiftSpineAnimCtrl
 * without a check.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;
using Action = System.Action;

namespace Tobrellan.Game;

// The box jumps in, waits for a tap, and its lid flies off. A chest of the shop may be opened once more.
public partial class RewardsPanel
{
    const string const_lihe = "lihe", const_bengchu = "_bengchu", const_daiji = "_daiji", const_dakai = "_dakai";
    const int GiftSpineAniSortingOrder = 163;
    const string Boxes = "RewardGifts/";

    // From the template
    public SceneObject giftAnimRoot = null!;
    public SceneObject mStepOnePsCtrlTrans = null!;
    public SceneObject mBgEffectPSTrans = null!;
    public Button _oneMoreTimeBtn = null!;
    public Vector3 OpenBoxPos;   // below the rewards

    public Vector3 giftEndPos = new(0, 52, 0);
    public bool isShowBox;
    public int mGiftAnimIdx;
    public string aniPrefix = const_lihe;
    public string giftBoxAnimObjName = GiftBoxAnimObjName.General;
    /// <summary>
    /// InvalidVector3 means that the box appears at giftEndPos and doesn't jump from anywhere.
    /// </summary>
    public Vector3 giftJumpByTargetPos = InvalidVector3;
    public int giftSortingOrder = -1;

    SpineAnimCtrlBase? mGiftSpineAnimCtrl;
    Action? showGiftCallback;
    AdsChestItem? _touchItem;
    bool _needShowOneMoreBtn;

    bool JumpsFromTarget => giftJumpByTargetPos != InvalidVector3;

    public void SetGiftEndPos(Vector3 position) => giftEndPos = position;

    public void SetOneMoreBtn(AdsChestItem touchItem) => (_touchItem, _needShowOneMoreBtn) = (touchItem, true);

    /// <summary>
    /// Gives null when the box is ready, else a message that tells what is missing. Only "giftIdx"
    /// is required; other values that are absent or of another type get their defaults.
    /// </summary>
    string? ReadBox(UIParam told)
    {
        if (told.GetParam("giftIdx") is not int number)
            return "\"showBox\" comes without \"giftIdx\"";
        (isShowBox, mGiftAnimIdx) = (true, number);
        aniPrefix = told.GetParam("aniPrefix") as string ?? const_lihe;
        giftBoxAnimObjName = told.GetParam("giftBoxAnimObjName") as string ?? GiftBoxAnimObjName.General;
        showGiftCallback = told.GetParam("ShowGiftCallback") as Action;
        giftJumpByTargetPos = told.GetParam("targetPos") as Vector3? ?? InvalidVector3;
        giftSortingOrder = told.GetParam("sortingOrder") as int? ?? -1;

        // An event's own box may not be on this machine.
        var name = AssetsManager.CheckAssetExist($"{Boxes}{giftBoxAnimObjName}.prefab") ? giftBoxAnimObjName : GiftBoxAnimObjName.General;
        // The fallback changes only which prefab is loaded; giftBoxAnimObjName keeps the name that
        // was asked for.
        var box = AssetsManager.LoadInstance($"{Boxes}{name}.prefab", giftAnimRoot)!;
        (box.LocalPosition, box.LocalScale, box.Shown) = (Vector3.Zero, Vector3.One, true);
        mGiftSpineAnimCtrl = box.Child("GiftAnim")?.Get<SpineAnimCtrlBase>();
        mGiftSpineAnimCtrl?.Get<GiftBoxLook>()?.Wear(aniPrefix, mGiftAnimIdx);
        return mGiftSpineAnimCtrl is null ? $"{name} has no \"GiftAnim\"" : null;
    }

    public void PlaySpineAnim(string name, bool isLoop, bool updateAnim) => mGiftSpineAnimCtrl?.PlaySpineAnim(name, isLoop, updateAnim);

    /// <summary>
    /// The clip's name is prefix, number and step: "lihe", 2 and "_daiji" make "lihe2_daiji".
    /// </summary>
    void PlayBox(string step, bool isLoop) => PlaySpineAnim($"{aniPrefix}{mGiftAnimIdx}{step}", isLoop, true);

    void PlayGiftAnim()
    {
        var box = mGiftSpineAnimCtrl!;
        box.Object.LocalPosition = giftEndPos;
        if (JumpsFromTarget)
        {
            // The target is a world position but the shift below is in local units, so the box is
            // placed first and shifted after.
            box.Object.Position = giftJumpByTargetPos;
            box.Object.LocalPosition += new Vector3(-21, -48, 0);
            box.MoveLocalTo(giftEndPos, 0.2);
        }
        // An order from the caller holds only for the jump; after 0.6 s the usual one returns.
        // Order and target are both reset at the end of this method, so the next jump doesn't
        // inherit them.
        box.SetSortingOrder(SortLayerUI, giftSortingOrder == -1 ? GiftSpineAniSortingOrder : giftSortingOrder);
        box.Object.Shown = true;
        PlayBox(JumpsFromTarget ? const_bengchu + "2" : const_bengchu, false);
        SetEnd(0.6f, () =>
        {
            StepOnePsCtrl();
            PlayTitleAnim();
            box.SetSortingOrder(SortLayerUI, GiftSpineAniSortingOrder);
        });
        After(0.45, static () => VoiceManager.PlayJumpBoxSound(true));
        (giftJumpByTargetPos, giftSortingOrder) = (InvalidVector3, -1);
    }

    void StepOnePsCtrl()
    {
        mBgEffectPSTrans.Shown = mStepOnePsCtrlTrans.Shown = true;
        mBgEffectPSTrans.Get<Particles>()!.Play();
        SetEnd(0.2f, AniLoopStep);
    }

    void AniLoopStep()
    {
        PlayBox(const_daiji, true);
        // The opening counts as finished while the box is still closed and waits for its tap.
        OpenAnimFinishCallback();
        SetNext(OnClickGiftBox);
    }

    void OnClickGiftBox()
    {
        // Disarmed first, so that a second tap during the 0.25 s of opening can't open the box
        // again.
        SetNext(null);
        PlayBox(const_dakai, false);
        SetEnd(0.25f, OnShowGiftEnd);
    }

    void OnShowGiftEnd()
    {
        // Hidden before the rewards are made, so they aren't seen until the row begins to grow.
        rewardItems.LocalScale = Vector3.Zero;
        ShowRewards(0.1f, 0);
        mBgEffectPSTrans.Shown = false;
        ShowColorBelt();
        showGiftCallback?.Invoke();
        VoiceManager.PlayGameWin(true);
        MakeRoom(mGiftSpineAnimCtrl!.Object);
        // A tap counts again only when the row has its full size, after 0.2 + 0.55 = 0.75 s, and
        // it closes the panel only if IsOpened holds.
        rewardItems.ScaleTo(1, 0.55).Ease(Ease.OutBack).Delay(0.2).OnDone(() => SetNext(IsOpened ? Close : null));
        if (_needShowOneMoreBtn)
            ShowOneMoreTimeBtn();
    }

    /// <summary>The open box sinks below one row of rewards; two rows need all of the screen.</summary>
    void MakeRoom(SceneObject box)
    {
        if (isTwoRow)
        {
            box.ScaleTo(0, 0.2).OnDone(() => box.Shown = false);
            return;
        }
        box.MoveLocalTo(OpenBoxPos, 0.4).Ease(Ease.InOutQuad);
        box.ScaleTo(0.8f, 0.4);
        bg.Child("Shine")!.MoveLocalYTo(OpenBoxPos.Y + 220, 0.4);
    }

    /// <summary>For a key in stock, else for an advertisement, else for diamonds.</summary>
    void ShowOneMoreTimeBtn()
    {
        // The chest may be gone by now; then no second opening is offered.
        if (_touchItem.Live() is not { } chest)
            return;
        var stock = PropManager.GetPropCount(chest.PropID);
        var price = CDManager.Data<AdsGiftBoxInfoTable>().GetDiamondsByGroup(chest.ChestGroup);
        // The first way that fits wins. With 2 keys the label reads "1(2)" and the price plays no
        // part; with no key, no advertisement and a price of 30, the player needs at least 30
        // diamonds. A negative price rules diamonds out.
        var way = stock >= 1 ? "Prop"
            : AdsGiftBoxInfoTable.GetLeftTimeByChestGroup(chest.ChestGroup) <= 0 && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoGetCoins) ? "Ads"
            : price >= 0 && PlayerRuntimeData.PlayerDiamons() >= price ? "Diamonds"
            : null;
        if (way is null)
            return;
        var face = _oneMoreTimeBtn.Child(way)!;
        face.Shown = _oneMoreTimeBtn.Object.Shown = true;
        face.Child("CostTxt")?.Get<Label>()!.Text = stock >= 1 ? $"1({stock})" : $"{price}";
        if (stock >= 1)
            face.Child("CostImg")!.Get<Image>()!.Sprite = chest.GetPropSprite() ?? PropIcon.ById(chest.PropID, PropIcon.GoldCity);
        // The chest is checked once more at the press, because it may have gone while the button
        // was on show.
        _oneMoreTimeBtn.Click.Add(() =>
        {
            Close();
            chest.Live()?.ReOpenChest();
        });
    }
}

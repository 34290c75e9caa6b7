/*
 * Shows the collection growing by one and then leaves by itself. Open works out the count and
 * grants a gift that is due, and the panel slides in; OpenAnimFinishCallback then fills the bar,
 * and ShowGift ticks the boxes. Without a gift it closes at once, otherwise Close is handed to the
 * reward animation as a callback.
 */
namespace Tobrellan.Game;

/// <summary>Drops in after a decoration is bought: the collection's bar grows by one, and every eighth brings a gift.</summary>
public sealed class YachtDecoProgressDialog : WinBase
{
    const float All = 32;
    const int GiftOrder = 210;

    /// <summary>
    /// Indexed by the gift's place in the limit list: gift 2 gives 6, and an index outside 0 to 3
    /// gives -1.
    /// </summary>
    static readonly int[] giftBoxes = [3, 1, 6, 0];

    public SceneObject BgTrans = null!, StartPos = null!, EndPos = null!;
    public Slider Slider = null!;
    public List<Button> GiftBtns = [];
    public float UpAndDownAnimDuration = 1;
    public Label progressText = null!;

    int count;
    int gift;   // that this count brings, or -1

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public int GetRewardsPanelShowGiftIdx(int index) => index >= 0 && index < giftBoxes.Length ? giftBoxes[index] : -1;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        count = Math.Max(0, Festival.GetActivityYachtDecoGetCount());
        // Only a count equal to a limit finds a gift. If the first limit is 8, a count of 8 gives
        // 0, while 9 gives -1. The gift is granted here, before any animation; the later steps
        // only show it.
        gift = Festival.ValentineYachtDecoGiftsRewardLimit.IndexOf(count);
        if (gift >= 0)
            PlayerRuntimeData.GetBonusItem(Festival.GetValentineYachtDecoGiftsRewardID(gift));

        Object.Shown = true;
        Object.ToFront();
        progressText.Text = $"{count}/{All}";
        // The bar starts one decoration short and is filled later: for a count of 8 it runs from
        // 7/32 to 8/32, that is 0.21875 to 0.25.
        Slider.Value = (count - 1) / All;
        RefreshGiftsState(count - 1);
        PanelOpening();
        BgTrans.LocalPosition = StartPos.LocalPosition;
        Slide(EndPos, Ease.OutCubic).OnDone(OpenAnimFinishCallback);
    }

    public void RefreshGiftsState(int n)
    {
        // Zip pairs each box with its limit and stops at the shorter list. Called with count - 1,
        // it leaves the new gift unticked until ShowGift calls it with count.
        foreach (var (box, limit) in GiftBtns.Zip(Festival.ValentineYachtDecoGiftsRewardLimit))
        {
            box.Get<ClipPlayer>()!.Play("rest");
            box.Child("GiftImg/Image/duigouImg")!.Shown = limit <= n;
        }
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (gift >= 0)
            GiftBtns[gift].Get<ClipPlayer>()!.Play("ready");
        Tweens.Kill(Slider);
        Tweens.To(Slider, static bar => bar.Value, static (bar, value) => bar.Value = value, count / All, 1).OnDone(ShowGift);
    }

    void ShowGift()
    {
        RefreshGiftsState(count);
        if (gift < 0)
        {
            Close();
            return;
        }
        var box = GiftBtns[gift].Child("GiftImg/Image")!;
        AnimationHelp.ShowGiftRewardsAnimByTargetPos(Festival.GetValentineYachtDecoGiftsRewardID(gift), box.Position, GiftOrder, GetRewardsPanelShowGiftIdx(gift), Close, null, null);
    }

    /// <summary>It leaves by itself.</summary>
    public override void OnBackKey() { }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        Slide(StartPos, Ease.OutBack).OnDone(() =>
        {
            Object.Shown = false;
            ReviveAnimFinishCallback();
        });
    }

    Tween Slide(SceneObject to, Ease ease)
    {
        // Opening and closing move the same object, so the earlier slide must end before the next
        // begins.
        Tweens.Kill(BgTrans);
        return BgTrans.MoveLocalTo(to.LocalPosition, UpAndDownAnimDuration).Ease(ease);
    }
}

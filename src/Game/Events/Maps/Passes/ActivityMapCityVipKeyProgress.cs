/*
 * Keeps the key strip of a street: count and slider, the gift box for the full set, and the flight
 * of a newly bought key. RefreshUI is the plain path: it counts the restaurants whose pass is
 * owned and draws slider and box from the two counts. ShowVipActivationEffect instead draws the
 * count one lower, flies a copy of the key in and leaves it to ShowSliderChangeEffect to count
 * again and fill the bar. A claim on the box leads through Give to ReceivedRewardCallBack, which
 * draws everything anew.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Counts the keys of a street. All four bring a gift.</summary>
public partial class ActivityMapCityVipKeyProgress : Component
{
    const int AllKeys = 4;
    const float Nudge = 0.005f;   // so that the bar reaches its marks

    // From the template
    public Slider vipKeySliderImage = null!;
    public SceneObject? giftBoxImageGo;
    public SceneObject? giftBoxSpineGo;
    public SceneObject? giftBoxReceivedImageGo;
    public Button giftBoxButton = null!;
    public Label keyCountText = null!;
    public SceneObject? freePrompt;
    public SceneObject sliderPs = null!;
    public SceneObject keyTrans = null!;
    public SceneObject keyImagePs = null!;
    public Image buyKeyImage = null!;

    public int totalKeyCount;
    public int currentBuyKeyCount;
    public int avatarId = -1;

    bool isInitComponent;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// At -1 IsCanReceiveReward is false, so a click on the box opens the help; a subclass has to
    /// name a treasure before the gift can be claimed.
    /// </summary>
    public virtual int gatherKeyTreasureID => -1;

    public virtual void InitComponent()
    {
        if (isInitComponent)
            return;
        isInitComponent = true;
        giftBoxButton.Click.Add(OnFinalGiftButtonClick);
    }

    public void RefreshUI()
    {
        InitComponent();
        CountKeys();
        RefreshSlider();
        RefreshFinalGift();
    }

    void CountKeys()
    {
        var restaurants = Festival.GetAllActivityRestaurantInfo() ?? [];
        (totalKeyCount, currentBuyKeyCount) = (restaurants.Count, restaurants.Count(static restaurant => restaurant.IsVip));
    }

    public void RefreshSlider()
    {
        keyCountText.Text = $"{currentBuyKeyCount}/{totalKeyCount}";
        vipKeySliderImage.Value = FillFor(currentBuyKeyCount);
    }

    /// <summary>
    /// With four restaurants one key gives 0.25 and a fill of 0.255, while 0 and 1 stay exact. An
    /// empty street gives 0 instead of a division by zero.
    /// </summary>
    float FillFor(int keys)
    {
        var part = totalKeyCount > 0 ? (float)keys / totalKeyCount : 0;
        return part is > 0.1f and < 0.9f ? part + Nudge : part;
    }

    public virtual void RefreshFinalGift()
    {
        // Without the first test an empty street would count as complete, since 0 >= 0.
        var complete = totalKeyCount > 0 && currentBuyKeyCount >= totalKeyCount;
        ShowBox(complete && !Festival.GetIsReceivedVipKeyGift(), complete && Festival.GetIsReceivedVipKeyGift());
    }

    protected void ShowBox(bool ready, bool received)
    {
        giftBoxImageGo?.Shown = !ready;
        giftBoxSpineGo?.Shown = ready;
        giftBoxReceivedImageGo?.Shown = received;
        freePrompt?.Shown = ready;
    }

    public virtual bool IsCanReceiveReward() => gatherKeyTreasureID >= 0 && currentBuyKeyCount >= totalKeyCount && !Festival.GetIsReceivedVipKeyGift();

    public virtual int GetIsCanReceiveRewardKeyCount() => -1;

    public virtual void OnFinalGiftButtonClick()
    {
        if (!IsCanReceiveReward())
        {
            ShowHelp(Festival.GetActivityMapFolderPath());
            return;
        }
        freePrompt?.Shown = false;
        Give(gatherKeyTreasureID, AllKeys, giftBoxImageGo ?? Object, 2);
    }

    protected static void ShowHelp(string folder)
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(Festival.GetCollectVipKeyHelpName(), folder, null, null);
    }

    /// <summary>Marks the gift only when it has paid something.</summary>
    protected void Give(int treasure, int keys, SceneObject box, int look)
    {
        var gift = Festival.KeyGift(treasure);
        if (gift.Count == 0)
        {
            Log.Warn($"The gift for {keys} keys is empty: treasure {treasure}");
            return;
        }
        // When the gift holds no avatar, Find returns a default that the Id > 0 pattern rejects,
        // and avatarId stays as it was. It has to be set before Gift.Show, whose callback reads
        // it.
        if (gift.Find(static goods => BoosterInfoTable.IsAvatar(CDManager.Data<BoosterInfoTable>().GetType(goods.Id))) is { Id: > 0 } portrait)
            avatarId = portrait.Id;
        Festival.SetIsReceivedVipKeyGift(keys);
        Gift.Grant(gift, startsEnergy: true);
        Gift.Show(gift, box, look, ReceivedRewardCallBack);
    }

    public void ReceivedRewardCallBack()
    {
        if (this.Live() is null)
            return;
        RefreshUI();
        if (avatarId < 1)
            return;
        UIManager.OpenPanel("NewAvatarNoticeDialog", new UIParam().SetSingParam("avatarID", avatarId));
        avatarId = -1;
    }

    // A new key

    /// <summary>The strip as it was before the last key.</summary>
    public virtual void ShowOldKeyCount()
    {
        // The purchase must already be recorded: CountKeys includes the new key and one is taken
        // off, so a third key of four first shows 2/4. The gift box is drawn from the lower count
        // too and does not open before the last key lands.
        CountKeys();
        currentBuyKeyCount = Math.Max(0, currentBuyKeyCount - 1);
        RefreshSlider();
        RefreshFinalGift();
    }

    public void ShowVipActivationEffect(int restaurantId, SceneObject srcNode, Action endCallBack)
    {
        InitComponent();
        ShowOldKeyCount();
        var key = srcNode.Copy(keyTrans);
        (key.Position, key.Shown) = (srcNode.Position, true);
        keyImagePs.Shown = false;
        buyKeyImage.Sprite = srcNode.Get<Image>()?.Sprite ?? buyKeyImage.Sprite;
        // Restaurants further along get a shorter flight: index 0 takes 1.1 seconds, index 3 takes
        // 0.8. An index of -1 is held at 1.1 and large ones at 0.1.
        var seconds = Math.Clamp(1.1 - 0.1 * Festival.GetActivityRestaurantIndex(restaurantId), 0.1, 1.1);
        Tweens.Line(this)
            .Then(key.ScaleTo(1.4f, 0.3).Ease(Ease.OutBack))
            .Then(key.MoveLocalTo(Vector3.Zero, seconds).Ease(Ease.InOutQuad))
            .Do(() =>
            {
                key.Destroy();
                VoiceManager.PlayKeyFlyEnd(true);
                keyImagePs.Shown = true;
            })
            .Then(keyTrans.ScaleTo(1.6f, 0.25).Ease(Ease.OutSine))
            .Then(keyTrans.ScaleTo(1, 0.25).Ease(Ease.InSine))
            .Do(() => ShowSliderChangeEffect(endCallBack));
    }

    public void ShowSliderChangeEffect(Action endCallBack)
    {
        // The slider still stands at the old fill, so a third key of four runs from 0.505 to
        // 0.755. The text and the gift box change only when the bar has arrived, and endCallBack
        // comes last.
        CountKeys();
        sliderPs.Shown = true;
        Tweens.Value(vipKeySliderImage.Value, FillFor(currentBuyKeyCount), 0.4, part => vipKeySliderImage.Value = part).Owner(this).OnDone(() =>
        {
            sliderPs.Shown = false;
            RefreshSlider();
            RefreshFinalGift();
            endCallBack();
        });
    }
}

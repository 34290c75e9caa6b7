/*
 * Shows one gift and grants it when the accept button is clicked. Open reads the parameters into
 * propIds and propCount, SpecialTypeProccess turns unlocks among them into mSpecialGiftProccess,
 * and the icons are drawn from what remains. GetGiftReward waits for the account's answer if it is
 * a compensation gift and goes straight on otherwise; GetGiftRewardResult then grants, unlocks and
 * closes. The two lists run in parallel, so one index must mean the same item in both.
 */
namespace Tobrellan.Game;

/// <summary>Vez brings one gift that waits. Declined, it goes on waiting.</summary>
public partial class CompensationGiftPanel : WinBase
{
    const int PassType = 17, MapPassType = 22;
    const int FirstMapPass = 102202, MapPasses = 4;
    const int IconsInARow = 5;

    // From the template
    public SceneObject RewardContent = null!;
    public NormalItem RewardItem = null!;
    public SceneObject GiftDescription = null!;
    public Label GiftDescriptionText = null!;
    public HeroineEntrance GirlAnim = null!;
    public Button AcceptBtn = null!;

    public List<int> propIds = [];
    public List<int> propCount = [];
    public string? Description;
    public RewardGiftType giftType;

    Action? callBack;
    Action? mSpecialGiftProccess;   // what the gift unlocks, once it is the player's

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        AcceptBtn.Click.Add(GetGiftReward);
        CloseBtn!.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        // Read before the parameters are checked, so that the early Close below can still call it.
        callBack = mParam?.GetParam("CloseCallBack") as Action;
        if (mParam?.GetParam("ids") is not List<int> ids || mParam.GetParam("counts") is not List<int> counts)
        {
            Log.Warn($"{GetType().Name} was opened without a reward");
            Close();
            return;
        }
        // Zip ends with the shorter list, so an id without a count is dropped.
        var items = GiftContents.InOrder(ids.Zip(counts).Where(static item => GiftContents.IsSound($"{item.First}", item.Second)));
        propIds = items.ConvertAll(static item => item.Id);
        propCount = items.ConvertAll(static item => item.Count);
        // A missing GiftType falls back to a kind that GetGiftReward grants without asking the
        // account.
        giftType = mParam.GetParam("GiftType") as RewardGiftType? ?? RewardGiftType.RGT_PushNotificationGift;
        Description = mParam.GetParam("Description") as string;
        SpecialTypeProccess();
        ShowCompensationGiftPanelAnim();
        PlayOpenAnimation();
    }

    public void SpecialTypeProccess()
    {
        mSpecialGiftProccess = null;
        // Runs backwards because RemoveAt moves all later entries down by one.
        for (var i = propIds.Count - 1; i >= 0; i--)
        {
            var prop = propIds[i];
            var type = GiftContents.TypeOf(prop);
            // Adding null changes nothing, so a gift of plain items leaves the delegate null.
            mSpecialGiftProccess += type switch
            {
                GiftContents.NoAdsType => GiftContents.RemoveAds,
                PassType => static () => BattlePassActivity.Instance.BuyBattlePassTicks(),
                MapPassType => () => OpenMapPass(prop - FirstMapPass),
                _ => null,
            };
            // An item of PassType runs its unlock and also stays in the lists to be granted; the
            // other two are unlocks alone and leave both lists.
            if (type is not (GiftContents.NoAdsType or MapPassType))
                continue;
            propIds.RemoveAt(i);
            propCount.RemoveAt(i);
        }
    }

    static void OpenMapPass(int index)
    {
        var map = FestivalActivityData.Instance;
        // Prop 102204 gives index 2 and the id at that index; anything outside 0 to 3 passes -1.
        map.SetActivityPurchaseVip(index is >= 0 and < MapPasses ? map.GetActivityRestaurantIdByIndex(index) : -1);
    }

    public void ShowCompensationGiftPanelAnim()
    {
        GiftDescription.Shown = !string.IsNullOrEmpty(Description);
        GiftDescriptionText.Text = Description ?? "";
        for (var i = RewardContent.Count - 1; i >= 0; i--)
            RewardContent[i].Destroy();
        for (var i = 0; i < propIds.Count; i++)
            GetRewardItem(propIds[i], propCount[i], RewardContent);
        // Up to five icons keep their full size; ten are scaled to 5 / 10 = 0.5 to fit the row.
        // Without icons the scale is 1.
        RewardContent.LocalScale = new(Math.Min(1, IconsInARow / (float)Math.Max(1, propIds.Count)));
        AcceptBtn.Usable = true;
    }

    public NormalItem GetRewardItem(int PropID, int Count, SceneObject parent)
    {
        var made = RewardItem.Object.Copy(parent);
        made.Shown = true;
        var icon = made.Get<NormalItem>()!;
        icon.FillInfo(PropID, Count, true);
        return icon;
    }

    public override void PlayOpenAnimation()
    {
        base.PlayOpenAnimation();
        GirlAnim.Enter();
    }

    public void GetGiftReward()
    {
        // Stops a second tap while the answer is awaited; the next showing makes the button usable
        // again.
        AcceptBtn.Usable = false;
        if (giftType != RewardGiftType.RGT_CompensationGift)
        {
            GetGiftRewardResult(true);
            return;
        }
        TouchEventsManager.SetEventsEnableByGroup(TouchEventsType.CheckInternet, nameof(CompensationGiftPanel), false);
        Global.FBPFmanager.GetCompensationGiftList(success =>
        {
            TouchEventsManager.SetEventsEnableByGroup(TouchEventsType.CheckInternet, nameof(CompensationGiftPanel), true);
            GetGiftRewardResult(success);
        });
    }

    public void GetGiftRewardResult(bool success)
    {
        if (!success)
            return;
        PushGiftManager.Instance.ConsumeCurGift(giftType);
        PropManager.AddPropByRewardList(propIds, propCount);
        mSpecialGiftProccess?.Invoke();
        // Cleared once it has run, so that a further result cannot unlock again.
        mSpecialGiftProccess = null;
        Close();
        // A gift made of unlocks alone has no items left here and shows no reward panel.
        if (propIds.Count > 0)
            AnimationHelp.ShowRewardsPanelAnim(propIds, propCount, null, null);
    }

    public override void Close()
    {
        if (!IsOpened || Object == null)
            return;
        base.Close();
        PlayReviveAnimation();
        callBack?.Invoke();
    }

    public override void PlayReviveAnimation()
    {
        base.PlayReviveAnimation();
        GirlAnim.Leave();
    }
}

/*
 * Shows a week of daily gifts and gives out today's. Open reads its parameters, lets FillInfo
 * choose the day and treasure, and, for a real claim, notes both in Prefs. OnClaimBtnClick grants
 * the gift, plays the animation and closes a second later; closing without a claim takes the same
 * path. If the game ended with the panel open, the note stays, and Owes hands out that gift
 * through TakeShown on a later day. A ForceDay other than -1 shows a chosen day instead of the
 * recorded one.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A gift for each day of a week. A day that is missed begins the week anew; closing the panel takes the gift too.</summary>
public partial class DailyRewardPanel : WinBase
{
    const int Week = 7;

    /// <summary>
    /// By activity id: the panel to open and the type passed to it.
    /// </summary>
    static readonly Dictionary<int, (string Panel, int Type)> notices = new()
    {
        [100011] = ("NoticeGiftDialog", 0),
        [100012] = ("NoticeExDialog", 1),
        [100013] = ("NoticeLeDialog", 2),
    };

    // From the template
    public Button ClaimBtn = null!;
    public SceneObject InfoPos = null!;
    public Label InfoText = null!;
    public HeroineEntrance GirlAnim = null!;

    /// <summary>
    /// The day is kept as DayOf counts it. It is written when the panel opens and deleted when the
    /// gift is booked, so a day still there on a later date means a gift that was seen but not
    /// received.
    /// </summary>
    const string ShownDay = "GiftDay", ShownTreasure = "GiftOfTheDay";

    /// <summary>Whoever has seen it has it, also when the game was closed over it.</summary>
    public static readonly Owed Owes = new(204147, static () => Prefs.Int(ShownDay) is > 0 and var day && day < Today && !UIManager.CheckPanelOpeningByName(nameof(DailyRewardPanel)), TakeShown);

    public int ForceDay = -1;   // shown whatever the record says
    public bool IsReward;
    public bool HaveGiven;
    public int TreasureID = -1;
    public List<DailyRewardItem> Items = [];
    public List<BonusItem> BonusItems = [];

    static List<int> Days => PlayerRuntimeData.GetDailyRewardList();
    static DateTime? LastClaim => DateText.Read(PlayerRuntimeData.PlayerLastLoginReward());
    /// <summary>
    /// Null when nothing was ever claimed. If the clock was set back it is negative, and then no
    /// gift is due.
    /// </summary>
    static int? DaysSinceClaim => (Global.GetLocalTime().Date - LastClaim)?.Days;
    static int Today => DayOf(Global.GetLocalTime());
    /// <summary>
    /// Counted from 1: with two days taken the first zero has index 2, which gives day 3. Without a
    /// zero it is day 7.
    /// </summary>
    static int FirstOpenDay => Days.IndexOf(0) is >= 0 and var index ? index + 1 : Week;

    /// <summary>Today's gift has not been taken.</summary>
    public static bool IsDue => DaysSinceClaim is null or >= 1;

    /// <summary>The player has had one before.</summary>
    public static bool HasBegun => LastClaim is not null;

    /// <summary>
    /// Brings any number into 1 to 7: 7 stays 7, 9 becomes (9 + 6) % 7 + 1 = 2, and 0 becomes 7.
    /// </summary>
    int ForcedDay => ForceDay == -1 ? 1 : (Math.Abs(ForceDay) + Week - 1) % Week + 1;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.ToBack();   // below the counters that the gift flies to
        ClaimBtn.Click.Add(OnClaimBtnClick);
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        if (mParam is null)
            Log.Warn("DailyRewardPanel  have no mParam set, please check");
        else
            (IsReward, ForceDay) = (mParam.GetParam("IsReward") is true, mParam.GetParam("ForceDay") as int? ?? -1);
        // A delayed close from the previous showing would otherwise shut the panel again.
        Cancel(DelayClosePanel);
        InfoPos.Shown = HaveGiven = false;
        ClaimBtn.Usable = true;
        Object.Shown = true;
        FillInfo();
        // Has to follow FillInfo, which sets the TreasureID that is stored here.
        if (IsReward)
        {
            Prefs.Set(ShownDay, Today);
            Prefs.Set(ShownTreasure, TreasureID);
        }
        PlayOpenAnimation();
    }

    public override void PlayOpenAnimation()
    {
        base.PlayOpenAnimation();
        GirlAnim.Enter();
    }

    public override void PlayReviveAnimation()
    {
        base.PlayReviveAnimation();
        GirlAnim.Leave();
    }

    public void FillInfo()
    {
        // The cells are gathered anew from the tree, and their order there decides which day each
        // one stands for.
        Items.Clear();
        Object.AllBelow(Items);
        var isPreview = ForceDay != -1;
        if (!isPreview && !IsReward)
            return;
        // Claimed on Monday and opened on Wednesday makes 2 days, so the week is broken; on
        // Tuesday it goes on. A preview doesn't touch the record here.
        if (!isPreview)
            BeginWeekIfOver(LastClaim is null || DaysSinceClaim >= 2);

        var today = isPreview ? ForcedDay : FirstOpenDay;
        var gifts = CDManager.Data<DailyBonusInfoTable>();
        gifts.GetTreasure(today, out BonusItems, out TreasureID);
        for (var day = 1; day <= Items.Count; day++)
        {
            var cell = Items[day - 1];
            if (day == today)
            {
                cell.Init(BonusItems, IsRewarded: false);
                cell.OpenItem();
            }
            else if (!isPreview && Days[day - 1] != 0)
            {
                // The record holds the treasure id for each day taken, so a past cell shows what
                // was given then.
                gifts.GetBonusItemsByTreasureID(Days[day - 1], out var taken);
                cell.Init(taken, IsRewarded: true);
                cell.OpenItem();
            }
            else
            {
                cell.Init(-1, -1, IsRewarded: false);
                cell.ClosItem();
            }
        }
    }

    static void BeginWeekIfOver(bool wasBroken)
    {
        // The length is tested before the last day is read, as a shorter list would throw. A
        // filled last day means that the week is complete.
        if (wasBroken || Days.Count != Week || Days[Week - 1] != 0)
            PlayerRuntimeData.ResetSaveDailyReward();
    }

    // What a day holds

    public void OnDailyRewardItemClick(DailyRewardItem item)
    {
        // Any tap closes an open description, also one on another day. Coming days hold no items
        // and open none.
        InfoPos.Shown = !InfoPos.Shown && item.BonusItems.Count > 0;
        if (!InfoPos.Shown)
            return;
        VoiceManager.PlayTouch(true);
        InfoText.Text = Describe(item.BonusItems);
        InfoPos.ToFront();
        InfoPos.Position = item.Object.Position;
        InfoPos.LocalScale = Vector3.Zero;
        InfoPos.ScaleTo(1, 0.25).Ease(Ease.OutBack);
    }

    static string Describe(List<BonusItem> gift)
    {
        var (props, texts) = (CDManager.Data<BoosterInfoTable>(), LanguageManager.Instance);
        // A single item that is neither a resource nor a bag of diamonds gets its explanation; all
        // else is listed a line each, with amounts.
        if (gift is [var only] && (EItemType)props.GetType(only.itemId) is not (EItemType.IT_Resource or EItemType.IT_DiamondsBag))
            return $"{NameOf(only)} : {texts.GetText(props.GetPropExplainID(only.itemId))}";
        return string.Join('\n', gift.Select(item => $"{NameOf(item)} x{item.param}"));

        string NameOf(BonusItem item) => texts.GetText(props.GetPropNameID(item.itemId));
    }

    // Taking it

    public void OnClaimBtnClick()
    {
        if (HaveGiven)
            return;
        // Set before anything is given, so that a second tap or a close during the animation
        // doesn't grant the gift again.
        HaveGiven = true;
        ClaimBtn.Usable = InfoPos.Shown = false;
        if (IsReward || ForceDay != -1)
            Grant();

        var today = Items.FindLast(static cell => cell.IsOpen);
        today?.Stamp();
        VoiceManager.PlayEarnReward(true);
        AnimationHelp.ShowItemFronDailySignIN(
            Object.Parent ?? Object, today?.Object.Position ?? Vector3.Zero,
            BonusItems.ConvertAll(static item => item.itemId), BonusItems.ConvertAll(static item => item.param), null);
        After(1, DelayClosePanel);
    }

    void Grant()
    {
        if (IsReward)
            BookShownDay();
        // Makes room when all seven days are filled. A broken week isn't judged here, as FillInfo
        // has done so for a real claim.
        BeginWeekIfOver(wasBroken: false);
        // A real claim fills the first free day. A forced one fills its own day, unless the week
        // is still empty, when it goes to day 1.
        PlayerRuntimeData.AddReward2SaveData(IsReward || Days[0] == 0 ? FirstOpenDay : ForcedDay, TreasureID);
        foreach (var item in BonusItems)
            PropManager.AddProp(item.itemId, item.param, true);
    }

    // Left open over midnight, it is still that day's: the next day has its own.
    static void BookShownDay()
    {
        // Has to come before the next line, which sets the LastClaim that is read here.
        PlayerRuntimeData.PlayerSeqLoginDays(1, IsInc: LastClaim is not null);
        // Turns the day number back into midnight of that day.
        PlayerRuntimeData.PlayerLastLoginReward(new DateTime(Prefs.Int(ShownDay) * TimeSpan.TicksPerDay));
        Prefs.Delete(ShownDay);
    }

    static List<Goods> TakeShown()
    {
        var (day, treasure) = (Prefs.Int(ShownDay), Prefs.Int(ShownTreasure));
        // A claim on the shown day or later settles it, so only the note is removed.
        if (LastClaim is { } last && DayOf(last) >= day)
        {
            Prefs.Delete(ShownDay);
            return [];
        }
        BookShownDay();
        PlayerRuntimeData.AddReward2SaveData(FirstOpenDay, treasure);
        // Grant adds the items itself, but here they are returned for the caller to hand out.
        return PackSale.ContentsOf(treasure);
    }

    public static void ForgetShown() => Prefs.Delete(ShownDay);

    /// <summary>
    /// Whole days since the start of DateTime's calendar; all times of one day give the same
    /// number.
    /// </summary>
    static int DayOf(DateTime time) => (int)(time.Ticks / TimeSpan.TicksPerDay);

    public void DelayClosePanel()
    {
        BonusItems = [];
        Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        // The claim schedules DelayClosePanel, which comes back here with HaveGiven set and then
        // really closes.
        if (!HaveGiven)
        {
            OnClaimBtnClick();
            return;
        }
        base.Close();
        PlayReviveAnimation();
    }

    /// <summary>The first of the newcomer's offers that runs.</summary>
    public void ShowActivityPanel()
    {
        // Find gives 0 when none of the running activities is listed, and as 0 isn't a key,
        // nothing opens.
        if (DmNetwork.CheckNetwork.Check() && notices.TryGetValue(CDManager.Data<ActivityInfoTable>().getCurrentUsableActivity().Find(notices.ContainsKey), out var notice))
            UIManager.OpenPanel(notice.Panel, new UIParam().SetSingParam("type", notice.Type));
    }
}

/*
 * Sells the diamond and gold packs of the notice offers, with a subclass naming the activity whose
 * clock applies. Init wires the buy buttons and the end of the countdown once. Fill reads "type",
 * shows the group that belongs to it, sets up the offers with their products, and then starts the
 * clock and dresses the scene for day or night. The menu panel is closed at the end of Fill and
 * opened again by Clear, so the two must stay paired.
 */
using static Tobrellan.Game.PurchaseManager;

namespace Tobrellan.Game;

/// <summary>A pack of diamonds and one of gold, under the sky of the player's time of day. "type" says which pair.</summary>
public abstract class NoticeOffersDialog : OfferPanel
{
    const int Special = 0, Exquisite = 1, Legendary = 2;
    const string Menu = "MenuPanel";
    const float BesideOneOffer = 560;   // Vez stands between two

    /// <summary>
    /// Fill pairs these with Offers by position and stops at the shorter list. Reordering one
    /// without the other would put a product on the wrong board.
    /// </summary>
    static readonly string[] products = [contProductoffer1a, contProductoffer2b, contProductoffer2a, contProductoffer3b, contProductoffer3a];
    /// <summary>
    /// Indexed by giftType, so type 2 takes 207824.
    /// </summary>
    static readonly int[] titles = [500007, 207823, 207824];

    // From the template
    public SceneObject mSpecial = null!, mExquisite = null!, mLegendary = null!, Logo = null!, TimerBg = null!;
    public Countdown mTimerTxt = null!;
    public Rig GirlOverImg = null!;
    public List<NoticeGiftItem> Offers = [];   // in the order of their products

    public int giftType;

    bool wasRunning;   // when the dialog opened

    protected abstract ELocalActType Activity { get; }

    protected override bool Bounces => true;

    public static string SpritePath(string spriteName) => $"Assets/CommonPanel/Texture/Ultimate/NoticeGift/{spriteName}.png";

    public static Sprite? Picture(string spriteName) => AssetsManager.LoadSpriteFromSpriteAtlas(SpritePath(spriteName));

    /// <summary>True by day.</summary>
    public static bool GetTimeSpan(TimeSpan timeOfDay) => timeOfDay > TimeSpan.FromHours(6) && timeOfDay < TimeSpan.FromHours(18);

    public override void Init()
    {
        base.Init();
        foreach (var offer in Offers)
            offer.Get<PackBoard>()!.BuyBtn.Click.Add(offer.OnBuyClick);
        // Time running out locks the buttons only if there was time left at opening. A dialog
        // opened without any keeps them usable.
        mTimerTxt.Over.Add(() => AllowBuying(!wasRunning));
    }

    protected override void Fill()
    {
        // A missing parameter, or any value but the integers 1 and 2, falls back to Special.
        giftType = mParam?.GetParam("type") is int type and (Exquisite or Legendary) ? type : Special;
        GirlOverImg.Object.LocalPosition = GirlOverImg.Object.LocalPosition with { X = giftType == Special ? -BesideOneOffer : 0 };
        (mSpecial.Shown, mExquisite.Shown, mLegendary.Shown) = (giftType == Special, giftType == Exquisite, giftType == Legendary);
        foreach (var (offer, product) in Offers.Zip(products))
        {
            // Only the first product carries an activity type, and by it NoticeGiftItem books the
            // purchase as the notice gift and finds a discount in the table.
            offer.Setup(product, Close, product == contProductoffer1a ? ELocalActType.ELAT_NoticeGiftDialog : ELocalActType.ELAT_None);
            offer.Get<PackBoard>()!.ShowContents(PackSale.ContentsOf(TreasureOf(product)));
        }
        OfferScene.Write(Logo, titles[giftType]);
        ShowTime();
        ChangeBG();
        UIManager.ClosePanel(Menu);
    }

    public void ChangeBG()
    {
        // Both limits are exclusive, so exactly 06:00 and exactly 18:00 get the night pictures.
        var isDay = GetTimeSpan(Clock.DeviceLocal.TimeOfDay);
        Sky.Sprite = Picture(isDay ? "noticebg" : "yewan");
        GirlOverImg.Play(isDay ? "hello" : "daiji_3");
        foreach (var offer in Offers)
            offer.Get<Image>()!.Sprite = Picture(isDay ? "baitianshuangban" : "yewanshuangban");
    }

    protected override void Clear() => UIManager.OpenPanel(Menu);

    void AllowBuying(bool isAllowed) => Offers.ForEach(offer => offer.Get<PackBoard>()!.BuyBtn.Usable = isAllowed);

    void ShowTime()
    {
        wasRunning = PlayerRuntimeData.sLocalActMag.GetActivityRemainSec(Activity) > 0;
        AllowBuying(true);
        // The timer's background shows only for the pair that belongs to this dialog's activity,
        // and not for the special offer.
        TimerBg.Shown = giftType == (Activity == ELocalActType.ELAT_NoticeExDialog ? Exquisite : Legendary);
        // 3725 seconds left are written as 01:02:05.
        mTimerTxt.Ask(() => PlayerRuntimeData.sLocalActMag.GetActivityRemainSec(Activity), static left => $"{left / 3600:D2}:{left / 60 % 60:D2}:{left % 60:D2}");
    }
}

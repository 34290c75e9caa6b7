/*
 * Setup shows the present stock and picks the product of the tier it has reached; Purchase_Button
 * sells that product. Once paid, Purchase_CallBack has the manager empty the bank, and only then
 * does the show begin: Break plays the clip, Burst and Spill answer to its events, and Broken
 * closes the panel and refreshes the hub's button. While isBreaking is set, the panel can be
 * neither closed nor bought from.
 */
using System.Globalization;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.ActivityForPiggyBank;

/// <summary>The pig, how full it is, and the button that breaks it.</summary>
public class ActivityForPiggyBankPanel : OfferPanel
{
    /// <summary>
    /// The last index of idles and breaks, and so the cap for every tier used to pick a clip, skin
    /// or picture.
    /// </summary>
    public const int FullTier = 3;

    const int NameText = 200623, ExplainText = 200633, BreakText = 200650, NotYetText = 208505;
    const int ClinkSound = 1108;
    const string MarkPicture = "Assets/Activity/PiggyBank/Textures/piggybank_panel_diamond_";

    static readonly string[] idles = ["idle_init", "idle_little", "idle_almost", "idle_finish"];
    static readonly string[] breaks = ["break_little", "break_little", "break_almost", "break_finish"];

    // From the template
    public Rig statusSpi = null!;
    public Image IconImage = null!;
    public SceneObject Stock = null!, Tips = null!, statusEffectsTra = null!, markParentTra = null!, Timer = null!, Shards = null!;
    public Label statusUndoneTxt = null!, undoneTxt = null!, purchaseTxt = null!, doubtRateTxt = null!, doubtExplainTxt = null!;
    public Slider undoneSld = null!;
    public Button purchaseBtn = null!;
    public Countdown TimeText = null!;

    string? productName;
    /// <summary>
    /// Kept from Setup on purpose: after the payment the stock is already 0, yet Break must play
    /// the clip of the tier that was sold.
    /// </summary>
    int tier;
    int spilled;        // paid out, and still to be shown
    bool isBreaking;

    static ActivityForPiggyBankManager Bank => ActivityForPiggyBankManager.Instance;

    protected override bool Bounces => true;

    public override void Init()
    {
        base.Init();
        purchaseBtn.Click.Add(Purchase_Button);
        TimeText.Over.Add(() => purchaseBtn.Usable = false);
    }

    protected override void Fill()
    {
        BreakReset();
        DataAnalysis.RecordUIImpressed(nameof(ActivityForPiggyBankPanel));
    }

    public override void Close()
    {
        if (!isBreaking)
            base.Close();
    }

    public void BreakReset()
    {
        Shards.Shown = false;
        Setup();
    }

    public void Setup()
    {
        var stock = PlayerRuntimeData.GetPiggyBankStock();
        Bank.GetPiggyBankProduct(stock, out productName, out var min, out var caption);
        tier = Math.Min(Bank.TierOf(stock), FullTier);
        var limits = Bank.GetPiggyBankLimits();
        // The minimum of the second tier, the least that can be broken, or 0 while there are no
        // settings.
        var opensAt = limits.ElementAtOrDefault(1);
        ShowStatus(stock);
        ShowMarks(limits, stock);
        undoneTxt.Text = Words.Of(caption, opensAt);
        doubtRateTxt.Text = $"x{Bank.GetPiggyBankRate()}";
        doubtExplainTxt.Text = string.Format(CultureInfo.InvariantCulture, Text(ExplainText), Bank.GetPiggyBankRate(), opensAt, limits.LastOrDefault());
        // A minimum of 0 means the first tier, which has nothing to sell, so the store is not
        // asked. A price that is not known leads to the same text.
        var price = min > 0 ? PurchaseManager.GetProductPriceText(productName!) : null;
        purchaseTxt.Text = price is null ? Text(NotYetText) : $"{Text(BreakText)} {price}";
        purchaseBtn.Usable = min > 0;
        ShowTime();
    }

    public void Purchase_Button()
    {
        // The bank may have closed since the panel was opened, so its state is asked again at the
        // click.
        if (isBreaking || !Bank.GetPiggyBankState() || Common.OpenCommNetErrorDialog())
            return;
        PurchaseManager.Instance.OnPurchaseClicked(productName!, Purchase_CallBack, false, IconImage, Text(NameText));
    }

    public void Purchase_CallBack(bool isSuccess, string info, int treasureID)
    {
        if (!isSuccess)
            return;
        // Comes before any look at the panel: the player has paid and must get the diamonds even
        // if the panel is gone. What follows is only display.
        spilled = Bank.Empty();
        if (this.Live() is null || !IsOpened)
            return;
        (isBreaking, purchaseBtn.Usable) = (true, false);
        TimeText.Stop();
        // The pig waits behind an open receipt and breaks when that is closed.
        if (UIManager.GetExistencePanelByName<BuyResultDialog>(nameof(BuyResultDialog)) is { } receipt)
            receipt.SetCloseCallBackAct(Break);
        else
            Break();
    }

    /// <summary>From the clip: the mallet has come down.</summary>
    public void Burst()
    {
        Shards.Shown = true;
        VoiceManager.PlaySound(ClinkSound, IsLoop: false);
    }

    /// <summary>From the clip: the pig lies open.</summary>
    public void Spill()
    {
        // Called by the clip and once more by Broken. The first call sets spilled to 0, so the
        // reward is shown once, even if the clip's event never came.
        if (spilled == 0)
            return;
        AnimationHelp.ShowRewardsPanelAnim([(int)EProp.EP_PropDiamonds], [spilled], null, null);
        spilled = 0;
        MessageManager.Instance.DispatchMessage("UI", "RewardsPanel_ColorBelt");
    }

    void Break()
    {
        Stock.Shown = Tips.Shown = statusEffectsTra.Shown = false;
        statusSpi.Play(breaks[tier], times: 1, done: Broken);
    }

    void Broken()
    {
        Spill();
        // Must be reset before Close, which does nothing while it is set.
        isBreaking = false;
        Close();
        MessageManager.Instance.DispatchMessage("UI", ActivityForPiggyBankEnter.SetupMessage);
    }

    void ShowStatus(int stock)
    {
        Stock.Shown = true;
        statusUndoneTxt.Text = $"{stock}";
        Tips.Shown = statusEffectsTra.Shown = Bank.GetPiggyBankIsFull();
        statusSpi.Skin = $"tier{tier}";
        statusSpi.Play(idles[tier]);
    }

    void ShowMarks(int[] limits, int stock)
    {
        // At least 1, so that the divisions below hold without settings.
        var (max, isFull) = (Math.Max(1, Bank.GetPiggyBankMax()), Bank.GetPiggyBankIsFull());
        undoneSld.Value = stock / (float)max;
        // The first mark serves as the pattern for those lacking; marks left over from a longer
        // list are hidden below, not removed.
        while (markParentTra.Count < limits.Length)
            markParentTra[0].Copy(markParentTra).Name = "Mark_Item";
        for (var i = 0; i < markParentTra.Count; i++)
        {
            var mark = markParentTra[i];
            var isLast = i == limits.Length - 1;
            // A full bank shows only its first and last mark.
            mark.Shown = i < limits.Length && (!isFull || i == 0 || isLast);
            if (!mark.Shown)
                continue;
            // Placed in proportion to the maximum: a limit of 100 out of 300 on a bar 600 wide
            // lies at 200.
            mark.Box!.Offset = mark.Box.Offset with { X = markParentTra.Box!.Size.X * limits[i] / max };
            mark.Child("Mark_Text")!.Get<Label>()!.Text = $"{limits[i]}";
            // Pictures run from 1 to 4; later tiers reuse the fourth.
            mark.Child("Mark_Image")!.Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{MarkPicture}{Math.Min(i, FullTier) + 1}.png");
            mark.Child("Reached")!.Shown = stock >= limits[i];
            mark.Child("Mark_Particle")!.Shown = isFull && isLast;
        }
    }

    void ShowTime()
    {
        // A bought bank has no closing time, so its countdown is stopped as well as hidden and
        // cannot disable the button.
        Timer.Shown = !Bank.GetPiggyBankIsBought();
        if (Timer.Shown)
            TimeText.Ask(static () => Bank.SecondsLeft, Common.GetActivityRemainTimeTxt);
        else
            TimeText.Stop();
    }
}

/*
 * Runs the button of one booster in a level. OnCreate reads the unlock level; OnFirstFrame then
 * finds the parts, reads the store data, settles the lock, connects the click and draws the count.
 * PropButterON either offers a purchase, when none is owned or lent, or uses the booster and
 * blocks the button in the way its kind needs. The tip booster is freed by MoreTipsTextCtrl at
 * zero, the automatic server by its own countdown, and a cooldown by PropUsedCDTime.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The button of a booster in a level.</summary>
public partial class PropItem : Component
{
    /// <summary>
    /// Limits only the number shown: with 150 owned the button says 99.
    /// </summary>
    const int most = 99;
    const string atlas = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/prop_";

    // From the scene
    public int PropID;
    public bool StayScale;   // as large on tablets
    public float PropCDTime;   // seconds until it can be used again

    public int unlockLevel;   // 0: never, 1: always
    public Label? PropCountTxt;
    public Image? PlusSign;
    public Image? PropImg;
    public SceneObject? LockImg;
    public SceneObject? bgT;
    public Label? AutoServerTimeTxt;
    public List<Image> imageArr = [];
    public Label? CustomNumText;
    public int StoreID = -1;
    public int itemCount = -1;
    /// <summary>
    /// Stays at -1 until OnFirstFrame reads the store data; OfferMore hands it to the purchase
    /// panel.
    /// </summary>
    public int itemCost = -1;
    public string iconName = "null";
    /// <summary>
    /// Set by ShowLock when unlockLevel is 0, and read by WhyLocked to choose its text.
    /// </summary>
    public bool isZero;
    public GameLogicManager? GameManna;

    /// <summary>The winning streak lends one for this level.</summary>
    bool IsLent => PlayerRuntimeData.sLocalActMag.IsHaveItemInLevelTmpPackage(PropID);

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    public override void OnCreate() => unlockLevel = CDManager.Data<BoosterInfoTable>().GetUsableMinLevel(PropID);

    public override void OnFirstFrame()
    {
        GameManna = GameLogicManager.InScene;
        FindParts();
        CDManager.Data<StoreInfoTable>().GetStoreInfoFromPropID(PropID, out StoreID, out itemCount, out itemCost, out iconName);
        // ShowLock must not run after a first unlocking: it could find the booster already open
        // and hide the lock before the animation has shown it.
        if (!ShowFirstUnlock())
            ShowLock();
        Hide(AutoServerTimeTxt);
        Hide(CustomNumText);
        // Removing the handler first keeps it from being attached twice, which would spend two
        // boosters on one click.
        Get<Button>()?.Click.Remove(PropButterON);
        Get<Button>()?.Click.Add(PropButterON);
        Object.LocalScale = StayScale || !DifferentDeviceTool.IsIpad ? Vector3.One : new(0.8f, 0.8f, 1);
        RefreshPropCount(false);
    }

    void FindParts()
    {
        bgT = Child("CountBg");
        PropCountTxt = bgT?.Child("Count")?.Get<Label>();
        PlusSign = bgT?.Child("PlusSign")?.Get<Image>();
        PropImg = Child("PropImg")?.Get<Image>();
        LockImg = Child("LockImg");
        // This label and the next exist for one booster each and are null on other buttons, which
        // is why Hide and Show accept null.
        AutoServerTimeTxt = PropID == (int)EProp.EP_PropAutoServer ? Child("TimeTxt")?.Get<Label>() : null;
        CustomNumText = PropID == (int)EProp.EP_PropAddMoreTip ? Child("CustomNub")?.Get<Label>() : null;
        Object.AllBelow(imageArr, hidden: true);
        // The pictures directly under the hint are left out, so the text that explains the lock is
        // not greyed with the button.
        imageArr.RemoveAll(image => image.Object.Parent?.Name == "LimitItem");
        if (PropImg is not null && AssetsManager.LoadSpriteFromSpriteAtlas($"{atlas}{PropID}.png") is { } icon)
            PropImg.Sprite = icon;
    }

    static void Hide(Label? text)
    {
        if (text is not null)
            text.Object.Shown = false;
    }

    public void RefreshPropCount(bool isAnima)
    {
        // A lent booster counts as one more: with none owned the button shows 1 and no plus sign.
        var count = PropManager.GetPropCount(PropID) + (IsLent ? 1 : 0);
        if (PlusSign is not null)
            PlusSign.Object.Shown = count == 0;
        if (PropCountTxt is not { } text)
            return;
        text.Object.Shown = count != 0;
        if (count == 0)
            return;
        text.Text = Math.Min(count, most).ToString();
        if (!isAnima)
            return;
        // Starts from nothing, so the number stays unseen until the animation begins at the end of
        // the frame.
        text.Object.LocalScale = Vector3.Zero;
        Run(AnimaPropCountTxt(count));
    }

    public IEnumerator<Wait> AnimaPropCountTxt(int count)
    {
        yield return Wait.FrameEnd;
        // The number swells to three times its size, drops to 0.7 and settles at 1, so it ends at
        // its normal scale.
        Tweens.Steps(PropCountTxt!.Object, null, (3, 0.5f), (0.7f, 0.5f), (1, 0.2f));
    }

    // Using it

    public void QuickBuyAutoUseProp() => PropButterON();

    public void PropButterON()
    {
        // Until the result's panel covers it, the button would sell and spend boosters for a level that is over.
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish)
            return;
        VoiceManager.PlayTouch(true);
        Global.CheckLimitItemExist();
        if (!PropManager.HaveProp(PropID) && !IsLent)
        {
            OfferMore();
            return;
        }
        GameManna.Live()?.UsePropInRestaurant(PropID);
        switch ((EProp)PropID)
        {
            // The count starts at 4 and the button stays blocked until MoreTipsTextCtrl is called
            // with 0.
            case EProp.EP_PropAddMoreTip:
                Show(CustomNumText);
                MoreTipsTextCtrl(4);
                BtnBeAnbled(false);
                break;
            case EProp.EP_PropOnlyDrink:
                // Switches off Usable and not Enabled, so the end of a cooldown, which only sets
                // Enabled, does not free this button.
                if (Get<Button>() is { } button)
                    button.Usable = false;
                break;
            case EProp.EP_PropAutoServer:
                // Blocked until AutoServerTimeCountDown has run out and enables it again.
                BtnBeAnbled(false);
                Show(AutoServerTimeTxt);
                Run(AutoServerTimeCountDown(CDManager.Data<BoosterInfoTable>().GetAutoServerTime()));
                break;
        }
        if (PropCDTime > 0)
            Run(PropUsedCDTime(PropCDTime));
    }

    static void Show(Label? text)
    {
        if (text is not null)
            text.Object.Shown = true;
    }

    /// <summary>There is none left: the level waits while the player buys.</summary>
    void OfferMore()
    {
        var offer = new UIParam();
        offer.SetParam("propID", PropID);
        offer.SetParam("cost", itemCost);
        World.Find(GameLogicManager.ScenePath)?.Send("GameLogicPauseClick", true);
        PurchaseItemDialog.sHUDPropItem = this;
        DataAnalysis.shopEnterSource = EShopEnterSource.INGAME_HUD_BOOST;
        // If no such panel opens, nothing would end the pause sent above, so the level is told to
        // go on at once.
        if (UIManager.OpenPanel("PurchaseItemDialog", offer, null, false, true) is PurchaseItemDialog dialog)
            dialog.SetQuickBuyType(QuickBuyType.FromSweet);
        else
            World.Find(GameLogicManager.ScenePath)?.Send("PausedContinueClick");
    }

    public void BtnBeAnbled(bool CanPress)
    {
        if (Get<Button>() is { } button)
            button.Enabled = CanPress;
        if (Get<BtnHighLightHandle>() is { } highlight)
            highlight.Enabled = CanPress;
    }

    public IEnumerator<Wait> PropUsedCDTime(float cdt)
    {
        BtnBeAnbled(false);
        // Adds up frame time without asking for the level's status, unlike
        // AutoServerTimeCountDown.
        for (var passed = 0f; passed < cdt; passed += Clock.Delta)
            yield return Wait.Frame;
        BtnBeAnbled(true);
    }

    public IEnumerator<Wait> AutoServerTimeCountDown(float DelayTime)
    {
        // No whole second is -1, so the first number is always written. After that the text
        // changes only with the whole second: 9.7 and 9.2 both show 9, and the last second shows
        // 0.
        var shown = -1;
        while (DelayTime > 0)
        {
            if (AutoServerTimeTxt is { } text && shown != (int)DelayTime)
                text.Text = (shown = (int)DelayTime).ToString();
            yield return Wait.Frame;
            // The time left shrinks only while the level is running, so a pause does not use up
            // the booster.
            if (GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
                DelayTime -= Clock.Delta;
        }
        Hide(AutoServerTimeTxt);
        BtnBeAnbled(true);
    }

    /// <summary>How many guests still tip more.</summary>
    public void MoreTipsTextCtrl(int num)
    {
        // Zero ends the boost and undoes the block set in PropButterON; a negative number changes
        // nothing.
        if (num == 0)
        {
            Hide(CustomNumText);
            BtnBeAnbled(true);
        }
        else if (num > 0 && CustomNumText is { } text)
        {
            text.Text = num.ToString();
            Tweens.Steps(text.Object, null, (2, 0.3f), (1, 0.1f));
        }
    }
}

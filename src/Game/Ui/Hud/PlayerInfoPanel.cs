/*
 * Sets up the bar, opens and closes it, and looks up the parts that the rest of the class works
 * on. Init finds the parts, fills the counters, lets HiddenTopUI record its slots and then listens
 * to its changes. Open slides BGImg from Parked to 0 and Close sends it back; a heart that was
 * spent is played when the opening slide has ended. Parts that the template lacks stay null, so
 * code that uses them has to allow for it.
 */
namespace Tobrellan.Game;

/// <summary>The top bar of maps and restaurants. Which counters it shows is decided by <see cref="HiddenTopUI"/> beside it.</summary>
public partial class PlayerInfoPanel : WinBase
{
    const string Common = "Assets/Common/Textures/PropIcons/Icons/Common/";
    /// <summary>
    /// Y offset of BGImg while the bar is closed; 0 is its open place.
    /// </summary>
    const float Parked = 107;

    /// <summary>The counter of an event's currency.</summary>
    public class TemporaryHUDInfo
    {
        public int propID;
        public SceneObject? HUDGo;
        public Image? img;
        public Button? btn;
        public Label? txt;
        public SceneObject? addBtn;
        /// <summary>
        /// The count on screen, from which the next run up starts; the amount owned may be ahead of
        /// it.
        /// </summary>
        public int prePropCount;
    }

    public HiddenTopUI? hiddenTopUI;
    public SceneObject? TouchPad;       // keeps taps from the bar

    public Image? GoldsImg, DiamonsImg, PowerImg, TicketImg, StarImg;
    public Label? GoldsTxt, DiamonsTxt, PowerCountTxt, TicketTxt, StarTxt, RecoveryTimeTxt;
    public Button? GoldsBtn, AddGoldsBtn, DiamonsBGImg, AddDiamonsBtn, PowerBGImg, AddTimeBtn, TicketBtn;
    public SceneObject? powerNoticeTran, Letter, BGImg, BagPos;
    public TemporaryHUDInfo? tempHUDInfo;
    public List<Button> BtnArr = [];
    public bool IsInTheRest;
    public bool isInited;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        // Has to come before the steps below: they read the fields it fills, and silently skip
        // those that are null.
        FindParts();
        ShowCoin(shownGoldCity = PropIcon.OwnGoldCity);
        Show(AddGoldsBtn?.Object.FindComponentInPath<Image>("AdsBubble/bubbleGoldImg"), CoinOf(PropIcon.GoldCity));
        WireButtons();
        ShowCounts();
        ChangeAddTimeBtnStatus(true);
        if (Get<HiddenTopUI>() is { } counters)
        {
            hiddenTopUI = counters;
            counters.ReFreshALl();
            counters.ShowHUD += ShowHUD;
            counters.HideHUD += HideHUD;
        }
        // Collected once: a button made later, such as that of an event counter, is not in the
        // list, and SetInfoBtnsActive does not switch it.
        BGImg?.AllBelow(BtnArr);
        RefreshTempHUDInfo();
        // Lets CheckJumpNumText through, which ignores calls until the labels are in place.
        isInited = true;
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        if (hiddenTopUI is null)
            return;
        hiddenTopUI.ShowHUD -= ShowHUD;
        hiddenTopUI.HideHUD -= HideHUD;
    }

    public override void Open()
    {
        base.Open();
        // The map behind the bar can be dragged.
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
        // Set before the animation is chosen. ShowPower reads it too, and in a restaurant does not
        // hold back the spent heart.
        IsInTheRest = Scenes.Active.Name.Contains("GameScene");
        if (IsInTheRest)
            SlideInAboveKitchen();
        else
            PlayOpenAnimation();
        SetInfoBtnsActive(true);
        SetTouchEnable(true);
        CheckAddGoldsBtnStatus();
        CheckPowerHUDRedNotice(true);
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        if (BGImg is not { Box: { } bar })
            return;
        // Brings an unfinished slide to its end first, so that the test below sees a settled
        // offset and two slides do not fight over the bar.
        Tweens.Kill(BGImg, complete: true);
        // A bar already at 0 does not jump; its slide goes nowhere but still ends in
        // ReduceHeartHandle.
        if (bar.Offset.Y != 0)
            bar.Offset = new Vector2(0, Parked);
        BGImg.OffsetYTo(0, 0.3).OnDone(ReduceHeartHandle);
        After(0.5, CheckShowTheHeartLetter);
    }

    /// <summary>
    /// Differs from PlayOpenAnimation: it starts at Parked even if the bar is in place, does not
    /// look for a letter, and plays the spent heart if IsNeedClickBG is set.
    /// </summary>
    void SlideInAboveKitchen()
    {
        Object.Shown = true;
        if (BGImg is not { Box: { } bar })
            return;
        BGImg.Shown = false;
        After(0.5, () => BGImg.Shown = true);
        Tweens.Kill(BGImg, complete: true);
        bar.Offset = new Vector2(0, Parked);
        BGImg.OffsetYTo(0, 0.3).OnDone(() =>
        {
            if (IsNeedClickBG)
                ReduceHeartHandle();
        });
    }

    public override void Close()
    {
        base.Close();
        if (BGImg is null)
            return;
        Tweens.Kill(BGImg, complete: true);
        BGImg.OffsetYTo(Parked, 0.3).OnDone(() =>
        {
            // It may have been opened again meanwhile.
            if (!IsOpened)
                Object.Shown = false;
        });
    }

    /// <summary>Off: taps on the bar do nothing.</summary>
    public void SetTouchEnable(bool state)
    {
        if (TouchPad.Live() is { } pad)
            pad.Shown = !state;
    }

    public void SetInfoBtnsActive(bool isenable)
    {
        Log.Info($"PlayerInfo btns enable set {isenable}");
        foreach (var button in BtnArr)
            button.Enabled = isenable;
    }

    public void ShowHUD(List<HiddenTopUI.HUDType> types)
    {
        // The list is not read; it is enough that the counters change. Passing true restarts the
        // effects of a visible notice, which HideHUD leaves as they are.
        CheckPowerHUDRedNotice(true);
        CheckAddGoldsBtnStatus();
    }

    public void HideHUD(List<HiddenTopUI.HUDType> types)
    {
        CheckPowerHUDRedNotice(false);
        CheckAddGoldsBtnStatus();
    }

    /// <summary>
    /// Paths start at BGImg, while the table in HiddenTopUI names the same counters with BGImg in
    /// front. Renaming a counter in the template means changing both.
    /// </summary>
    void FindParts()
    {
        BGImg = Child("BGImg");
        BagPos = Child("BagPos");
        GoldsImg = Part<Image>("GoldsBGImg/GoldsImg");
        GoldsTxt = Part<Label>("GoldsBGImg/GoldsTxt");
        GoldsBtn = Part<Button>("GoldsBGImg");
        AddGoldsBtn = Part<Button>("GoldsBGImg/AddGoldsBtn");
        DiamonsImg = Part<Image>("DiamonsBGImg/DiamonsImg");
        DiamonsTxt = Part<Label>("DiamonsBGImg/DiamonsTxt");
        AddDiamonsBtn = Part<Button>("DiamonsBGImg/AddDiamonsBtn");
        DiamonsBGImg = Part<Button>("DiamonsBGImg");
        PowerBGImg = Part<Button>("PowerBGImg");
        PowerImg = Part<Image>("PowerBGImg/PowerImg");
        PowerCountTxt = Part<Label>("PowerBGImg/PowerImg/PowerCountTxt");
        RecoveryTimeTxt = Part<Label>("PowerBGImg/RecoveryTimeTxt");
        AddTimeBtn = Part<Button>("PowerBGImg/AddTimeBtn");
        powerNoticeTran = BGImg?.Child("PowerBGImg/NoticeImg");
        Letter = BGImg?.Child("PowerBGImg/Letter");
        TicketImg = Part<Image>("TicketBGImg/TicketImg");
        TicketTxt = Part<Label>("TicketBGImg/TicketCountTxt");
        TicketBtn = Part<Button>("TicketBGImg");
        StarImg = Part<Image>("StarBGImg/StarImg");
        StarTxt = Part<Label>("StarBGImg/StarCountTxt");
    }

    T? Part<T>(string path) where T : class => BGImg?.FindComponentInPath<T>(path);

    static void Show(Image? image, Sprite? sprite)
    {
        // A sprite that could not be loaded leaves the old picture in place instead of an empty
        // one.
        if (image is not null && sprite is not null)
            image.Sprite = sprite;
    }
}

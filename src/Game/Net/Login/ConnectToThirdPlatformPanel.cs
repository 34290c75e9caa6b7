/*
 * Opens in one of two looks, depending on whether GiftKey is among its parameters. Fill books the
 * gift and keeps its items in BonusItems for the show. With a gift, Close starts the flight
 * instead of closing, and Land does the real closing. Both the animation's end and a timer call
 * Land, and isFlying lets only the first of them through.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Says that a sign-in has worked. The gift for the first one is the player's as it opens, and flies as it closes.</summary>
public class ConnectToThirdPlatformPanel : TopPanel
{
    public const string GiftKey = "ConnectGift";

    const string CityBar = "PlayerInfoPanel";
    const double LongestFlight = 3;

    // From the template
    public Button ConfirmBtn = null!;
    public SceneObject WithGift = null!, WithoutGift = null!;
    public SignInGift Gift = null!;

    public bool isGift;
    public List<BonusItem> BonusItems = [];

    bool isFlying, hadBar;

    static bool IsOnYacht => Scenes.Active.Name.Contains("Home");

    public override void Init()
    {
        base.Init();
        ConfirmBtn.Click.Add(OnConfirmClick);
    }

    public override void Open()
    {
        UIManager.ClosePanel("SettingPanel");
        base.Open();
    }

    protected override void Fill()
    {
        isGift = mParam?.mParams.ContainsKey(GiftKey) == true;
        (WithGift.Shown, WithoutGift.Shown) = (isGift, !isGift);
        if (!isGift)
            return;
        Global.FBPFmanager.SetIsNewLinkFBAccount();
        BonusItems = Global.FBPFmanager.PlayerGetRewardAfterLoginFb();
        Gift.Show();
    }

    public void OnConfirmClick()
    {
        VoiceManager.PlayTouch(true);
        Close();
    }

    public override void Close()
    {
        // A second tap during the flight does nothing. It would otherwise start another flight and
        // find the bar that the first one opened, so hadBar would turn true and the bar would stay
        // open.
        if (isFlying)
            return;
        if (isGift)
            FlyGift();
        else
            base.Close();
    }

    void FlyGift()
    {
        isFlying = true;
        // Remembers whether the bar was there before, so that Land closes only a bar opened here.
        // The yacht counts as having one.
        hadBar = IsOnYacht || UIManager.CheckPanelOpeningByName(CityBar);
        if (!hadBar)
            UIManager.OpenPanel(CityBar);
        UIManager.GetPanelByName(IsOnYacht ? "HomePlayerInfoPanel" : CityBar)?.Get<HiddenTopUI>()?.PanelNameToHidde2("BeginnerGiftDialog");
        AnimationHelp.ShowBonusItemFromTrans(ConfirmBtn.Object, BonusItems, () => this.Live()?.Land());
        // Closes the panel even if the animation does not report its end; whichever call comes
        // later finds isFlying false and returns.
        After(LongestFlight, Land);
    }

    void Land()
    {
        if (!isFlying)
            return;
        // Clearing isGift as well keeps a later Close from starting the flight again.
        isFlying = isGift = false;
        Global.BeginJumpNum(RewardType.Diamond);
        Global.BeginJumpNum(RewardType.Gold);
        base.Close();
        if (!hadBar)
            UIManager.ClosePanel(CityBar);
    }
}

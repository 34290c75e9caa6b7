/*
 * Runs the buttons of the hall and decides what the shop button does in each phase of a festival.
 * With a second or more left it counts down and opens the shop; after that, until the shop times
 * out, it offers the exchange panel; then the button goes and the sign comes. Initialize must
 * follow the room's own Initialize, since ShowBreak reads what the centrepiece wears. The floor
 * buttons fold out of one menu, whose state IsFlexible also steers the hall's GoBack.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>The buttons of the festival hall: out to the map, to the floors, and to the shop of decorations.</summary>
public sealed class ActivityHomeMenuPanel : Component
{
    const int Floors = 3, ShopCode = 5;

    public Button eixtBtn = null!, flexibleBtn = null!;
    public SceneObject flexibleTran = null!, yachtDecoShopBtn = null!;
    public Countdown yachtDecoLeftTime = null!;
    public SceneObject yachtDecoLeftTime2 = null!;
    public SceneObject Sign = null!;   // says that no festival runs
    public bool IsFlexible;

    /// <summary>The panel of the running festival's shop; null where it has none.</summary>
    public static string? ShopName => (FestivalType)Festival.GetFestivalID() switch
    {
        FestivalType.Christmas => ChristmasYachtDecoShop,
        FestivalType.Valentine => ValentineYachtDecoShop,
        FestivalType.Easter => EasterYachtDecoShop,
        _ => null,
    };

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    /// <summary>
    /// No touch at all passes too; only a second finger blocks the ways out.
    /// </summary>
    static bool IsOneFinger => Touches.All.Count <= 1;
    static int HighestFloor => GetFloorIndexByRoomId(HomeSceneManager.LastUnlockedRoom);
    /// <summary>
    /// Cut to whole seconds and worked out anew at each use: 0.9 seconds left gives 0, which counts
    /// as over.
    /// </summary>
    static double SecondsLeft => Math.Truncate((Festival.GetFestivalEndTime() - Global.GetServerTimeUtc()).TotalSeconds);

    public void Initialize()
    {
        CheckYachtDecoShopBtn();
        InitTierBtn();
        ShowBreak(Festival.CheckYachtDecoShopTimeOut());
    }

    /// <summary>Between two festivals a little stage and a sign tell what the hall waits for.</summary>
    void ShowBreak(bool isBreak)
    {
        Sign.Shown = isBreak;
        var pedestal = ActivityHomeManager.instance?.roomManager.Items.Child("Room/centrepiece");
        // usingSkinID is the saved look, not one that is being tried on.
        pedestal?.Child("Stage")?.Shown = isBreak && pedestal.Get<ActivityYachtItem>()!.usingSkinID == ActivityYachtData.EverydaySkin;
    }

    public void CheckTutorial(SceneObject? target)
    {
        if (target is not null)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterHomeScene, ShopCode, target);
    }

    // The shop

    void CheckYachtDecoShopBtn()
    {
        if (Festival.CheckYachtDecoShopTimeOut())
            return;
        yachtDecoShopBtn.Shown = true;
        RefreshDecoShopLeftTime(SecondsLeft);
        if (SecondsLeft >= 1)
        {
            yachtDecoLeftTime.Over.Add(() => RefreshDecoShopLeftTime(0));
            yachtDecoLeftTime.Ask(static () => SecondsLeft, GetActivityRemainTimeTxt);
            OpenDecoShopPanel();
        }
        else if (Festival.isFirstEnterYacht)
        {
            // Lowered so that the exchange panel opens by itself once; later it waits for the
            // button.
            Festival.isFirstEnterYacht = false;
            OpenAllExchangePanel();
        }
    }

    // The festival may have ended since the player came in.
    public void OnShopBtnClick()
    {
        if (Festival.CheckYachtDecoShopTimeOut())
            HideShopObj();
        else if (SecondsLeft >= 1)
            OpenDecoShopPanel();
        else
            OpenAllExchangePanel();
    }

    public void RefreshDecoShopLeftTime(double sec) => (yachtDecoLeftTime.Object.Shown, yachtDecoLeftTime2.Shown) = (sec > 0, sec <= 0);

    public void OpenDecoShopPanel()
    {
        // A festival without a shop leaves before dragging is shut off, or the hall would stay
        // stuck with no panel to close.
        if (ShopName is not { } shop)
            return;
        ActivityHomeManager.instance?.SetTouchState(false);
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(shop);
    }

    public void OpenAllExchangePanel() => UIManager.OpenPanel(CommonDefine.Common.ActivityYachtAllExchangePanel);

    public void HideShopObj()
    {
        ShowBreak(true);
        yachtDecoShopBtn.Shown = false;
        yachtDecoLeftTime.Stop();
    }

    // Ways out

    void InitTierBtn()
    {
        // This loop only unlocks: with HighestFloor 2, Tier1 and Tier2 open and Tier3 is left as
        // it was. Math.Min keeps a higher floor from asking for a fourth button.
        for (var floor = 1; floor <= Math.Min(Floors, HighestFloor); floor++)
        {
            flexibleTran.Child($"Tier{floor}Btn/Icon")!.Get<Image>()!.Effect = null;
            flexibleTran.Child($"Tier{floor}Btn/Lock")!.Shown = false;
        }
    }

    public void OnFlexibleBtnClick()
    {
        VoiceManager.PlayOpenMenu(true);
        IsFlexible = !IsFlexible;
        // A quick second press stops the running tween and turns the menu back from the size it
        // has reached.
        Tweens.Kill(flexibleTran);
        flexibleTran.ScaleTo(IsFlexible ? 1 : 0, 0.2);
    }

    public void ChangeFloorScene(int floorIndex)
    {
        if (!IsOneFinger)
            return;
        // A locked floor gives no jump: with HighestFloor 2, a press on 3 only makes the sound and
        // folds the menu.
        if (HighestFloor >= floorIndex)
            Global.JumpSceneToHome(floorIndex);
        VoiceManager.PlayTouch(true);
        OnFlexibleBtnClick();
    }

    public void OnExitHomeBtnClick()
    {
        if (!IsOneFinger)
            return;
        VoiceManager.PlayTouch(true);
        Global.JumpToLastSelectCity(false);
    }
}

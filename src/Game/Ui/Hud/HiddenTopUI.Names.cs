/*
 * Decides which counters stand above a panel or scene, by its name. PanelNameToHidde2 handles the
 * names that depend on the game's state or open a menu as well, and leaves the rest to WantedBy,
 * which tries two name patterns and then the table. MakeRoomFor asks WantedBy too, but just sends
 * counters away. In both, an empty list means no counters, while null means an unknown name and
 * changes nothing.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What is shown above which panel or scene.
public partial class HiddenTopUI
{
    const int FlipCardCoin = 102101;
    const float LuckyWheelMultiX = -550;

    /// <summary>
    /// A name may stand in one row only, the hub entries included: a repeated one makes Table throw
    /// while the class is being initialized. Names are parted by a single space.
    /// </summary>
    static readonly Dictionary<string, HUDType[]> byName = Table(
    [
        .. HubEntries.Everything.Select(static entry => entry.Above).OfType<(HUDType[], string)>(),
        ([Gold, Diamond, Power], "UnlockBuildingAdsDialog ShopPanel GiftRewardsAnim DailyRewardPanel MailBoxPanel"),
        ([], "PassedLevelDialog"),
        ([], "RemoteGiftShopPanel NoticeExDialog NoticeLeDialog OneTimeGiftPanel WeekendGiftPanel NewGiftShopCommonPanel2"),
        ([Gold, Diamond, Star], "GameWinPanel"),
        ([Gold, Diamond], "WatchAdsRewardsPanel NoticeGiftDialog BeginnerGiftDialog SlotMachineDialog"),
        ([Diamond, Power], "EnergyBuyPanel GuildMainPanel RemindToLogFaceBookPanel"),
        ([Gold, Ticket], CommonDefine.Common.HomeTaskAdsDialog),
        ([Diamond], "PurchaseItemDialog LevelSelectEnterBuyItemPanel AdsDialog HomeItemSkinDialog RestaurantBuyPropPanel WaitFinishPanel"),
        ([Power], "FacebookFriendDialog SendEnergyPanel"),
        ([Gold], "ExchangeCurrencyDialog"),
        ([Ticket], "TaskDialog"),
        ([], "GameScene HomePetReplaceDialog GameProgressReplaceDialog DeleteConfirmationPanel DeleteTipsPanel SaveProgressPanel SignInSheet ShareSheet ConnectToFaceBookPanel ConnectToApplePanel LevelSelectPanel SettingPanel PersonalInfoDialog ModifyNameDialog NewAvatarNoticeDialog AboutPanel WebPagePanel RateDialog MaxEnergyDialog BackpackPanel CongratulatePassedLevel LockBuildingDialog DFinderPanel LeaderBoardDialog DianosMesDialog AchievementPanel PauseBgPanel GameFailPanel"),
    ]);

    /// <summary>Shows what this panel, or this kind of scene, wants. Other names change nothing.</summary>
    public void PanelNameToHidde2(string PanelName)
    {
        var festival = FestivalActivityData.Instance;
        // These cases come before the table, so a name that has both is settled here.
        switch (PanelName)
        {
            case "ActivityMap":
                // With a festival on in the selected world, its currency is shown in the
                // Multifarious counter beside the other two; without one, the plain pair is
                // enough.
                if (festival.CheckShowMultiHUD_ActivityScene(PlayerRuntimeData.PlayerSelectedWorld))
                    ChoseImgIncludeSpecial(festival.GetActivityCurrency(), Diamond, Power, Multifarious);
                else
                    ChoseImgByType(Diamond, Power);
                UIManager.OpenPanel("MenuPanel", null, null, false, true);
                break;
            case "City":
                ChoseImgByType(Gold, Diamond, Power, Ticket, Star);
                UIManager.OpenPanel("MenuPanel", null, null, false, true);
                // The city also brings its side bars back in; they may have been slid out before.
                CityScenceActivityPanel(true);
                break;
            case "Home":
                ChoseImgByType(Gold, Diamond, Power, Ticket);
                UIManager.OpenPanel("HomeMenuPanel", null, null, false, true);
                break;
            // On other levels the guard fails and the name falls through to the default, where the
            // table gives gold, diamonds and stars.
            case "GameWinPanel" when GameModeBase.LevelInfo?.levelType == (int)LevelType.LT_ActivityMap:
                ChoseImgByType(Diamond);   // no stars are won there, and their counter would hide the emblem
                break;
            case "LuckyWheelPanel":
                ShowAboveLuckyWheel(festival);
                break;
            case "ActivityFlipCardPanel":
                ChoseImgIncludeSpecial(FlipCardCoin, Gold, Diamond, Power, Multifarious);
                break;
            case "ChristmasTaskPanel":
                ChoseImgIncludeSpecial(festival.GetActivityCurrency(0), Gold, Diamond, Multifarious);
                break;
            case "ChristmasYachtDecoShop" or "ValentineYachtDecoShop" or "EasterYachtDecoShop":
                // At home these shops leave the counters as they are. Elsewhere the first letter
                // picks the festival's currency: C gives 0, V gives 1, and the one name left, with
                // E, gives 3.
                if (!isHome)
                    ChoseImgIncludeSpecial(festival.GetActivityCurrency(PanelName[0] switch { 'C' => 0, 'V' => 1, _ => 3 }), Diamond, Multifarious);
                break;
            default:
                // An empty list passes this test, so PassedLevelDialog clears the bar, while a
                // name found nowhere leaves it alone.
                if (WantedBy(PanelName) is { } types)
                    ChoseImgByType(types);
                break;
        }
    }

    /// <summary>A panel or scene comes into sight: the counters that it does not want leave before they can cover it.</summary>
    public void MakeRoomFor(string panelName)
    {
        if (WantedBy(panelName) is not { } wanted)
            return;
        foreach (var (type, counter) in HUDPairsDic)
        {
            // Counters that are wanted but not yet in sight aren't brought in here;
            // PanelNameToHidde2 does that.
            if (Array.IndexOf(wanted, type) < 0)
                SendAway(counter);
        }
    }

    /// <summary>
    /// The patterns cover names with changing endings: DeviceUpgradePanel_3 gets gold and diamonds
    /// without a row of its own. They are tried before the table.
    /// </summary>
    static HUDType[]? WantedBy(string panelName) =>
        panelName.Contains("DeviceUpgradePanel_") || panelName.StartsWith("DailyTaskDialog", StringComparison.Ordinal)
            ? [Gold, Diamond]
            : byName.GetValueOrDefault(panelName);

    void ShowAboveLuckyWheel(FestivalActivityData festival)
    {
        if (!festival.CheckShowMultiHUD_LuckyWheelPanel())
        {
            ChoseImgByType(Gold, Diamond, Power);
            return;
        }
        if (isRestauant)
        {
            // The counter is moved and its stored position set alike, before the counters are
            // chosen, so that both hold the same x.
            SetX(Multifarious, LuckyWheelMultiX);
            multiAnpos.X = LuckyWheelMultiX;
        }
        ChoseImgIncludeSpecial(festival.GetActivityCurrency(), Gold, Diamond, Power, Multifarious);
    }

    /// <summary>
    /// Gives each name in a row the same array, not a copy, so a change to one panel's list would
    /// change the whole row.
    /// </summary>
    static Dictionary<string, HUDType[]> Table(params (HUDType[] Types, string Names)[] rows)
    {
        var table = new Dictionary<string, HUDType[]>();
        foreach (var (types, names) in rows)
        {
            foreach (var name in names.Split(' '))
                table.Add(name, types);
        }
        return table;
    }
}

/*
 * Gives events and offers a method each that queues what they have to show on the map. Many pass a
 * button's name to OpenItself, which queues the arrivals that HubEntries lists for it. Others
 * leave the decision to their own manager, and two introductions are checked here and queued as
 * panels by name. The methods don't call one another, so the order in which things are queued is
 * the order in which the caller asks. PutCityLevelBack stands apart and restores the chosen level
 * after an event's level.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game;

// What events and offers open by themselves, each by its own name. Their records know what is due.
public partial class MainSceneManager
{
    // Contests, which queue their own results
    public void CheckAutoShowActPanel() => EventStateManager.Instance.AutoShowActivityPanel();

    // Events
    public void CheckAutoOpenActivityGuildTournamentResult() => GuildTournamentEnter.QueueResult();
    /// <summary>
    /// Apart from the result, so that a caller can ask for either one alone.
    /// </summary>
    public void CheckAutoOpenActivityGuildTournamentNotify() => GuildTournamentEnter.QueueNotice();
    public void CheckAutoShowBattlePassNoticeDialog() => BattlePassActivity.Instance.QueueNotice();
    public void CheckAutoShowBattlePassDialog() => BattlePassActivity.Instance.QueuePrizes();
    /// <summary>
    /// Goes by its button's arrivals, unlike the two battle pass calls above, which ask
    /// BattlePassActivity.
    /// </summary>
    public void CheckAutoOpenBattlePassDoubleWinPanel() => OpenItself(HubEntries.WinDouble);
    public void CheckAutoShowFestivalNoticeDialog() => FestivalActivityData.Instance.QueueNotice();
    public void CheckAutoShowActivityDecoYachtShopNoticePanel() => OpenItself(HubEntries.YachtDecoShop);
    public void CheckAutoShowFlipCardPanel() => OpenItself(HubEntries.FlipCard);
    public void CheckAutoShowChallengePanel() => OpenItself(HubEntries.Challenge);
    public void CheckAutoStockExchangePanel() => OpenItself(HubEntries.Stocks);
    /// <summary>
    /// Queues the arrivals of the Burger button; the first panel of the same event has its own
    /// check in CheckAutoShowBurgerIntroduceDialog.
    /// </summary>
    public void CheckAutoShowDuvedeDevivPanel() => OpenItself(HubEntries.Burger);
    public void CheckAutoShowGreenHousePanel() => OpenItself(HubEntries.GreenHouse);
    public void CheckAutoOpenPuzzleActivityPanel() => OpenItself(HubEntries.Puzzle);
    public void CheckAutoShowChristmasSignPanel() => OpenItself(HubEntries.Advent);
    public void CheckAutoOpenWatchAdsPanel() => OpenItself(HubEntries.WatchAds);

    // Offers
    public void CheckAutoOpenGrowthPackage() => OpenItself(HubEntries.Growth);
    public void CheckAutoOpenFirstChargeGiftPackPanel() => OpenItself(HubEntries.FirstCharge);
    public void CheckAutoOpenFortuneWheelPackPanel() => OpenItself(HubEntries.FortuneWheel);
    public void CheckAutoOpenMixGiftPackPanel() => OpenItself(HubEntries.MixGift);
    public void CheckAutoOpenRemoveAdsPack() => OpenItself(HubEntries.RemoveAds);
    public void CheckAutoOpenDoubleDiamondIntroducePanel() => OpenItself(HubEntries.DoubleDiamonds);

    // Introductions that other code asks for

    public void CheckAutoShowBurgerIntroduceDialog()
    {
        if (DuvedeDevivDataMgr.Instance.CheckIsNeedAutoOpenIntroducePanel())
            Queue("DuvedeDevivEventFirstPanel");
    }

    public void CheckAutoOpenLuckyWheel()
    {
        // The parameter goes along with the panel, which can tell by it that it was opened as a
        // notice only.
        if (DmJackpotLuckyWheel.JackpotLuckyWheelManager.CheckNeedShowNotice())
            Queue(CommonDefine.Common.LuckyWheelIntroducePanel, new UIParam().SetSingParam("justForNotice", true));
    }

    /// <summary>
    /// Arrivals are queued in the order of their array. An empty one queues nothing, but a null one
    /// would throw, so a button needs an array even without arrivals.
    /// </summary>
    static void OpenItself(string button) => Array.ForEach(HubEntries.Of(button).Arrivals, static arrival => arrival.Queue());

    // Levels of these events change what the kitchens' tables answer, as long as one is chosen.
    internal static void PutCityLevelBack(LevelType played, LevelInfo? before)
    {
        // Another level chosen in the meantime has a different type and is kept. Without a level
        // from before, the event's level stays chosen.
        if (PlayerRuntimeData.LevelInfo?.levelType == (int)played && before is not null)
            PlayerRuntimeData.LevelInfo = before;
    }
}

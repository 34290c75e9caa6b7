using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Each looks whether its panel is due and queues it.
public partial class MainSceneManager
{
    public void CheckAutoOpenActivityGuildTournamentResult() => GuildTournamentSystem.GuildTournamentEnter.QueueResult();
    public void CheckAutoShowActPanel() => EventStateManager.Instance.AutoShowActivityPanel();

    public void CheckAutoShowChallengePanel() => OpenItself(HubEntries.Challenge);
    public void CheckAutoStockExchangePanel() => OpenItself(HubEntries.Stocks);
    public void CheckAutoShowDuvedeDevivPanel() => OpenItself(HubEntries.Burger);
    public void CheckAutoShowGreenHousePanel() => OpenItself(HubEntries.GreenHouse);
    public void CheckAutoOpenPuzzleActivityPanel() => OpenItself(HubEntries.Puzzle);

    static void OpenItself(string button) => HubEntries.Of(button).OpenItself!();

    /// <summary>Once, and not before the player knows the button that leads to it.</summary>
    public void CheckAutoShowChristmasSignPanel()
    {
        if (ChristmasSign.ChristmasSignMgr.Instance.CheckIsOpenAct() && !MultiPanelCtrl.Instance.CheckPanelHaveAutoOpened(CommonDefine.Common.ChristmasSignPanel)
            && PlayerRuntimeData.IsOptionalBegginerGuideFinished(HubEntries.Of(HubEntries.Advent).Lesson))
            Queue(CommonDefine.Common.ChristmasSignPanel);
    }

    public void CheckAutoOpenFortuneWheelPackPanel()
    {
        var wheel = FortuneWheelActivity.Instance;
        if (!wheel.IsNeedAutoShow || !wheel.CheckActivityActive())
            return;
        wheel.IsNeedAutoShow = false;
        Queue(FortuneWheelActivity.FORTUNE_WHEEL_PANEL_NAME);
    }

    public void CheckAutoOpenLuckyWheel()
    {
        if (DmJackpotLuckyWheel.JackpotLuckyWheelManager.CheckNeedShowNotice())
            Queue(CommonDefine.Common.LuckyWheelIntroducePanel, new UIParam().SetSingParam("justForNotice", true));
    }

    /// <summary>What the passes of an event still held when it ended.</summary>
    public void CheckAutoShowLateGifts()
    {
        var festival = FestivalActivityData.Instance;
        if (festival.CheckIfMapTimeOut())
            festival.PayWhatWaits();
        if (festival.TakeLateGifts() is { Count: > 0 } gifts)
            Queue("RewardsPanel", new UIParam().SetSingParam("ids", gifts.ConvertAll(static goods => goods.Id)).SetSingParam("counts", gifts.ConvertAll(static goods => goods.Count)));
    }

    /// <summary>Once in a run it tells of the event that has begun.</summary>
    public void CheckAutoShowFestivalNoticeDialog()
    {
        var festival = FestivalActivityData.Instance;
        var (folder, panel) = (festival.GetActivityMapFolderPath(), festival.GetIntroducePanelName());
        if (!festival.CheckShowFestivalNoticeDialog() || !AssetsManager.IsExistActivityMapABs() || !AssetsManager.CheckAssetExist($"{folder}{panel}.prefab"))
            return;
        festival.showFestivalNotice = false;
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(panel, folder, null, null, -1);
    }

    public void CheckAutoShowActivityDecoYachtShopNoticePanel()
    {
        var festival = FestivalActivityData.Instance;
        if (!festival.showFestivalYachtShopNotice || festival.CheckYachtDecoShopTimeOut())
            return;
        festival.showFestivalYachtShopNotice = false;
        Queue("ActivityDecoYachtShopNoticePanel");
    }

    // Levels of these events change what the kitchens' tables answer, as long as one is chosen.
    internal static void PutCityLevelBack(LevelType played, LevelInfo? before)
    {
        if (PlayerRuntimeData.LevelInfo?.levelType == (int)played && before is not null)
            PlayerRuntimeData.LevelInfo = before;
    }
}

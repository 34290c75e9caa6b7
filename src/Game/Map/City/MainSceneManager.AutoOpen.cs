namespace Tobrellan.Game;

// Each looks whether its panel is due and queues it.
public partial class MainSceneManager
{
    [Pending] public void CheckAutoShowChristmasSignPanel() { }
    [Pending] public void CheckAutoOpenFortuneWheelPackPanel() { }
    public void CheckAutoOpenActivityGuildTournamentResult() => GuildTournamentSystem.GuildTournamentEnter.QueueResult();
    public void CheckAutoShowActPanel() => EventStateManager.Instance.AutoShowActivityPanel();
    [Pending] public void CheckAutoShowChallengePanel() { }
    [Pending] public void CheckAutoStockExchangePanel() { }
    [Pending] public void CheckAutoShowDuvedeDevivPanel() { }
    [Pending] public void CheckAutoShowGreenHousePanel() { }
    [Pending] public void CheckAutoOpenPuzzleActivityPanel() { }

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
        if (festival.showFestivalYachtShopNotice && !festival.CheckYachtDecoShopTimeOut())
            festival.showFestivalYachtShopNotice = !Queue("ActivityDecoYachtShopNoticePanel");
    }
}

using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

public partial class MainSceneManager
{
    /// <summary>A house appears, or is being opened.</summary>
    public bool IsOpeningBuilding => buildings.Exists(static building => building.isAnimPlaying);

    /// <summary>A level's panel will open by itself on this arrival.</summary>
    public static bool IsLevelOfferDue =>
        Global.IsPauseClickReturenMainCity || Global.IsNeedOpenLevelPanel || (HasJustWon && GameModeBase.LevelInfo?.IsCityLevel() == true);

    /// <summary>The star has landed and the prize has flown: the next level's panel opens by itself.</summary>
    public void CheckOpenPanelAfterGameWin()
    {
        // The very first level is played before the map is seen: its key lands while the ship still comes in.
        if (ShipIsMoving && PlayerRuntimeData.PlayerCanSelectShopType() == 1)
        {
            Run(OpenPanelWhenMoored());
            return;
        }
        if (Global.IsCityCameraMoving || ShipIsMoving || BeginnerGuideManager.IsTutorialOpening
            || PlayerRuntimeData.GameResult != PlayerRuntimeData.EGameResult.GameWin)
            return;
        if (IsOpeningBuilding)
            return;     // the player was quicker than the key: the opening ends at its own level
        if (Global.IsWantGetTicket)
        {
            OpenLevelPanelForTickt();
            return;
        }
        if (PlayerRuntimeData.CanSelectWorld() != CurrentCityID || PlayerRuntimeData.PlayerCanSelectShopType() != PlayerRuntimeData.LevelRegion)
            return;
        var queue = MultiPanelCtrl.Instance;
        var isFree = queue.IsCheckAutoOpenQueue && !queue.IsNeedAddQueue() && !PlayerRuntimeData.sIsNoticeAchi;
        var level = NextLevelAfterWin();
        if (level > 0 && !BringsUnseenBooster(level))
            UIManager.CheckOpenLevelPanel(level, !isFree);
    }

    IEnumerator<Wait> OpenPanelWhenMoored()
    {
        yield return Wait.Until(static () => !ShipIsMoving && !Global.IsCityCameraMoving);
        CheckOpenPanelAfterGameWin();
    }

    public void OpenLevelPanelForTickt()
    {
        if (GetContainsTicketLevel() is > 0 and var level)
            UIManager.CheckOpenLevelPanel(level, false);
    }

    // Within its ten levels the player goes on to the next one with stars to win; with the last of them passed, to a key.
    static int NextLevelAfterWin()
    {
        var last = (PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true) + 9) / 10 * 10;
        if (PlayerRuntimeData.GetCityLevelStatus(last) >= (int)ELevelStatus.LS_Passed1)
            return PlayerRuntimeData.PlayerBlueBtnLevel;
        for (var level = PlayerRuntimeData.PlayerSelectedLevel + 1; level < last; level++)
        {
            if (PlayerRuntimeData.GetCityLevelStatus(level) <= (int)ELevelStatus.LS_Passed2)
                return level;
        }
        return last;
    }

    // Its bubble wants a tap first.
    bool BringsUnseenBooster(int level) => LevelBtn.BoosterWaitingAt(CurrentCityID, level) is not null;
}

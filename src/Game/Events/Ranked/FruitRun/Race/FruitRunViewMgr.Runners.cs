/*
 * Fills the lanes from the two sets of player data in FruitRunActivity, the previous and the
 * current one. StartRace shows the previous ranks and scores, and after the opening time
 * ShowScoreChangeAni sends those whose score differs to their current place. The last to arrive
 * calls ShowNewRanks, which ends in StartTutorial; with nobody to move, the lesson is asked for at
 * once. ShowSettlementPanel skips the run and puts up the current data with the podium.
 */
namespace Tobrellan.Game;

// Who runs where: first as the player saw them last, then to where they are now.
public partial class FruitRunViewMgr
{
    const float InfoGap = 0.2f;

    void StartRace()
    {
        ShowPlayerInfoAndRankInfo(FruitRunActivityStatus.IsAcitve);
        for (var lane = 0; lane < Runners; lane++)
        {
            // A lane without data keeps the state InitComponent gave it.
            if (Race.GetPlayerDataByTrackIndex(lane, previousData: true) is not { } runner)
                continue;
            pops[lane].Child("Own")!.Shown = runner.id == Race.SelfPlayFabID;
            playerCtrList[lane].ShowInCompetitionPanel(runner.playerIndex, runner.score, null);
        }
        foreach (var track in tracksList)
            track.SetTrackImageMoveSpeed(1);
        After(OPEN_ANI_TOTAL_LENGTH, ShowScoreChangeAni);
    }

    void ShowSettlementPanel(FruitRunActivityStatus status)
    {
        ShowOnly(settlementPanelTr, isMoving: false);
        ShowPlayerInfoAndRankInfo(status);
        for (var lane = 0; lane < Runners; lane++)
        {
            if (Race.GetPlayerDataByTrackIndex(lane, previousData: false) is not { } runner)
                continue;
            pops[lane].Child("Own")!.Shown = false;
            playerCtrList[lane].ShowInSettlementPanel(runner.playerIndex, runner.score, isOnPodium: runner.rank <= FruitRunResultUiCtr.TOP3);
        }
        resultCtr.Show(rewardsList);
        VoiceManager.PlayFruitRunResuitPanelBgMusic();
    }

    void ShowPlayerInfoAndRankInfo(FruitRunActivityStatus status)
    {
        // A race starts from the previous data and the settlement from the current. Only a race
        // passes the board on, as SetRank brings out a gift only when it gets one.
        var isRacing = status == FruitRunActivityStatus.IsAcitve;
        for (var lane = 0; lane < tracksList.Count; lane++)
        {
            // Lanes past the player count get null and still pass through SetTrackImById, so they
            // are drawn with ordinary ground.
            var runner = lane < Runners ? Race.GetPlayerDataByTrackIndex(lane, previousData: isRacing) : null;
            tracksList[lane].SetTrackImById(runner?.id, lane);
            if (runner is null)
                continue;
            tracksList[lane].SetRank(runner.rank, isRacing ? rewardsList : null);
            // The infos come in one after the other: lane 0 has no delay, lane 3 waits 3 * 0.2 =
            // 0.6.
            playerInfoCtrList[lane].SetPlayerInfo(runner, delay: lane * InfoGap);
        }
    }

    /// <summary>Those who gained ground run to where they are now. When all have arrived, the ranks follow.</summary>
    public void ShowScoreChangeAni()
    {
        // The movers are fetched before the previous data is brought up to date, because they are
        // found by the difference between the two.
        var movers = Race.GetPlayerDataListOfDiffentScore();
        Race.UpdatePreviousPlayerData();
        // Starts at the number of movers and drops by one per arrival, so with three movers the
        // third callback brings the new ranks.
        var running = movers.Count;
        foreach (var mover in movers)
        {
            var track = tracksList[mover.trackIndex];
            track.ShowAccelerateImage(true);
            playerCtrList[mover.trackIndex].QuiklyRun(mover.score, () =>
            {
                track.ShowAccelerateImage(false);
                if (--running == 0)
                    ShowNewRanks();
            });
        }
        // Without movers no callback will come, so the lesson is started from here and the ranks
        // stay as StartRace set them.
        if (running == 0)
            StartTutorial();
    }

    void ShowNewRanks()
    {
        for (var lane = 0; lane < Runners; lane++)
        {
            if (Race.GetPlayerDataByTrackIndex(lane, previousData: false) is { } runner)
                tracksList[lane].SetRank(runner.rank, rewardsList);
        }
        StartTutorial();
    }

    /// <summary>The lesson points at the player's own runner and at the first prize, wherever they are.</summary>
    public void StartTutorial()
    {
        var own = Race.GetSelfTrackIndex();
        // The spots below need a lane with the player's own runner and someone on rank 1; without
        // them, or with the panel closed or the closing tip up, there is nothing to point at.
        if (!IsOpened || isShowCloseTipPanel || own >= Runners || Race.GetPlayerDataByRank(1) is not { } first)
            return;
        runnerSpot.Position = playerCtrList[own].Middle;
        scoreSpot.Position = playerCtrList[own].ScorePlace;
        packageSpot.Position = tracksList[first.trackIndex].packageBtnctr.Object.Position;
        BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.EnterPanel, TutorialID);
    }
}

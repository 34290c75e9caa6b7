/*
 * Plays two seasons through the real screen, step by step. Begin starts a season, wins points up
 * to a stage and opens the pass; the steps then tap, wait and check. The order matters, as each
 * step goes on from the screen the one before has left.
 */
namespace Tobrellan.Game;

/// <summary>Seasons as nobody meets them one after the other: an old one with a single ticket, then one with two, nearly done.</summary>
public sealed class SeasonStage : Stage
{
    static BattlePassActivity Pass => BattlePassActivity.Instance;

    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 25));
        Step("a season with one ticket", () => Begin(40, stage: 6));
        Expect("its screen", () => UIManager.CheckPanelOpeningByName("BattlePassDialogEvent_40"), true);
        Step("a gift behind the ticket", () => Tap("Stage7/Ticket"));
        Step("buy the ticket", () =>
        {
            // Longer than the five seconds a PassTip bubble stays before it closes itself.
            Seconds(6);
            Tap("GoldTicket");
            Seconds(1);
            Tap("Offer/BuyBtn");
            StoreStand.Answer(Run);
        });
        Expect("it is there", () => Pass.Owns(PassTrack.Plain), true);
        Step("a season with two tickets", () =>
        {
            StoreStand.ReadReceipt(Run);
            UIManager.ClosePanel("BattlePassDialogEvent_40");
            Seconds(20);
            Begin(108, stage: 22);
        });
        Step("a box", () =>
        {
            Tap("Stage25/Golden");
            Seconds(1);
        });
        Step("how points are won", () =>
        {
            Seconds(6);
            Tap("Top/BasicInfo");
            Seconds(1);
        });
        Step("how it works", () =>
        {
            Tap("Views/Points");
            Seconds(1);
            Tap("Above/HelpBtn");
            Seconds(1);
        });
        Step("win on", () =>
        {
            Tap("Views/Help");
            Seconds(1);
            Tap("Above/CloseBtn");
            Seconds(1);
            // Won while the screen is closed, so that the next opening has two new stages to show.
            Reach(24);
            SeasonStand.Open();
            Seconds(4.6);
        });
        Step("new stages", () => Seconds(8));
    }

    void Begin(int season, int stage)
    {
        SeasonStand.Begin(season);
        // The points depend on the season's stage table, so it must be this season that is loaded.
        Until(() => Pass.isInited && PlayerRuntimeData.GetBattlePassDataEventType() == season);
        Reach(stage);
        // Comes after Reach, so it takes in the points just won.
        Pass.UpdateLastSumScore();
        SeasonStand.Open();
        Seconds(2);
    }

    /// <summary>
    /// Wins only the difference: with 320 points and a stage at 500, that is 180. The stage must
    /// exist.
    /// </summary>
    static void Reach(int stage) => SeasonStand.Win(Pass.GetSeasonRewardInfoByID(stage)!.score - Pass.GetSumScore());
}

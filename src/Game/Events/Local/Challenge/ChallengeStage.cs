/*
 * Plays the challenge through from progress 4 in region 14: it wins level 5, spins that
 * checkpoint's wheel, wins the remaining levels and takes the final chest. Each step builds on the
 * state that the one before it left, so their order matters. Levels are won by calling the
 * activity directly, and the panel is closed and reopened around that.
 */
namespace Tobrellan.Game;

/// <summary>A checkpoint is won: its wheel opens by itself, for nothing and then for an ad.</summary>
public sealed class ChallengeStage : Stage
{
    const int Sushi = 14;

    static RestaurantChallengeActivity Challenge => RestaurantChallengeActivity.Instance;

    protected override void Play()
    {
        Step("look at the challenge", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            WeeklyEventStand.BeginChallenge(Sushi, progress: 4);
            UIManager.OpenPanel(RestaurantChallengeActivity.PANEL_NAME);
            Seconds(2);
        });
        Step("look at the next level", () =>
        {
            Tap("Buttons/PlayBtn");
            Seconds(1.5);
        });
        Expect("level", () => (PlayerRuntimeData.LevelInfo!.region, PlayerRuntimeData.LevelInfo.lvl), (Sushi, 5));
        Step("win it", () =>
        {
            Tap("LevelSelectInfo/View/LevelSelectExitBtn");
            Seconds(1);
            // The panel reads progress when it is filled, so it is closed before the win and
            // opened again after it.
            UIManager.ClosePanel(RestaurantChallengeActivity.PANEL_NAME);
            Seconds(1);
            Challenge.SetProgress(true);
            // Comes after SetProgress, because it pays for the level that Progress now names, and
            // it records 5 as the best progress.
            Challenge.GetLevelWinRewards();
            UIManager.OpenPanel(RestaurantChallengeActivity.PANEL_NAME);
            Seconds(1.3);
        });
        Step("see the wheel", () => Seconds(2));
        Step("spin it", () =>
        {
            Tap("TurntablePanel/StopBtn");
            Seconds(4.2);
        });
        // The click on the stop button records the spin before the wheel turns, so the count is
        // already 1.
        Expect("spins", () => Challenge.GetCheckPointState(5), 1);
        Step("see the other prizes", () => Seconds(5));
        Step("win all levels", () =>
        {
            Tap("TurntablePanel/CloseBtn");
            Seconds(1);
            UIManager.ClosePanel(RestaurantChallengeActivity.PANEL_NAME);
            Seconds(1);
            // Progress is read once at the start: from 5, the loop makes ten calls and reaches 15.
            for (var level = Challenge.Progress; level < 15; level++)
                Challenge.SetProgress(true);
            UIManager.OpenPanel(RestaurantChallengeActivity.PANEL_NAME);
            Seconds(2);
        });
        Step("take the great chest", () =>
        {
            Tap("MainPanel/RewardBox");
            RewardsStand.TapAway(Run);
            Seconds(1);
        });
        // Tapping the box marks the reward as claimed, and from then on GetFinalRewards gives
        // null.
        Expect("it is taken", () => Challenge.GetFinalRewards() is null, true);
    }
}

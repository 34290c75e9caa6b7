/*
 * Plays the achievement flow from start to end and checks it: two events raise badges, a tap on
 * one leads to the panel, and the reward is claimed there. Each step builds on the state left by
 * the one before, so their order matters. The pauses give the animations time to finish before the
 * next tap or check.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>An achievement from its badge on the map to its reward.</summary>
public sealed class AchievementsStage : Stage
{
    const string Panel = "AchievementPanel", FirstRow = $"{Panel}/BG/AchievementBG/Kitchen/Content/0/Body";

    int diamonds;

    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 12));
        Step("reach two", () =>
        {
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledDishes, 0, 80);
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Combo, 5, 12);
            MainSceneManager.Instance!.CheckAutoShowAchievementShowDialog();
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
            // The rise takes 0.7 seconds, so the first badge is up and still staying when it is
            // tapped.
            Seconds(1.2);
        });
        Step("tap the first badge", () =>
        {
            Tap("AchievementShowDialog/901001");
            Seconds(1);
        });
        // The tap closes the show, and Close records the second badge as well, so none is left.
        Expect("badges that wait", PlayerRuntimeData.IsHaveWaitNoticeAchi, false);
        Step("claim", () =>
        {
            diamonds = PlayerRuntimeData.PlayerDiamons();
            Tap($"{FirstRow}/ClaimBtn");
            Seconds(2);
        });
        Expect("diamonds more", () => PlayerRuntimeData.PlayerDiamons() - diamonds, 3);
        Step("take the gift", () => RewardsStand.TapAway(Run));
        // Without new badges the row waits 1.5 seconds, slides out in 0.8 and back in 0.5: 2.8 in
        // all.
        Step("watch the row change", () => Seconds(3.2));
        // The claimed step has made way for the next one of its group, which carries on from the
        // 80 dishes sold above.
        Expect("first row", () => World.Find($"{FirstRow}/ProgressPanel/ahcievementProg0/Count")?.Get<Label>()?.Text, "80/300");
        Expect("it lies in its place", () => World.Find(FirstRow)!.Box!.Offset, Vector2.Zero);
        Step("turn the page", () =>
        {
            Tap($"{Panel}/BG/AchievementBG/ActivityToggle");
            Seconds(0.5);
        });
        Expect("gold is listed", () => World.Find($"{Panel}/BG/AchievementBG/Activity/Content/0")?.ShownInTree, true);
    }
}

/*
 * Plays two reward panels in scripted steps and checks the outcome. The gift is opened with its
 * items out of order, then accepted, and must raise the gold by 500. The prize panel gets no tap
 * and must be gone after its wait.
 */
namespace Tobrellan.Game;

/// <summary>Two panels that only give: a gift that waits, and a contest's prize.</summary>
public sealed class GiftsStage : Stage
{
    const string Gift = "CompensationGiftPanel", Prize = "ActivityRewardPanel";

    int gold;

    protected override void Play()
    {
        Step("a gift has come", () =>
        {
            PlayerStand.EnterMap(Run, Language, 12);
            gold = PlayerRuntimeData.PlayerGolds();
            PanelStand.Open(Gift, "ids=100101 100402 100701 100401 100403; counts=2 500 1 10 1");
            Seconds(1.2);
        });
        // 100401, 100402 and 100403 move ahead of 100101, and 100701 is expected to be gone.
        Expect("order", () => string.Join(' ', Get<CompensationGiftPanel>().propIds), "100401 100402 100403 100101");
        Step("accept it", () =>
        {
            Tap($"{Gift}/BG/AcceptBtn");
            RewardsStand.TapAway(Run);
            Seconds(2);
        });
        Expect("gold more", () => PlayerRuntimeData.PlayerGolds() - gold, 500);
        Step("win a prize", () =>
        {
            UIManager.OpenPanel(Prize);
            Seconds(2);
        });
        Step("let it go", () => Seconds(4.5));
        Expect("a panel is left", () => MultiPanelCtrl.Instance.IsNeedAddQueue(), false);
    }
}

/*
 * Enters one level, then opens a fresh win panel for several sets of prizes and checks its labels
 * and buttons. Win does this for each set; what a set changes in the shared LevelInfo lasts into
 * the later ones.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The prizes of won levels: many and few, with long numbers.</summary>
public sealed class WinStage : LevelEndStage
{
    int diamonds;

    protected override void Play()
    {
        EnterLevel(10010093);
        Step("stop cooking", StopCooking);
        Win("five prizes of a hard level", panel =>
        {
            // At 50 the heroine's praise is expected, at 39 in the next set it is not.
            GameModeBase.LevelInfo!.failureRate = 50;
            panel.FillInfo(124800, 11400, 5, 33200, 1, 0, false, 2, false, 101902, 12);
        });
        // Tips and combos are counted in: 124800 + 11400 + 33200.
        Expect("gold", () => TextOf("reward_2/count"), "169400");
        Expect("diamonds", () => TextOf("reward_1/count"), "5");
        Expect("the heroine praises", () => World.Find("MoreThan") is not null, true);
        Win("a key and doubled gold", panel =>
        {
            GameModeBase.LevelInfo!.failureRate = 39;
            panel.FillInfo(480, 36, 0, 0, 0, 1, true, 0, false, -1, 0);
        });
        Expect("the heroine praises", () => World.Find("MoreThan") is not null, false);
        Win("boosters alone", panel =>
        {
            GameModeBase.LevelInfo!.levelType = (int)LevelType.LT_Challenge;
            panel.FillPropInfo(new() { [100201] = 2, [100303] = 1, [100502] = 1 });
        });
        Expect("the way back is open", () => World.Find("Buttons/Back") is not null, true);
        Win("the diamond of a tournament", panel =>
        {
            GameModeBase.LevelInfo!.levelType = (int)LevelType.LT_Tournament;
            panel.FillInfo(0, 0, 1, 0, 0, 0, false, 0, false, -1, 0);
        });
        Step("double it", () =>
        {
            Tap("Buttons/Video");
            Seconds(GameAds.AdScreen.Seconds + 1);
        });
        // The label goes from 1 to 2 but the stock grows by 1, because FillInfo books nothing and
        // only the doubling pays.
        Expect("diamonds", () => (TextOf("reward_1/count"), PlayerRuntimeData.PlayerDiamons() - diamonds), ("2", 1));
    }

    void Win(string what, Action<GameWinPanel> fill) => Step($"win {what}", () =>
    {
        diamonds = PlayerRuntimeData.PlayerDiamons();
        // Filled before OpenPanel, because Open reads the numbers.
        fill(Fresh<GameWinPanel>());
        UIManager.OpenPanel("GameWinPanel");
        Seconds(6);
    });
}

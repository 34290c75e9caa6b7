/*
 * Takes in combo events during a level, adds them to the static totals and passes them on to the
 * target bar, sounds, tasks and achievements. ResponseComboCount follows the current length,
 * ResponseUpdateComboGolds books the gold of a length, and ResponseMaxCombo counts full combos.
 * The totals keep counting when the scene has no target bar.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What a growing combo brings: sounds, gold, the level's target bar and the tasks that count combos.
public static partial class PlayerLevelData
{
    const int maxCombo = ComboInfoTable.MaxUnInterruptedComboCount;

    static EDailyTaskType? TaskOf(int combo) => combo switch
    {
        3 => EDailyTaskType.EDTT_Combo3,
        4 => EDailyTaskType.EDTT_Combo4,
        5 => EDailyTaskType.EDTT_Combo5,
        6 => EDailyTaskType.EDTT_Combo6,
        maxCombo => EDailyTaskType.EDTT_MaxCombo,
        _ => null,
    };

    public static void ResponseComboCount(int Value)
    {
        var bar = TargetLodingPanel.InScene;
        bar?.UpdateComboSliderValue(Value);
        ComboInfoTable.CurCombo = Value;
        // Zero or a length above maxCombo stops the countdown and returns before any reward,
        // though CurCombo has already taken the value.
        var growing = Value is > 0 and <= maxCombo;
        if (bar is not null)
        {
            bar.IsCombo = growing;
            bar.UpdateCombeCountDown(growing);
        }
        if (!growing)
            return;

        VoiceManager.PlayComboSound(Value, true);
        // Calls with 1, 2, 3 and 4 add three to the activity, while daily tasks hear only of 3 and
        // 4.
        if (Value >= 2)
            PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.CompleteCombo, 1);
        if (TaskOf(Value) is { } task)
            DailyTaskManager.Instance.CheckDailyTask(task, 1);
        if (Value == maxCombo)
            LevelMaxComboCount++;
    }

    public static void ResponseMaxComboCount(int Value) => ComboInfoTable.CurCombo = Value;

    public static void ResponseGenCombo() => Log.Info("A combo");

    public static void CalculateFruitRunScore(int value)
    {
        CurComboScore += value;
        Log.Info("Combo score: " + CurComboScore);
    }

    public static void ResponseMaxCombo()
    {
        CurMaxCombo++;
        if (GameModeBase.DemandMaxCombo != 0)
            TargetLodingPanel.InScene?.WillChangeCurrentTarget(CurMaxCombo);
    }

    /// <summary>The gold that a combo of this length brings on top of the one before.</summary>
    public static void ResponseUpdateComboGolds(int count)
    {
        var cities = CDManager.Data<CityInfoTable>();
        var city = PlayerRuntimeData.LevelInfo?.cityId ?? 0;
        // The table is read as running sums: with 30 for length 3 and 50 for length 4, a count of
        // 4 adds 20.
        var gold = cities.GetCombo(city, GameModeBase.ShopType, count) - cities.GetCombo(city, GameModeBase.ShopType, count - 1);
        CurComboGolds += gold;

        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Combo, count, 1);
        if (count == maxCombo)
        {
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Combo, 21, 1);
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Combo, 22, gold);
        }

        if (TargetLodingPanel.InScene is not { } bar)
            return;
        bar.UpdateComboGoldsText(gold);
        if (GameModeBase.DemandGold == 0)
            return;
        // The total already holds the gold added above, so that addition must come first.
        bar.WillChangeCurrentTarget(GetGameSceneTotalGolds());
        bar.RefreshAnimTarget();
        bar.ChangeTargetWithAnim();
    }
}

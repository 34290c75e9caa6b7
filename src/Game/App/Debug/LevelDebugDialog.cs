/*
 * Pairs the adjustable numbers of the current level with a getter and a setter and shows each pair
 * as a text row. Call takes the dialog already in the world or loads one onto the top canvas, then
 * opens it. OnCreate builds the rows, OpenPanel fills them from the live values and prints the
 * targets worked out from these, and ClosePanelAndSave parses the texts and sets the values. The
 * setters change the level and difficulty objects directly, so play sees the change without a
 * further step here.
 */
using System.Globalization;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DynamicBalancing;

namespace Tobrellan.Game;

/// <summary>Shows the difficulty of the level that is played and lets a tester change its numbers, in memory only.</summary>
public class LevelDebugDialog : Component
{
    /// <summary>
    /// Get and Set both deal in double, so that whole and broken numbers can share one list and one
    /// parser.
    /// </summary>
    sealed record Number(string Words, Func<double> Get, Action<double> Set);

    // From the template
    public SceneObject LevelDebugPanel = null!, Page = null!, Row = null!;
    public Label DifficultyText = null!;

    readonly List<(Number Number, DebugRow Row)> rows = [];

    /// <summary>
    /// Looked up anew at each use, so rows made once keep working when another level is loaded.
    /// There must be a level whenever a getter or setter runs.
    /// </summary>
    static LevelInfo Level => PlayerRuntimeData.LevelInfo!;
    static DynamicDifficulty Difficulty => DynamicDifficulty.Instance;

    public static void Call()
    {
        var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top);
        (World.First<LevelDebugDialog>() ?? AssetsManager.LoadInstance("pieces/level-debug", top)?.Get<LevelDebugDialog>())?.OpenPanel();
    }

    public override void OnCreate()
    {
        foreach (var number in Numbers())
            rows.Add((number, DebugRow.Make(Row, Page, number.Words, number.Words, takesText: true)));
        LevelDebugPanel.Child("SaveBtn")!.Get<Button>()!.Click.Add(ClosePanelAndSave);
    }

    /// <summary>
    /// The order here is the order of the rows and also the order in which values are set. Whole
    /// numbers are cast, which cuts off the fraction: 2.9 becomes 2.
    /// </summary>
    static Number[] Numbers() =>
    [
        new("Goal", () => GetGoalNumber(), value => SetGoalNumber((int)value)),
        new("Seconds", () => Level.limits.timer, value => Level.limits.timer = (int)value),
        new("Mode", () => (int)Difficulty.Mode, value => SetDifficutlyMode((int)value)),
        new("Least wait", () => Level.orders.minWait, value => Level.orders.minWait = value),
        new("Most wait", () => Level.orders.maxWait, value => Level.orders.maxWait = value),
        new("Least spawn", () => Level.orders.minSpawn, value => Level.orders.minSpawn = value),
        new("Most spawn", () => Level.orders.maxSpawn, value => Level.orders.maxSpawn = value),
        new("Least density", () => Level.orders.minDensity, value => Level.orders.minDensity = value),
        new("Most density", () => Level.orders.maxDensity, value => Level.orders.maxDensity = value),
        new("Least combo", () => Level.orders.minCombo, value => Level.orders.minCombo = (int)value),
        new("Most combo", () => Level.orders.maxCombo, value => Level.orders.maxCombo = (int)value),
        new("Least complexity", () => Level.orders.minCmplx, value => Level.orders.minCmplx = value),
        new("Most complexity", () => Level.orders.maxCmplx, value => Level.orders.maxCmplx = value),
        new("Least tips", () => Level.orders.minTips, value => Level.orders.minTips = value),
        new("Most tips", () => Level.orders.maxTips, value => Level.orders.maxTips = value),
    ];

    public void OpenPanel()
    {
        LevelDebugPanel.Shown = true;
        // Written in the invariant culture because saving parses in it; 0.5 has a point whatever
        // the language of the machine.
        foreach (var (number, row) in rows)
            row.Input.Text = number.Get().ToString(CultureInfo.InvariantCulture);
        // Made only to read its targets for the text below. They come from the values at opening,
        // so edits show in them only after saving and opening again.
        var aims = LevelControllerFactory.Create(Level, Difficulty.ControlPoint, Difficulty.CheckIfNeedSimpleMode(Level));
        DifficultyText.Text = $"Base {Difficulty.BasePoints:0.#}, balance {Difficulty.BalancePoints:0.#}, control point {Difficulty.ControlPoint:0.##}\n"
            + $"Wait {aims.TargetWaitTime:0.#}, spawn {aims.TargetSpawn:0.#}, density {aims.TargetDensity:0.##}, combo {aims.TargetCombo}\n"
            + $"Dishes {aims.TargetDishNum}, orders {aims.TargetOrderNum}, tips {aims.TargetTipsRate:0.##}";
    }

    public void ClosePanelAndSave()
    {
        foreach (var (number, row) in rows)
        {
            // Values are set row by row. If the fourth row is no number, the first three are
            // already in force, the rest are untouched and the panel stays open.
            if (!double.TryParse(row.Input.Text, CultureInfo.InvariantCulture, out var value))
            {
                DifficultyText.Text = $"{number.Words} is no number";
                return;
            }
            number.Set(value);
        }
        LevelDebugPanel.Shown = false;
    }

    /// <summary>
    /// The first of gold, likes and dishes that is not zero counts as the goal. With gold 0 and
    /// likes 10 the result is 10; if all three are zero, rainbowHeart is returned, which may be
    /// zero too.
    /// </summary>
    public static int GetGoalNumber() => Level.goals switch
    {
        { gold: not 0 and var gold } => gold,
        { likes: not 0 and var likes } => likes,
        { dishes: not 0 and var dishes } => dishes,
        var goals => goals.rainbowHeart,
    };

    /// <summary>
    /// Tests the kinds in the same order as GetGoalNumber, so the number goes to the goal that was
    /// shown. A level with no goal above or below zero is left alone.
    /// </summary>
    public static void SetGoalNumber(int number)
    {
        var goals = Level.goals;
        if (goals.gold != 0)
            goals.gold = number;
        else if (goals.likes != 0)
            goals.likes = number;
        else if (goals.dishes != 0)
            goals.dishes = number;
        else if (goals.rainbowHeart != 0)
            goals.rainbowHeart = number;
    }

    /// <summary>
    /// Only 1 to 3 are taken as they are; 0, 4 or a negative number gives DynamicMode.
    /// </summary>
    public static void SetDifficutlyMode(int mode) => Difficulty.Mode = mode is >= 1 and <= 3 ? (DifficultyMode)mode : DifficultyMode.DynamicMode;
}

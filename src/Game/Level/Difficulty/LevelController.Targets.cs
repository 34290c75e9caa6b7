/*
 * Computes a try's targets by interpolating between a record's bounds with a part from 0 to 1,
 * then holding the result in a fixed range. In simple mode the value is first compared with the
 * last mission data and moved a step further. The base constructor uses the wait, complexity and
 * combo methods; derived constructors call the protected ones, spawn before the order count that
 * divides by it.
 */
namespace Tobrellan.Game.DynamicBalancing;

// The calculations behind the targets. In simple mode each is eased further, from where the last failed try stood.
public partial class LevelController
{
    // The lower bound wins where the bounds cross.
    protected static float Clamp(float value, float low, float high) => value < low ? low : value > high ? high : value;
    protected static int Clamp(int value, int low, int high) => value < low ? low : value > high ? high : value;
    protected static float Lerp(double low, double high, float part) => Clamp((float)low + (((float)high - (float)low) * part), (float)low, (float)high);
    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    protected static int Round(float value) => (int)MathF.Round(value);

    /// <summary>How earlier tries of this level went.</summary>
    MissionData? Past => PlayerStatistics.Instance.GetMissionData(LevelInfo.id);

    int BestSoFar => Past?.GoalReachedMax ?? 0;

    /// <summary>
    /// The flag only picks the smaller or larger of value and past; the step carries its own sign.
    /// Without past data only the step applies. Density 2.4 after a past 2.0, down by 0.4, gives
    /// 1.6, which the caller then lifts to its floor of 1.7.
    /// </summary>
    float Ease(float value, Func<MissionData, float> past, bool down, float step)
    {
        if (Past is { } data)
            value = down ? MathF.Min(value, past(data)) : MathF.Max(value, past(data));
        return value + step;
    }

    float CalculateWaitTimeSimpleMode(float wait) => SimpleMode ? Ease(wait, past => past.WaitTime, down: false, 6) : wait;

    float CalculateComplexitySimpleMode(float complexity)
    {
        if (!SimpleMode)
            return complexity;
        // A computed 0 gives way to the past value, whatever that is.
        if (Past is { } past && (past.Complexity < complexity || complexity == 0))
            complexity = past.Complexity;
        return MathF.Max(complexity - 0.5f, 2.75f);
    }

    float CalculateComboPerDishSimpleMode(float gold)
    {
        if (!SimpleMode)
            return gold;
        // A past value of 0 counts as no record. The constructor holds the result to at least 2.5,
        // so it may drop below that here.
        return (Past is { ComboPerDish: not 0 } past ? MathF.Min(past.ComboPerDish, gold) : gold) - 2.5f;
    }

    int CalculateCombo(float part)
    {
        var goal = LevelInfo.goals.gold;
        // OrderByMoney asks for goal minus combo, so a negative combo means dishes worth more than
        // the goal.
        return Clamp(CalculateComboSimpleMode((int)Lerp(LevelInfo.orders.minCombo, LevelInfo.orders.maxCombo, part)), -goal, goal);
    }

    int CalculateComboSimpleMode(int combo)
    {
        if (!SimpleMode)
            return combo;
        if (Past is { Combo: not 0 } past)
            combo = Math.Min(past.Combo, combo);
        // With goal 500, best 400 and combo -30, this takes the lower of -80 and -100, so orders
        // worth 600 are asked for.
        return Math.Min(combo - 50, Math.Min(0, BestSoFar - LevelInfo.goals.gold));
    }

    protected float CalculateTipsWithControlPoint(float part)
    {
        // A bound of 0 in the record stands for 0.2, not for no tips.
        var low = LevelInfo.orders.minTips == 0 ? 0.2 : LevelInfo.orders.minTips;
        var high = LevelInfo.orders.maxTips == 0 ? 0.2 : LevelInfo.orders.maxTips;
        return Clamp(Lerp(low, high, part), 0, 0.3f);
    }

    protected float CalculateTips(float part)
    {
        var tips = CalculateTipsWithControlPoint(part);
        return SimpleMode ? Clamp(Ease(tips, past => past.TipsRate, down: false, 0.05f), 0, 0.3f) : tips;
    }

    protected float CalculateDensity(float part, bool positive)
    {
        var density = Lerp(LevelInfo.orders.minDensity, LevelInfo.orders.maxDensity, positive ? part : 1 - part);
        if (SimpleMode)
            density = Clamp(Ease(density, past => past.Density, positive, positive ? -0.4f : 0.4f), 1.7f, 2.9f);
        return Clamp(density, 1, 3);
    }

    protected float CalculateSpawn(float part, bool positive)
    {
        var spawn = Lerp(LevelInfo.orders.minSpawn, LevelInfo.orders.maxSpawn, positive ? part : 1 - part);
        if (SimpleMode)
            spawn = Clamp(Ease(spawn, past => past.Spawn, positive, positive ? -0.5f : 0.5f), 3, 4);
        return Clamp(spawn, 1.5f, 6);
    }

    /// <summary>Spreads so many customers over the time.</summary>
    protected float CalculateMaxSpawn(int time, int customers) =>
        MathF.Max((time - (float)LevelInfo.orders.startWait - WalkTime) / (Math.Max(customers, 2) - 1), shortestSpawn);

    protected float CalculateSpawnWithMax(float part, float most)
    {
        // The second limit keeps the last customer within the time: 60 seconds, a start wait of 2
        // and 10 customers leave 54 / 9 = 6. The floor of 1.5 below is applied after it.
        var spawn = Lerp(LevelInfo.orders.minSpawn, MathF.Min((float)LevelInfo.orders.maxSpawn, most), part);
        if (SimpleMode)
            spawn = Ease(spawn, past => past.Spawn, down: true, -0.5f);
        return Clamp(spawn, 1.5f, 6);
    }

    /// <summary>
    /// With 60 seconds, a start wait of 2 and a spawn of 4, 54 / 4 = 13.5 gives 13 orders; a time
    /// too short still gives one.
    /// </summary>
    protected int CalculateOrderNumWithSpawn(int time, float spawn) =>
        Math.Max(1, (int)MathF.Floor((time - (float)LevelInfo.orders.startWait - WalkTime) / spawn));

    protected int CalculateGoalForDishes(float part) =>
        WithSpare(LevelInfo.goals.dishes, LevelInfo.orders.num, LevelInfo.orders.num - LevelInfo.goals.dishes, part, past => past.DishNum);

    protected int CalculateGoalForLikes(float part) =>
        WithSpare(LevelInfo.goals.likes, LevelInfo.limits.visitors, LevelInfo.limits.visitors, part, past => past.OrderNum);

    int WithSpare(int goal, int given, int fromGiven, float part, Func<MissionData, int> before)
    {
        var plus = MaxPlusGoal[Math.Clamp(LevelInfo.subLvl - 1, 0, 2)];
        // For goal 10 on sub-level 1, a part of 0.5 adds half of 2, giving 11; a part of 1 adds
        // nothing.
        var number = given >= goal ? fromGiven : goal + Clamp(Round(Clamp((1 - part) * plus, 0, plus)), 0, 2);
        // The upper bound shrinks as the best result grows: goal 10 and best 4 allow 16, and once
        // the goal has been reached it is the goal itself.
        return Clamp(MoreThanBefore(number, before), goal, (2 * goal) - Math.Min(goal, BestSoFar));
    }

    int MoreThanBefore(int number, Func<MissionData, int> before) =>
        SimpleMode ? Math.Max(number, Past is { } past ? before(past) : number) + 2 : number;

    protected int CalculateOrderNumForRainbowHeart(float part)
    {
        var goal = LevelInfo.goals.rainbowHeart;
        var least = LevelInfo.orders.minHeartPerOrder == 0 ? 0.5 : LevelInfo.orders.minHeartPerOrder;
        var hearts = Lerp(least, Math.Max(least, LevelInfo.orders.maxHeartPerOrder), part);
        // Goal 30 at 0.5 hearts gives 30 / 2.5 = 12 orders, within 6 and 12 when nothing was
        // reached before. The divisions by 5 drop the remainder, so for small goals both bounds
        // can be 0 and the outer maximum keeps one order.
        return Math.Max(1, Clamp(MoreThanBefore((int)MathF.Ceiling(goal / (hearts * 5)), past => past.OrderNum), goal / 5, ((2 * goal) - Math.Min(goal, BestSoFar)) / 5));
    }
}

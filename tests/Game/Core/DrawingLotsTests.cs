/*
 * Checks random choice by weight and the drawing of several items from a list. The generator is
 * seeded before the weighted draws, so their counts are the same in each run.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Tests.Game.Core;

public class DrawingLotsTests : GameTest
{
    [Test]
    public void OnlyWhatHasAWeightIsDrawn()
    {
        Rand.Seed(5);
        Dictionary<int, float> weights = new() { [5] = 0.25f, [6] = 0, [7] = 0.7f };   // less than 1 by rounding
        var drawn = Enumerable.Range(0, 2000).Select(_ => Utility.RandomWithWeights(weights)).ToList();
        Assert.That(drawn.Distinct(), Is.EquivalentTo(new[] { 5, 7 }));
        // 0.25 of 2000 draws are 500, or 526 measured against the sum of 0.95; both lie within the
        // range.
        Assert.That(drawn.Count(key => key == 5), Is.InRange(400, 600));
        Assert.That(RandomByDic(new Dictionary<string, float> { ["only"] = 0.1f }), Is.EqualTo("only"));
    }

    [Test]
    public void DrawnItemsLeaveTheirList()
    {
        List<int> all = [1, 2, 3, 4, 5];
        Assert.That(GameUtility.RandomList(2, ref all, out var drawn));
        Assert.That(drawn.Concat(all).Order(), Is.EqualTo(new[] { 1, 2, 3, 4, 5 }));
        // Three items are left, so four cannot be drawn: the answer is false and the result is the
        // remaining list itself, not a copy.
        Assert.That(GameUtility.RandomList(4, ref all, out drawn), Is.False);
        Assert.That(drawn, Is.SameAs(all));
    }
}

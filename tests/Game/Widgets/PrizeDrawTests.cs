/*
 * Runs PrizeDraw.At over the whole range of drawn numbers and counts how often each place wins, to
 * pin down which prize a number on the border belongs to.
 */
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Widgets;

public class PrizeDrawTests
{
    [Test]
    public void EveryNumberBelongsToAPrize()
    {
        int[] weights = [10, 0, 30];
        // The weights add up to 40, so the numbers 0 to 39 are each tried once.
        int[] Wins(bool zeroMayWin) =>
            [.. Enumerable.Range(0, 3).Select(place => Enumerable.Range(0, 40).Count(number => PrizeDraw.At(weights, static w => w, number, zeroMayWin) == place))];
        // With zeroMayWin the border belongs to the lower prize: 0 to 10 are 11 numbers, and 11 to
        // 39 are 29. Without it 0 to 9 win the first and 10 to 39 the last. The weight of 0 in the
        // middle gets nothing either way.
        Assert.That(Wins(zeroMayWin: true), Is.EqualTo(new[] { 11, 0, 29 }));
        Assert.That(Wins(zeroMayWin: false), Is.EqualTo(new[] { 10, 0, 30 }));
        Assert.That(PrizeDraw.At([0, 5], static w => w, 0), Is.EqualTo(0), "the first one may win without a weight");
    }
}

/*
 * Moves its object from a building's foot to its roof within a given duration. RefreshDustSetting
 * puts it at the foot, then either lifts it straight up or, with an outline, pairs the corners by
 * OrderSizePoint, turns the pairs into timed steps and runs UpdateDustSetting frame by frame.
 * Corner heights count from the building's middle.
 */
namespace Tobrellan.Game;

// Dust that rises along a building, from its foot to its roof.
public partial class BuildingUnlockAnimHandle
{
    public const int MinWidth = 350;

    readonly record struct DustStep(float Time, float Width, float Middle);

    public void PlayDustAnim() { }
    public void SetDustSetting(float width) { }

    /// <summary>With the corners of the building's outline it keeps to the middle of that.</summary>
    public void RefreshDustSetting(Box rectTrans, float duration, IReadOnlyList<Vector2>? sizePoints)
    {
        var height = rectTrans.Height;
        // Half the height down, plus 10: a height of 400 lowers it by 190. Fewer than three
        // corners leave it there, as no outline comes back.
        Object.LocalPosition += new Vector3(0, 10 - height / 2, 0);
        if (sizePoints is null)
            Object.MoveLocalYTo(Object.LocalPosition.Y + height, duration).Ease(Ease.Linear);
        else if (OrderSizePoint(sizePoints) is { } outline)
            Run(UpdateDustSetting(DustSteps(outline, height, duration), height, duration));
    }

    public void SetParticleSystemSetting(Particles ps, int burstCount, float radius) => (ps.Burst, ps.Radius) = (burstCount, radius);

    /// <summary>The corners in pairs that face each other, from the lowest one upwards.</summary>
    public static Vector2[]? OrderSizePoint(IReadOnlyList<Vector2> points)
    {
        var count = points.Count;
        if (count < 3)
            return null;
        var lowest = Enumerable.Range(0, count).MinBy(i => points[i].Y);
        var (back, forth) = (GetRollIndex(lowest, count, -1), GetRollIndex(lowest, count, 1));
        // An odd count gets one slot more, and the two walks then meet on the last corner, which
        // pairs with itself: five corners fill six slots.
        var ordered = new Vector2[count + count % 2];
        ordered[0] = points[lowest];
        ordered[1] = points[back].Y < points[forth].Y ? Take(ref back, -1) : Take(ref forth, 1);
        for (var slot = 2; slot < ordered.Length; slot += 2)
            (ordered[slot], ordered[slot + 1]) = (Take(ref back, -1), Take(ref forth, 1));
        return ordered;

        Vector2 Take(ref int side, int step)
        {
            var point = points[side];
            side = GetRollIndex(side, count, step);
            return point;
        }
    }

    /// <summary>
    /// Wraps to the other end, which suffices for steps of one: with length 5, -1 becomes 4 and 5
    /// becomes 0.
    /// </summary>
    public static int GetRollIndex(int idx, int length, int addNum) => (idx + addNum) switch
    {
        < 0 => length - 1,
        var next => next >= length ? 0 : next,
    };

    static List<DustStep> DustSteps(Vector2[] outline, float height, float duration)
    {
        var steps = new List<DustStep>();
        foreach (var pair in outline.Chunk(2))
        {
            // A corner at -height/2 is due at 0, one at the middle at half the duration; corners
            // 100 apart still count as 350 wide.
            steps.Add(new(duration * (pair[0].Y / height + 0.5f), Math.Max(Math.Abs(pair[1].X - pair[0].X), MinWidth), (pair[0].X + pair[1].X) / 2));
            Log.Warn($"UpdateDustSetting: {steps[^1].Time} {steps[^1].Width}");
        }
        return steps;
    }

    IEnumerator<Wait> UpdateDustSetting(List<DustStep> steps, float height, float duration)
    {
        var start = Object.LocalPosition.Y + 60;
        var (from, next) = (steps[0] with { Time = 0 }, 0);
        for (var clock = 0f; clock < duration; clock += Clock.Delta)
        {
            if (clock > steps[next].Time)
            {
                from = steps[next++];
                // Past the last pair nothing is left to steer to, so it stops even if time
                // remains.
                if (next == steps.Count)
                    yield break;
                Log.Info($"Update Set: {steps[next].Time} {steps[next].Width}");
            }
            var to = steps[next];
            // Steps due at the same moment would divide by zero; a share of 1 jumps to the new
            // middle instead.
            var share = to.Time > from.Time ? Math.Clamp((clock - from.Time) / (to.Time - from.Time), 0, 1) : 1;
            Object.LocalPosition = new Vector3(float.Lerp(from.Middle, to.Middle, share), start + height * clock / duration, 0);
            yield return Wait.Frame;
        }
    }
}

namespace Tobrellan.Game;

/// <summary>An upright bar whose stages have heights of their own ("Fill" grows in the box of this object).</summary>
public sealed class StageBar : Component
{
    const float GrowSeconds = 0.5f;

    // From the template
    public SceneObject Fill = null!;
    public SceneObject Spark = null!;   // on its end, while it grows
    public List<int> CheckPointHeight = [];

    float value;

    /// <summary>0 to 1, of the whole height.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = value;
            var (room, box) = (Box.Size.Y, Fill.Box!);
            box.Size = box.Size with { Y = room * value };
            Fill.Shown = value > 0.001f;
            Spark.Box!.Offset = new(0, room * value);
        }
    }

    Box Box => Object.Box!;

    /// <summary>Each stage fills its own part evenly. Stages count from 1.</summary>
    public float ValueAt(int stage, float part)
    {
        var (total, place) = ((float)CheckPointHeight.Sum(), Math.Clamp(stage, 1, CheckPointHeight.Count) - 1);
        return Math.Clamp((CheckPointHeight.Take(place).Sum() + (part * CheckPointHeight[place])) / total, 0, 1);
    }

    public void GrowTo(float value, Action? done = null)
    {
        Tweens.Kill(this);
        Spark.Shown = value > this.value;
        Tweens.To(this, static bar => bar.Value, static (bar, now) => bar.Value = now, value, GrowSeconds).OnDone(() =>
        {
            Spark.Shown = false;
            done?.Invoke();
        });
    }

    public void Set(float value)
    {
        Tweens.Kill(this);
        Spark.Shown = false;
        Value = value;
    }
}

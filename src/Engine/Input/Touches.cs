using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>All touches of this frame, as they began. No switch and no panel stops them.</summary>
public static class Touches
{
    /// <summary>Off: a touch counts only while no other one does, and the wheel makes none.</summary>
    public static bool Multi { get; set; } = true;

    public static List<Touch> All { get; } = [];

    internal static int Find(int id)
    {
        for (var i = 0; i < All.Count; i++)
        {
            if (All[i].Id == id)
                return i;
        }
        return -1;
    }

    /// <summary>Forgets what has ended; the others rest until they move.</summary>
    internal static void BeginFrame()
    {
        for (var i = All.Count - 1; i >= 0; i--)
        {
            if (All[i].Phase == TouchPhase.Ended)
                All.RemoveAt(i);
            else
                All[i] = All[i] with { Delta = Vector2.Zero, Phase = TouchPhase.Still };
        }
    }

    internal static void Begin(int id, Vector2 point) => All.Add(new Touch(id, point, Vector2.Zero, TouchPhase.Began));

    internal static void Move(int place, Vector2 point)
    {
        var touch = All[place];
        var way = point - touch.Position;
        if (way != Vector2.Zero)
            All[place] = touch with { Position = point, Delta = touch.Delta + way, Phase = TouchPhase.Moved };
    }

    internal static void End(int place) => All[place] = All[place] with { Phase = TouchPhase.Ended };

    internal static void Reset()
    {
        All.Clear();
        Multi = true;
    }
}

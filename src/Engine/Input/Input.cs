namespace Tobrellan.Engine;

/// <summary>Takes what the player's hands do and hands it to the game, once a frame.</summary>
public static class Input
{
    static readonly List<InputEvent> waiting = [];
    static readonly List<int> changed = [];        // touches that began or ended in this frame

    /// <summary>From the window, or from a script. Call it on the game's thread.</summary>
    public static void Push(in InputEvent happened) => waiting.Add(happened);

    /// <summary>Nobody tells what is let go while the game is minimised.</summary>
    internal static void LetGo()
    {
        waiting.Clear();
        foreach (var touch in Touches.All)
            Push(new InputEvent(InputKind.TouchLost) { Touch = touch.Id });
        Keys.LetGo();
    }

    internal static void Dispatch()
    {
        var pointer = Pointer.Position;
        Touches.BeginFrame();
        changed.Clear();
        var kept = 0;
        for (var i = 0; i < waiting.Count; i++)
        {
            var happened = waiting[i];
            if (!Take(happened))
                waiting[kept++] = happened;
        }
        waiting.RemoveRange(kept, waiting.Count - kept);
        Keys.BeginFrame();
        Wheel.RunFrame();
        Pointer.Follow(pointer);
        UiInput.RunFrame();
    }

    internal static void BeginStep() => Keys.BeginStep();

    internal static void Reset()
    {
        waiting.Clear();
        Keys.Reset();
        Wheel.Reset();
        Touches.Reset();
        Pointer.Reset();
        UiInput.Reset();
        Aim.Reset();
    }

    // False: it waits for the next frame. A touch begins or ends once a frame, so a quick tap is seen whole.
    static bool Take(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.TouchDown or InputKind.TouchMove or InputKind.TouchUp or InputKind.TouchLost:
                return TakeTouch(happened);
            case InputKind.Wheel:
                Wheel.Turn(happened.Notches);
                return true;
            default:
                Keys.Take(happened);
                return true;
        }
    }

    static bool TakeTouch(in InputEvent happened)
    {
        if (changed.Contains(happened.Touch))
            return false;
        var place = Touches.Find(happened.Touch);
        if (happened.Kind == InputKind.TouchDown)
        {
            Aim.HasMouse &= happened.Touch == 0;
            if (place < 0 && (Touches.Multi || Touches.All.Count == 0))
            {
                Touches.Begin(happened.Touch, happened.Point);
                changed.Add(happened.Touch);
            }
            return true;
        }
        if (place < 0)
        {
            // The mouse moves without a button held, or leaves the window.
            if (happened is { Touch: 0, Kind: not InputKind.TouchUp })
                Aim.HasMouse = happened.Kind == InputKind.TouchMove;
            if (happened is { Touch: 0, Kind: InputKind.TouchMove })
                Pointer.Position = happened.Point;
            return true;
        }
        if (happened.Kind == InputKind.TouchLost)
            UiInput.Lose(happened.Touch);
        else
            Touches.Move(place, happened.Point);
        if (happened.Kind != InputKind.TouchMove)
        {
            Touches.End(place);
            changed.Add(happened.Touch);
        }
        return true;
    }
}

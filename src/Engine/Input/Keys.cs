namespace Tobrellan.Engine;

/// <summary>The keyboard. Each press counts in one frame for frame code and in one step for step code.</summary>
public static class Keys
{
    static readonly int count = Enum.GetValues<Key>().Length;
    static readonly bool[] held = new bool[count];
    static readonly Presses frames = new();
    static readonly Presses steps = new();

    /// <summary>Takes keys and text before the game does: the text field that is being written in.</summary>
    internal static IKeyTaker? Taker;

    public static bool Held(Key key) => held[(int)key];

    public static bool Pressed(Key key) => (Clock.InStep ? steps : frames).Now[(int)key];

    internal static void Take(in InputEvent happened)
    {
        var key = (int)happened.Key;
        switch (happened.Kind)
        {
            case InputKind.Text:
                Taker?.OnText(happened.Text ?? "");
                break;
            case InputKind.KeyUp:
                held[key] = false;
                break;
            case InputKind.KeyDown:
                var repeated = held[key];
                held[key] = true;
                if (Taker?.OnKey(happened.Key) == true || repeated)
                    break;
                frames.Waiting[key]++;
                steps.Waiting[key]++;
                break;
        }
    }

    internal static void LetGo() => Array.Clear(held);

    internal static void BeginFrame() => frames.Next();

    internal static void BeginStep() => steps.Next();

    internal static void Reset()
    {
        Array.Clear(held);
        frames.Clear();
        steps.Clear();
        Taker = null;
    }

    // Quick presses queue: one a frame, one a step.
    sealed class Presses
    {
        public readonly int[] Waiting = new int[count];
        public readonly bool[] Now = new bool[count];

        public void Next()
        {
            for (var key = 0; key < count; key++)
            {
                Now[key] = Waiting[key] > 0;
                if (Now[key])
                    Waiting[key]--;
            }
        }

        public void Clear()
        {
            Array.Clear(Waiting);
            Array.Clear(Now);
        }
    }
}

/// <summary>What takes the keyboard away from the game while it has the focus.</summary>
interface IKeyTaker
{
    /// <summary>Also for each repeat of a held key. True: the game does not see the key.</summary>
    bool OnKey(Key key);

    void OnText(string text);
}

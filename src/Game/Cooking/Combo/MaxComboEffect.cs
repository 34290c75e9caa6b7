/*
 * Sends rows of small pictures up and to the left across the screen for a set time. Open starts
 * it, OnFrame moves the pieces and adds rows, and Close ends it. Pieces that leave the top or are
 * closed go hidden into GObjPool, from which AddRow takes them before it makes copies.
 */
namespace Tobrellan.Game;

/// <summary>Pictures that shower across the screen.</summary>
public partial class MaxComboEffect : Component
{
    const float speed = 18;   // units a second, to the left and up
    const float top = 10;

    public static MaxComboEffect? maxComboEffect;

    // From the scene
    public List<Sprite> sprites = [];
    public float range;   // half the width
    public float interval;   // least gap
    public int mincount;

    public double openTime;
    public float dTime;   // seconds; -1: until it is closed
    public new SceneObject? Child;   // the piece to copy
    public SceneObject? Children;
    public bool isRuning;
    public float intervalTime = 0.07f;   // seconds between rows
    public int maxcount;
    public double tempTime;
    public Queue<SceneObject> GObjPool = [];
    public int PoolMaxCount = 20;

    public bool IsRuning => isRuning;

    public override void OnCreate() => maxComboEffect = this;

    public override void OnFirstFrame()
    {
        Child = Object[0];
        Children = Object.Child("Children");
        if (Children is not null)
            Children.LocalPosition = Vector3.Zero;
    }

    public void OpenStart() { }

    public void Open(float duration)
    {
        Object.Shown = true;
        isRuning = true;
        openTime = Clock.Now;
        dTime = duration;
    }

    public void Close()
    {
        isRuning = false;
        // Counts down because Clear may destroy pooled pieces, which can shorten the list.
        for (var i = (Children?.Count ?? 0) - 1; i >= 0; i--)
        {
            // A hidden piece is already in the pool. Clearing it again would queue it twice and
            // hand it out for two places at once.
            if (Children![i].Shown)
                Clear(Children[i]);
        }
        Object.Shown = false;
    }

    public override void OnFrame()
    {
        if (isRuning && Children is not null)
        {
            Move(Children);
            if (Clock.Now - tempTime > intervalTime)
                AddRow();
        }
        if (dTime != -1 && Clock.Now - openTime > dTime)
            Close();
    }

    void Move(SceneObject pieces)
    {
        var step = speed * Clock.Delta;
        for (var i = pieces.Count - 1; i >= 0; i--)
        {
            if (!pieces[i].Shown)
                continue;
            pieces[i].LocalPosition += new Vector3(-step, step, 0);
            if (pieces[i].LocalPosition.Y > top)
                Clear(pieces[i]);
        }
    }

    void AddRow()
    {
        tempTime = Clock.Now;
        // The most pieces a row can hold, as each needs a cell of at least twice the interval:
        // range 6 and interval 0.5 give 12.
        maxcount = interval > 0 ? (int)(range / interval) : 0;
        var count = mincount < maxcount ? Rand.Int(mincount, maxcount) : 0;
        for (var i = 0; i < count; i++)
        {
            var cell = 2 * range / count;
            var piece = GObjPool.Count > 0 ? GObjPool.Dequeue() : Child!.Copy(Children);
            if (sprites.Count > 0 && piece.Get<Image>() is { } image)
                image.Sprite = sprites[Rand.Int(0, sprites.Count)];
            // One piece per cell, shifted at random but kept clear of the next. With range 6,
            // interval 0.5 and 4 pieces, cells are 3 wide and start at -6, -3, 0 and 3; the shift
            // is at most 2, which leaves a gap of 1.
            piece.LocalPosition = new((cell * i) - range + Rand.Float(0, Math.Max(0, cell - (2 * interval))), 0, 0);
            piece.Shown = true;
        }
    }

    void Clear(SceneObject piece)
    {
        piece.Shown = false;
        piece.LocalPosition = Vector3.Zero;
        GObjPool.Enqueue(piece);
        // Destroys the pieces that have waited longest once more than PoolMaxCount are idle.
        while (GObjPool.Count > PoolMaxCount)
            GObjPool.Dequeue().Destroy();
    }
}

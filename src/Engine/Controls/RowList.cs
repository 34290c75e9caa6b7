namespace Tobrellan.Engine;

/// <summary>
/// Fills a scroll box with rows of different heights, and only those that can be seen. Row 0 stands at the top,
/// or at the left when the list lies.
/// </summary>
public sealed partial class RowList : Component
{
    readonly List<ListRow> shown = [];              // in the order of their indexes
    readonly Dictionary<string, Stack<ListRow>> spares = [];
    readonly List<float> sizes = [];                // guessed until the row was shown once
    Func<int, ListRow?>? maker;
    float guess = 100;
    int making;
    ScrollBox? scroll;

    /// <summary>What <see cref="NewRow"/> copies, found by name.</summary>
    public List<SceneObject> Templates = [];

    public float Spacing { get; set; }

    /// <summary>The list lies: rows stand side by side.</summary>
    public bool Horizontal { get; set; }

    /// <summary>Brings the nearest row to the middle when the list is let go.</summary>
    public bool Snap { get; set; }

    public ScrollBox Scroll => scroll ??= Get<ScrollBox>()!;

    /// <summary>Starts anew at the first row. The maker takes a row from <see cref="NewRow"/> and fills it; null leaves a gap.</summary>
    public void Fill(int count, Func<int, ListRow?> makeRow)
    {
        PutAllAway();
        maker = makeRow;
        sizes.Clear();
        guess = Templates.Count > 0 && Templates[0].Box is { } box ? box.Size[Axis] : guess;
        Resize(count);
        Scroll.StopMoving();
        snapTo = -1;
        SetOffset(0);
        Build();
    }

    /// <summary>A row made from this template, to be filled by the maker.</summary>
    public ListRow? NewRow(string template)
    {
        var row = spares.TryGetValue(template, out var free) && free.Count > 0 ? free.Pop() : CopyOf(template);
        if (row is null)
            return null;
        row.Index = making;
        row.Object.Shown = true;
        return row;
    }

    /// <summary>Adds or takes rows at the end and, told so, above the first one. What is being read stays where it is.</summary>
    public void SetCount(int count, int addedAbove = 0)
    {
        if (addedAbove > 0)
        {
            addedAbove = Math.Min(addedAbove, Math.Max(count, 0));
            sizes.InsertRange(0, Enumerable.Repeat(guess, addedAbove));
            foreach (var row in shown)
                row.Index += addedAbove;
            Hold(addedAbove * (guess + Spacing));
        }
        Resize(count);
        for (var i = shown.Count - 1; i >= 0 && shown[i].Index >= sizes.Count; i--)
            PutAway(i);
        if (Start > Math.Max(Length - Window, 0) && !Scroll.Dragging)
            Reach(sizes.Count - 1, 0);
        Build();
    }

    /// <summary>Has the maker fill all shown rows again.</summary>
    public void Refresh()
    {
        PutAllAway();
        Build();
    }

    /// <summary>Brings a row to this distance from the start of the window, as far as the list reaches.</summary>
    public void GoTo(int index, float offset = 0)
    {
        Scroll.StopMoving();
        snapTo = index;
        Reach(index, offset);
    }

    /// <summary>The rows in the window, from the first one on; null behind the last.</summary>
    public ListRow? ShownRow(int place) => place >= 0 && place < shown.Count ? shown[place] : null;

    public override void OnShow() => Scroll.Rows = this;

    public override void OnLateFrame() => Follow();
}

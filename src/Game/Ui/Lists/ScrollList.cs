/*
 * Sets up a ScrollList and keeps its settings, number of rows and pool of row objects. Init finds
 * the scroll box and its content, then ReBuild measures, makes the rows, goes to the top and hooks
 * Follow to the box's movement. InitScrollList is the usual way to fill the list, before or after
 * Init has run, and SetChildCount changes its length later. Rows are never destroyed here: they
 * are hidden, and used again for other indices. Settings that change where rows stand take full
 * effect at the next ReBuild.
 */
namespace Tobrellan.Game;

/// <summary>
/// A grid of any length in a scroll box. Only as many rows exist as can be seen and one line more; those that leave the window
/// come back at its other end, with another index as their name, and are filled anew.
/// </summary>
public partial class ScrollList : Component
{
    public Arrangement arrangement = Arrangement.Vertical;
    public HorizontalAlign horizontalAlign;
    public VerticalAlign verticalAlign;
    public float rowSpace;
    public float columuSpace;
    public float marginTop;
    public float marginBottom;
    public float marginLeft;
    public float marginRight;
    public int maxPerLine;
    public SceneObject? item;           // what rows are copied from

    OnItemRender? onItemRender;
    ValueChangeCallback? MyDelegate;
    ScrollBox? scrollRect;
    Box? content;
    Vector2 viewPort;
    Vector2 itemSize;
    float initIndex;
    int childCount;

    readonly List<SceneObject> items = [];
    readonly Dictionary<int, int> contains = [];    // index in the data to index in items
    readonly List<int> outOfContains = [];          // free items

    public bool Inited { get; private set; }

    public int ChildCount => childCount;

    public Vector2 ViewPort => viewPort;

    public int MaxPerLine { get => maxPerLine; set => SetMaxPerLine(value); }

    bool Stands => arrangement == Arrangement.Vertical;

    public ScrollBox? GetScrollRect() => scrollRect;

    public override void OnCreate() => Init();

    /// <summary>Fills the list. An index other than -1 brings it to that place, as <see cref="GetCurAnchoredPositionIndex"/> told it.</summary>
    public void InitScrollList(SceneObject? template, int itemCount, OnItemRender? itemRender, float contentIndex)
    {
        // ReBuild below fills rows at once, with the old count; without a renderer the earlier one
        // isn't called for the new template.
        onItemRender = null;
        // Without a live template the earlier one and its size stay in use.
        if (template.Live() is { Box: { } box } row)
        {
            item = row;
            itemSize = box.Size;
            ReBuild();
        }
        SetChildCount(itemCount);
        onItemRender = itemRender;
        // Must be set before Init, whose ReBuild reads it.
        initIndex = contentIndex;
        if (Inited)
            BackTop();
        else
            Init();
        if (contentIndex != -1)
            refreshContentAchoredPosition();
    }

    /// <summary>Another number of rows. Those in sight are filled anew.</summary>
    public void SetChildCount(int value, bool forceRender = true)
    {
        childCount = Math.Max(value, 0);
        // Before the list is measured only the number is kept; ReBuild calls this again with it.
        if (totalCount <= 0 || content is null)
            return;
        ResizeContent();
        // Adds just the rows still lacking: 100 indices at 3 per line with 6 lines need 18
        // objects. If the count falls, the surplus rows stay and SortOut hides them.
        for (var next = items.Count; next < Math.Min(childCount, maxPerLine * totalCount); next++)
            CreateItem(next);
        UpdateRectItem(GetCurLineIndex(), true);
    }

    /// <summary>
    /// The index is only checked, not used to place anything. The data must already hold the new
    /// entry, for the rows in sight are filled again by index during the call.
    /// </summary>
    public void AddChild(int index)
    {
        if (index >= 0)
            SetChildCount(childCount + 1);
    }

    public void RemoveChild(int index)
    {
        if (index >= 0 && index < childCount)
            SetChildCount(childCount - 1);
    }

    public void UpdateRectItems(bool forceRender) => UpdateRectItem(GetCurLineIndex(), forceRender);

    /// <summary>
    /// Refills the lines last laid out, without asking the content where it stands now.
    /// </summary>
    public void RefreshViewItem() => UpdateRectItem(scrollLineIndex, true);

    /// <summary>Forgets the rows. They stay hidden in the content and are taken up again.</summary>
    public void ResetChildren()
    {
        if (items.Count == 0 || content is null)
            return;
        items.Clear();
        for (var i = 0; i < content.Object.Count; i++)
            content.Object[i].Shown = false;
    }

    public void SetViewPort(Vector2 size)
    {
        // A change of less than 0.00001 is no reason to make the rows anew.
        if (Vector2.DistanceSquared(size, viewPort) < 1e-10f)
            return;
        viewPort = size;
        ReBuild();
    }

    public void SetMaxPerLine(int value)
    {
        maxPerLine = value;
        ReBuild();
    }

    public void SetArrangement(int value) => arrangement = (Arrangement)value;

    /// <summary>
    /// Only stored, as in SetVerticle: startPos takes it in at the next Measure, for instance
    /// through SetMaxPerLine.
    /// </summary>
    public void SetHorizontal(int value) => horizontalAlign = (HorizontalAlign)value;

    public void SetVerticle(int value) => verticalAlign = (VerticalAlign)value;

    public void SetValueChangeCallback(ValueChangeCallback? callback) => MyDelegate = callback;

    public void StopMovement() => scrollRect?.StopMoving();

    void Init()
    {
        if (Inited)
            return;
        // Place divides whole numbers by it, and zero would throw.
        if (maxPerLine == 0)
            maxPerLine = 1;
        scrollRect = Get<ScrollBox>();
        content = scrollRect?.Content.Live();
        if (content is null)
        {
            Log.Error($"ScrollRect {Object.Name} Has No Content, Please Check And Retry.");
            // Inited stays false, so a later InitScrollList tries again.
            return;
        }
        viewPort = content.Object.Parent?.Box?.Size ?? Object.Box!.Size;
        // Read before the anchors change and written back after, so the content keeps its size.
        // With anchors and pivot in the upper left corner, an offset of zero is the top of the
        // list.
        var size = content.Size;
        content.AnchorLow = content.AnchorHigh = content.Pivot = new Vector2(0, 1);
        content.Size = size;
        content.Offset = Vector2.Zero;
        if (item.Live()?.Box is { } box && itemSize == Vector2.Zero)
            itemSize = box.Size;
        ReBuild();
        Inited = true;
    }

    void ReBuild()
    {
        if (scrollRect is null || content is null || item == null)
            return;
        ResetChildren();
        Measure();
        SetChildCount(childCount);
        BackTop();
        // Clearing keeps Follow from being hooked twice, and from running while the place is
        // restored. It drops listeners added by others too, so they have to be added again after a
        // rebuild.
        scrollRect.Moved.Clear();
        refreshContentAchoredPosition();
        scrollRect.Moved.Add(Follow);
    }

    void CreateItem(int index)
    {
        var parent = content!.Object;
        // Takes up the content's existing children before copying the template; this is how rows
        // dropped by ResetChildren return. Place relies on startPos, so Measure must have run.
        var row = index < parent.Count ? parent[index] : item!.Copy(parent);
        row.LocalScale = Vector3.One;
        row.Name = $"{index}";
        var box = row.Box!;
        box.AnchorLow = box.AnchorHigh = box.Pivot = new Vector2(0, 1);
        box.Size = itemSize;
        Place(row, index);
        items.Add(row);
    }
}

/*
 * Keeps rows only for the part of the list that the window shows, and corrects guessed sizes as
 * rows are laid out. Follow looks for a moved content, another window or a resized row and calls
 * Build, which repeats MakeRows until the sizes hold or the rounds run out. Rows that leave go to
 * the spares, from which NewRow takes them again. All of it rests on two rules: shown is sorted by
 * index, and sizes has an entry for every index in it.
 */
using System.Numerics;

namespace Tobrellan.Engine;

// Which rows are shown, and where they stand. Lengths run from the start of the list: downwards, or to the right.
public sealed partial class RowList
{
    const int MostRounds = 8;

    float seenStart = float.NaN;        // none: to be built when it is shown
    float seenWindow;

    Box Content => Scroll.Content;

    int Axis => Horizontal ? 0 : 1;

    float Window => (Content.Object.Parent?.Box ?? Object.Box!).Size[Axis];

    /// <summary>Where the window begins; below zero while the list is pulled past its start.</summary>
    float Start => Horizontal ? -Content.Offset.X : Content.Offset.Y;

    /// <summary>
    /// PlaceOf counts a gap behind the last row too: three rows of 100 with Spacing 10 give 330,
    /// less 10 is 320.
    /// </summary>
    float Length => PlaceOf(sizes.Count) - (sizes.Count > 0 ? Spacing : 0);

    /// <summary>Called after every move of the content.</summary>
    internal void Follow()
    {
        if (maker is null || !Object.ShownInTree)
            return;
        if (Start != seenStart || Window != seenWindow || SizesChanged())
            Build();
    }

    void Build()
    {
        // NaN differs from any number, so if the list is hidden now, Follow builds it once it is
        // shown.
        seenStart = float.NaN;
        if (maker is null || !Object.ShownInTree)
            return;
        for (var round = 0; round < MostRounds && MakeRows(hold: true); round++) { }
        (seenStart, seenWindow) = (Start, Window);
    }

    void Reach(int index, float offset)
    {
        index = Math.Clamp(index, 0, Math.Max(sizes.Count - 1, 0));
        // Rows on the way there show their true sizes only now.
        for (var round = 0; round < MostRounds; round++)
        {
            // Set anew in each round, because true sizes found on the way move the row's place.
            // Holding the read row would work against this, hence hold: false.
            SetOffset(Math.Clamp(PlaceOf(index) - offset, 0, Math.Max(Length - Window, 0)));
            if (maker is null || !Object.ShownInTree || !MakeRows(hold: false))
                break;
        }
    }

    // True when a row turned out to have another size than thought, so that others may come into the window.
    bool MakeRows(bool hold)
    {
        HangContent();
        // Known rows are measured before the window is worked out, and new ones again after they
        // are made.
        var changed = Measure(hold);
        var (first, end) = InWindow();
        for (var i = shown.Count - 1; i >= 0; i--)
        {
            if (shown[i].Index < first || shown[i].Index >= end)
                PutAway(i);
        }
        // Walks through shown in step with index: with 3 and 4 shown and 2 to 5 wanted, 2 goes in
        // at place 0 and 5 at place 3.
        var place = 0;
        for (var index = first; index < end; index++)
        {
            if (place < shown.Count && shown[place].Index == index)
                place++;
            else if (Make(index) is { } row)
                shown.Insert(place++, row);
            else
                changed |= Skip(index);
        }
        changed |= Measure(hold);
        PlaceRows();
        return changed;
    }

    (int First, int End) InWindow()
    {
        // Rows of 100 with Spacing 10, a start of 150 and a window of 200 give (1, 4): rows 1 to
        // 3. A list that isn't empty yields at least one row, even when pulled far past an end.
        float place = 0, start = Start, end = start + Window;
        int first = 0, behind;
        for (; first < sizes.Count - 1 && place + sizes[first] <= start; first++)
            place += sizes[first] + Spacing;
        for (behind = first; behind < sizes.Count && (place < end || behind == first); behind++)
            place += sizes[behind] + Spacing;
        return (first, behind);
    }

    ListRow? Make(int index)
    {
        // NewRow writes this into the row's Index, so it must be set before the maker runs.
        making = index;
        ListRow? row = null;
        try
        {
            row = maker!(index);
        }
        catch (Exception error)
        {
            // A maker that throws leaves a gap, just as one that returns null.
            Guard.Report(error, this);
        }
        if (row == null)
            return null;
        // Laid out at once, so that the Measure that follows reads its true size.
        Layout.Now(row!.Object);
        return row;
    }

    /// <summary>
    /// True only the first time, or a gap would keep the rounds going. Its Spacing still counts.
    /// </summary>
    bool Skip(int index)
    {
        var had = sizes[index];
        sizes[index] = 0;
        return had != 0;
    }

    // Takes over the true sizes. Those above the row that is read must not push it away.
    bool Measure(bool hold)
    {
        // Chosen while the old sizes still stand. If row 5 is being read and row 3 grows from 100
        // to 140, the content moves by 40 and row 5 stays in sight where it was.
        var reading = hold ? FirstInWindow() : null;
        var changed = false;
        var pushed = 0f;
        foreach (var row in shown)
        {
            var size = row.Object.Box!.Size[Axis];
            var more = size - sizes[row.Index];
            if (more == 0)
                continue;
            changed = true;
            sizes[row.Index] = size;
            if (reading is not null && row.Index < reading.Index)
                pushed += more;
        }
        if (pushed != 0)
            Hold(pushed);
        return changed;
    }

    bool SizesChanged()
    {
        foreach (var row in shown)
        {
            if (row.Object.Box!.Size[Axis] != sizes[row.Index])
                return true;
        }
        return false;
    }

    void PlaceRows()
    {
        var size = Content.Size;
        size[Axis] = MathF.Max(Length, 0);
        Content.Size = size;
        foreach (var row in shown)
        {
            var box = row.Object.Box!;
            Hang(box);
            var offset = box.Offset;
            // Upwards is positive, so a row 220 down the list gets -220.
            offset[Axis] = Horizontal ? PlaceOf(row.Index) : -PlaceOf(row.Index);
            box.Offset = offset;
        }
    }

    float PlaceOf(int index)
    {
        var place = 0f;
        for (var i = 0; i < index; i++)
            place += sizes[i] + Spacing;
        return place;
    }

    /// <summary>The first row that begins within the window.</summary>
    ListRow? FirstInWindow()
    {
        foreach (var row in shown)
        {
            if (PlaceOf(row.Index) >= Start)
                return row;
        }
        // One row may fill the whole window and begin above it; then that row itself is read.
        return shown.Count > 0 ? shown[^1] : null;
    }

    /// <summary>
    /// Moves by the difference through Scroll.Shift, which takes the drag's own places along, so a
    /// finger on the list feels no jump.
    /// </summary>
    void SetOffset(float start)
    {
        HangContent();
        Hold(start - Start);
    }

    // Moves the content so that what has moved within it stays where it is seen.
    void Hold(float way) => Scroll.Shift(Horizontal ? new Vector2(-way, 0) : new Vector2(0, way));

    void HangContent() => Hang(Content);

    // By its upper, or left, edge.
    void Hang(Box box)
    {
        var edge = Horizontal ? 0 : 1;
        // Without this return, each call would set the offset to 0 and lose the scroll position.
        if (box.AnchorLow[Axis] == edge && box.AnchorHigh[Axis] == edge && box.Pivot[Axis] == edge)
            return;
        Vector2 size = box.Size, low = box.AnchorLow, high = box.AnchorHigh, pivot = box.Pivot, offset = box.Offset;
        low[Axis] = high[Axis] = pivot[Axis] = edge;
        offset[Axis] = 0;
        (box.AnchorLow, box.AnchorHigh, box.Pivot) = (low, high, pivot);
        (box.Size, box.Offset) = (size, offset);
    }

    /// <summary>
    /// Known sizes stay and new rows get the guess. Shown rows beyond the new count must be put
    /// away before their sizes are read: Fill does so beforehand, SetCount right after.
    /// </summary>
    void Resize(int count)
    {
        count = Math.Max(count, 0);
        if (count < sizes.Count)
            sizes.RemoveRange(count, sizes.Count - count);
        while (sizes.Count < count)
            sizes.Add(guess);
    }

    void PutAway(int place)
    {
        var row = shown[place];
        shown.RemoveAt(place);
        if (row == null)
            return;
        row.Object.Shown = false;
        if (!spares.TryGetValue(row.Template, out var free))
            spares[row.Template] = free = [];
        free.Push(row);
    }

    void PutAllAway()
    {
        // Backwards, as PutAway removes from the list.
        for (var i = shown.Count - 1; i >= 0; i--)
            PutAway(i);
    }

    ListRow? CopyOf(string template)
    {
        foreach (var known in Templates)
        {
            if (known.Name != template)
                continue;
            var copy = known.Copy(Content.Object);
            // Measuring and placing need a box on every row.
            if (copy.Box is null)
                copy.Add<Box>();
            var row = copy.Get<ListRow>() ?? copy.Add<ListRow>();
            row.Template = template;
            return row;
        }
        Log.Error($"{this}: no row template \"{template}\"");
        return null;
    }
}

/*
 * Works out which lines of a ScrollList are in sight and moves its few rows there. Measure sets
 * how many lines need rows and where the first row stands, and ResizeContent gives the content its
 * full length. When the content moves, Follow compares the line now in sight with the last one
 * laid out and calls UpdateRectItem if they differ. That sets the window of indices, lets SortOut
 * find the rows outside it, and then renames, places and fills those for the new indices. A row's
 * name is the only lasting record of its index.
 */
namespace Tobrellan.Game;

// Which rows are seen, and where they stand. Places count from the content's upper left corner; a line is a row of a standing
// list and a column of a lying one.
public partial class ScrollList
{
    const float Slack = 0.1f;

    int totalCount;             // lines that there are rows for
    int scrollLineIndex;        // first line of the last layout
    int startIndex, endIndex;
    Vector2 startPos;

    float Pitch => Stands ? rowSpace + itemSize.Y : columuSpace + itemSize.X;

    /// <summary>
    /// Rounded up, so a last line that is partly full counts: 10 rows at 3 per line make 4 lines.
    /// </summary>
    int Lines => (int)MathF.Ceiling((float)childCount / maxPerLine);

    /// <summary>The first line in sight; -1 without rows.</summary>
    public int GetCurLineIndex()
    {
        if (items.Count == 0)
            return -1;
        var place = content!.Offset;
        return arrangement switch
        {
            Arrangement.Vertical => Line(place.Y > -Slack ? place.Y : -Slack - marginTop),
            Arrangement.Horizontal => Line(place.X < Slack ? place.X : Slack - marginLeft),
            _ => 0,
        };

        int Line(float way) => (int)MathF.Floor(MathF.Abs(way) / Pitch);
    }

    /// <summary>How many lines it is scrolled, with fractions. A list filled again can be brought back to it.</summary>
    public float GetCurAnchoredPositionIndex() => content is null ? 0 : arrangement switch
    {
        Arrangement.Vertical => (content.Offset.Y - marginTop) / Pitch,
        Arrangement.Horizontal => (content.Offset.X - marginLeft) / Pitch,
        _ => 0,
    };

    public void BackTop()
    {
        if (content is null)
            return;
        content.Offset = Vector2.Zero;
        UpdateRectItem(0, true);
    }

    public void BackBottom()
    {
        if (content is null)
            return;
        content.Offset = Stands ? new Vector2(0, content.Height - viewPort.Y) : new Vector2(viewPort.X - content.Width, 0);
        UpdateRectItem(Lines + 1 - totalCount, true);
    }

    void refreshContentAchoredPosition()
    {
        // The inverse of GetCurAnchoredPositionIndex; -1 leaves the content where it is.
        if (initIndex < 0 || content is null)
            return;
        var place = content.Offset;
        if (Stands)
            place.Y = marginTop + initIndex * Pitch;
        else
            place.X = marginLeft + initIndex * Pitch;
        content.Offset = place;
    }

    void Follow(Vector2 position)
    {
        MyDelegate?.Invoke(GetCurAnchoredPositionIndex());
        var line = GetCurLineIndex();
        // Within a line nothing changes hands, so rows are touched only when another line comes
        // first.
        if (line != scrollLineIndex)
            UpdateRectItem(line, false);
    }

    void Measure()
    {
        // Width and height of one full line across, with gaps only between its members: 3 columns
        // of 100 with gaps of 10 take 320. In a window 800 wide, Middle then starts at 400 - 160 =
        // 240.
        var wide = maxPerLine * itemSize.X + (maxPerLine - 1) * columuSpace;
        var high = maxPerLine * itemSize.Y + (maxPerLine - 1) * rowSpace;
        (totalCount, startPos) = arrangement switch
        {
            Arrangement.Vertical => (Seen(viewPort.Y, itemSize.Y), new Vector2(
                horizontalAlign switch
                {
                    HorizontalAlign.Left => marginLeft,
                    HorizontalAlign.Middle => viewPort.X / 2 - wide / 2,
                    HorizontalAlign.Right => viewPort.X - marginRight - wide,
                    _ => 0,
                }, -marginTop)),
            Arrangement.Horizontal => (Seen(viewPort.X, itemSize.X), new Vector2(marginLeft, verticalAlign switch
            {
                VerticalAlign.Top => -marginTop,
                VerticalAlign.Middle => high / 2 - viewPort.Y / 2,
                VerticalAlign.Bottom => marginBottom + high - viewPort.Y,
                _ => 0,
            })),
            _ => (0, default),
        };

        // One line more than fits, since a scrolled window can cut a line at both ends: a window
        // of 450 and rows of 100 give 5 + 1 = 6. A size of zero gives no lines, and SetChildCount
        // then makes no rows.
        static int Seen(float window, float size) => size > 0 ? (int)MathF.Ceiling(window / size) + 1 : 0;
    }

    void ResizeContent()
    {
        var lines = Lines;
        var place = content!.Offset;
        if (Stands)
        {
            content.Size = new Vector2(viewPort.X, marginTop + marginBottom + lines * itemSize.Y + (lines - 1) * rowSpace);
            // After the list gets shorter the offset may lie beyond its new end, so it is drawn
            // back to the last full window.
            var hidden = content.Height - viewPort.Y;
            if (hidden > 0 && place.Y > hidden)
                content.Offset = place with { Y = hidden };
        }
        else
        {
            content.Size = new Vector2(marginLeft + marginRight + lines * itemSize.X + (lines - 1) * columuSpace, viewPort.Y);
            var hidden = content.Width - viewPort.X;
            if (hidden > 0 && place.X < -hidden)
                content.Offset = place with { X = -hidden };
        }
    }

    void Place(SceneObject row, int index)
    {
        var (line, inLine) = Math.DivRem(index, maxPerLine);
        var (column, down) = Stands ? (inLine, line) : (line, inLine);
        row.Box!.Offset = new Vector2(startPos.X + column * (itemSize.X + columuSpace), startPos.Y - down * (itemSize.Y + rowSpace));
    }

    void UpdateRectItem(int line, bool forceRender)
    {
        if (line < 0)
            return;
        startIndex = line * maxPerLine;
        endIndex = Math.Min((line + totalCount) * maxPerLine, childCount);
        SortOut();
        for (var index = startIndex; index < endIndex; index++)
        {
            if (!contains.TryGetValue(index, out var place))
            {
                if (outOfContains.Count == 0)
                    break;
                place = outOfContains[0];
                outOfContains.RemoveAt(0);
                items[place].Shown = true;
                items[place].Name = $"{index}";
                Place(items[place], index);
            }
            else if (!forceRender)
            {
                // A row that stays in the window keeps its content unless a refill is asked for.
                continue;
            }
            onItemRender?.Invoke(index, items[place]);
        }
        scrollLineIndex = line;
    }

    // Rows outside the window are free for others.
    void SortOut()
    {
        contains.Clear();
        outOfContains.Clear();
        for (var place = 0; place < items.Count; place++)
        {
            // TryAdd fails for a second row of the same name, which so becomes free instead of
            // covering the first.
            var isSeen = int.TryParse(items[place].Name, out var index) && index >= startIndex && index < endIndex && contains.TryAdd(index, place);
            if (!isSeen)
                outOfContains.Add(place);
            items[place].Shown = isSeen;
        }
    }
}

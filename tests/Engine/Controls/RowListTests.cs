/*
 * Scrolls lists of rows that exist only near the window and checks that what the player reads
 * stays where it was. Fill gives the list a count and a method, here Write, that makes a row when
 * its index comes into view. SetCount and Refresh tell it that the texts behind it have changed,
 * so texts must be changed first. TopOf and Texts look at the rows shown now and find them by the
 * message that Write keeps in the Tag.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine.Inputs;

namespace Tobrellan.Tests.Engine.Controls;

public class RowListTests : CanvasTest
{
    RowList list = null!;
    List<string> texts = null!;

    [SetUp]
    public void OpenList()
    {
        list = NewList(lying: false);
        texts = [.. Enumerable.Range(0, 50).Select(i => $"message {i}")];
    }

    [Test]
    public void OnlyRowsInTheWindowExist()
    {
        list.Fill(texts.Count, Write);
        // The first rows are 100, 120 and 140 high, which fills the window of 300, so there is no
        // fourth.
        Assert.That((Texts(), list.ShownRow(3)), Is.EqualTo(("message 0 message 1 message 2", (ListRow?)null)));
        list.GoTo(20);
        // GoTo swaps the rows at once, without waiting for a frame.
        Assert.That(list.ShownRow(0)!.Index, Is.EqualTo(20));
        Frames(5);
        Assert.That(TopOf("message 20"), Is.Zero.Within(0.01f));
        list.GoTo(49);
        Frames(1);
        Assert.That(list.Scroll.Position.Y, Is.Zero.Within(0.001f), "the last row ends the list");
        Assert.That(list.Scroll.Content.Object.Count, Is.LessThan(8), "rows are used again");
    }

    // Older messages arrive while the player reads.
    [TestCase(true)]
    [TestCase(false)]
    public void RowsAddedAboveLeaveTheReadRowInPlace(bool told)
    {
        list.Fill(texts.Count, Write);
        list.GoTo(10, 35);
        Frames(2);
        var place = TopOf("message 10");
        Assert.That(place, Is.EqualTo(35).Within(0.01f));
        texts.InsertRange(0, Enumerable.Range(0, 30).Select(i => $"older {i}"));
        // Told that 30 rows came in front, the list shifts by itself. Otherwise the test goes to
        // 10 + 30 with the same gap of 35.
        list.SetCount(texts.Count, told ? 30 : 0);
        list.Refresh();
        if (!told)
            list.GoTo(40, 35);
        Frames(2);
        Assert.That(TopOf("message 10"), Is.EqualTo(place).Within(0.01f));
        // Scrolling up shows their true heights one by one; nothing jumps.
        for (var i = 0; i < 20; i++)
        {
            // The second shown row is followed, since the first may leave the window. Its index
            // and top are noted before the content moves.
            var reading = list.ShownRow(1)!;
            var (index, top) = (reading.Index, TopOf(texts[reading.Index]));
            list.Scroll.Content.Offset -= new Vector2(0, 50);
            Frames(1);
            // The row may now stand in another slot, found from its distance to the first shown
            // index. If it has left the window, this round checks nothing.
            if (list.ShownRow(list.ShownRow(0)!.Index == index ? 0 : index - list.ShownRow(0)!.Index) is { } same && same.Index == index)
                Assert.That(TopOf(texts[index]), Is.EqualTo(top - 50).Within(0.01f).Or.EqualTo(top + 50).Within(0.01f));
        }
    }

    [Test]
    public void ARowThatGrowsPushesTheNextOnes()
    {
        list.Fill(texts.Count, Write);
        Frames(1);
        var (first, second) = (list.ShownRow(0)!, TopOf("message 1"));
        // The height is changed behind the list's back, and the next frame must notice it and move
        // the rows below by the same 40.
        first.Object.Box!.Height += 40;
        Frames(1);
        Assert.That(TopOf("message 1"), Is.EqualTo(second + 40).Within(0.01f));
    }

    [Test]
    public void ShrinkingPullsTheEndBack()
    {
        list.Fill(texts.Count, Write);
        list.GoTo(49);
        // The list stands at its end when 40 rows vanish, so its place no longer exists, and it
        // must come to rest on the new last row.
        texts.RemoveRange(10, 40);
        list.SetCount(10);
        list.Refresh();
        Frames(1);
        Assert.That(list.Scroll.Position.Y, Is.Zero.Within(0.001f));
        Assert.That(Texts(), Does.EndWith("message 9"));
    }

    [Test]
    public void ACarouselBringsARowToTheMiddle()
    {
        var reel = NewList(lying: true);
        reel.Snap = true;
        reel.Fill(9, _ => reel.NewRow("row"));
        reel.GoTo(4, 100);      // 200 wide in a window of 400
        Frames(90);
        // Row 4 spans 100 to 300 in the window and is centred. Half of row 3 shows to its left,
        // which makes row 4 the second shown.
        var row = reel.ShownRow(1)!;
        Assert.That((row.Index, reel.SnapDistance(row)), Is.EqualTo((4, 0f)));
        Hand.Down(X, Y);
        // 150 to the left puts the middle of row 5 just 50 from the window's middle and that of
        // row 4 150 away, so the reel settles on row 5.
        for (var way = 0; way >= -150; way -= 30)
        {
            Hand.Move(X + way, Y);
            Frames(10);
        }
        Hand.Up(X - 150, Y);
        Frames(90);
        row = reel.ShownRow(1)!;
        Assert.That((row.Index, MathF.Round(reel.SnapDistance(row))), Is.EqualTo((5, 0f)));
    }

    ListRow? Write(int index)
    {
        var row = list.NewRow("row")!;
        row.Object.Tag = texts[index];
        // Heights go from 100 to 220 by index, so the place of a row cannot be worked out from one
        // height for all.
        row.Object.Box!.Height = 100 + index % 7 * 20;
        return row;
    }

    RowList NewList(bool lying)
    {
        var window = AddImage("list", UiCanvas, 400, 300);
        var scroll = window.Object.Add<ScrollBox>();
        (scroll.Horizontal, scroll.Vertical) = (lying, !lying);
        scroll.Content = AddImage("Content", window.Object, 400, 300).Box;
        var template = AddImage("row", UiCanvas, 200, 100).Object;
        // The template is hidden, so that it is not drawn on the canvas itself and serves just as
        // the pattern for NewRow.
        template.Shown = false;
        var rows = window.Object.Add<RowList>();
        rows.Horizontal = lying;
        rows.Templates.Add(template);
        return rows;
    }

    string Texts()
    {
        var shown = new List<string>();
        for (var i = 0; list.ShownRow(i) is { } row; i++)
            shown.Add(row.Object.Tag);
        return string.Join(' ', shown);
    }

    // From the window's upper edge down to the row's.
    float TopOf(string text)
    {
        for (var i = 0; list.ShownRow(i) is { } row; i++)
        {
            // Both offsets have y upwards: a row at -220 in content moved up by 100 is 120 below
            // the edge.
            if (row.Object.Tag == text)
                return -list.Scroll.Content.Offset.Y - row.Object.Box!.Offset.Y;
        }
        // Not shown gives NaN, which no comparison with a number accepts, so a missing row fails
        // the test.
        return float.NaN;
    }
}

/*
 * Builds small trees of boxes under one panel, 500 by 300, and checks where Row, Column, Grid and
 * Fit put them. A change to a box is laid out in the next frame, or at once by Layout.Now, so
 * every check comes after one of the two. Positions are read in two ways: LocalPosition counts
 * from the middle of the panel, while Offset, for laid out children, counts from its upper left
 * corner with y falling downwards.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Boxes;

public class LayoutTests : EngineTest
{
    // Stands for a text: 10 high for each line of 100.
    class Words : Component, IPreferredSize
    {
        public float Length;

        public float PreferredWidth => Length;

        /// <summary>
        /// Depends on the width, so the width must be settled before the height is asked for: a
        /// length of 900 in a box 400 wide is 2.25 lines, rounded up to 3, thus 30 high.
        /// </summary>
        public float PreferredHeight => 10 * MathF.Ceiling(Length / Object.Box!.Width);
    }

    Box panel = null!;

    [SetUp]
    public void OpenPanel()
    {
        panel = new SceneObject("panel").Add<Box>();
        panel.Size = new Vector2(500, 300);
    }

    // Middles of three children, 100, 50 and 100 wide, from the panel's left edge.
    [TestCase(0, 0, "50 125 200")]
    [TestCase(20, 0.5f, "155 250 345")]
    [TestCase(-30, 1, "360 405 450")]
    public void ARowPlacesItsChildren(float spacing, float align, string places)
    {
        var row = panel.Object.Add<Row>();
        (row.Spacing, row.Align) = (spacing, new Vector2(align, 0));
        Box[] children = [AddBox("a", 100), AddBox("b", 50), AddBox("c", 100)];
        Frames(1);
        Assert.That(string.Join(' ', children.Select(child => child.Object.LocalPosition.X + 250)), Is.EqualTo(places));
        // Align 0 in y means the bottom: the lower edge is at -150, and half of the child's height
        // of 50 is added.
        Assert.That(children[1].Object.LocalPosition.Y, Is.EqualTo(-150 + 25));
    }

    [Test]
    public void TheOthersCloseUpWhenOneIsHiddenMovedOrDestroyed()
    {
        panel.Object.Add<Column>();
        Box[] children = [AddBox("a", 100), AddBox("b", 50), AddBox("c", 20)];
        Frames(1);
        // The boxes above take 100 and 50, and half of its own 20 makes 160. Hiding the second one
        // takes its 50 away again.
        Assert.That(children[2].Offset.Y, Is.EqualTo(-160));
        children[1].Object.Shown = false;
        Frames(1);
        Assert.That(children[2].Offset.Y, Is.EqualTo(-110));
        // Order among the children decides the order in the column, so the box sent to the back
        // becomes the first.
        children[2].Object.ToBack();
        Frames(1);
        Assert.That(children[2].Offset.Y, Is.EqualTo(-10));
        children[2].Object.Destroy();
        Frames(1);
        Assert.That(children[0].Offset.Y, Is.EqualTo(-50));
        children[0].Height = 30;
        children[1].Object.Shown = true;
        Frames(1);
        Assert.That(children[1].Offset.Y, Is.EqualTo(-55));
    }

    [Test]
    public void ChildrenShareTheRoomTheyAreGiven()
    {
        var row = panel.Object.Add<Row>();
        (row.ControlWidth, row.ControlHeight, row.ExpandHeight) = (true, true, true);
        // The sides come as left, top, right, bottom. That leaves 460 by 240 for the children.
        row.Padding = new Border(10, 20, 30, 40);
        Box small = AddBox("a", 1), large = AddBox("b", 1);
        (small.Object.Add<LayoutItem>().PreferredWidth, small.Object.Get<LayoutItem>()!.GrowX) = (60, 1);
        (large.Object.Add<LayoutItem>().PreferredWidth, large.Object.Get<LayoutItem>()!.GrowX) = (100, 2);
        Layout.Now(panel.Object);
        // Wishes of 60 and 100 leave 300 over, shared 1 to 2: 60 + 100 and 100 + 200.
        Assert.That((small.Width, large.Width, small.Height), Is.EqualTo((160f, 300f, 240f)));
        panel.Width = 120;
        Frames(1);
        // 120 less the padding leaves 80 for wishes of 160, so each child gets half of what it
        // asked for.
        Assert.That((small.Width, large.Width), Is.EqualTo((30f, 50f)), "less than they would like");
    }

    // A speech bubble: the text wraps, the bubble grows with it, and so does the list around it.
    [Test]
    public void FittedBoxesGrowFromTheInsideOut()
    {
        panel.Object.Add<Column>().ControlWidth = true;
        panel.Object.Get<Column>()!.ExpandWidth = true;
        panel.Object.Add<Fit>().Height = true;
        var bubble = AddBox("bubble", 1).Object;
        var inner = bubble.Add<Column>();
        (inner.ControlWidth, inner.ControlHeight, inner.Padding) = (true, true, new Border(50, 5, 50, 5));
        bubble.Add<Fit>().Height = true;
        var words = new SceneObject("text", bubble).Add<Words>();
        words.Object.Add<Box>();
        words.Length = 900;
        Layout.Now(panel.Object);
        // Widths go inwards, 500 less 50 on either side; heights come back out, 3 lines make 30,
        // and 5 above and below make 40 for bubble and panel.
        Assert.That((words.Object.Box!.Width, bubble.Box!.Height, panel.Height), Is.EqualTo((400f, 40f, 40f)));
    }

    [Test]
    public void ABoxStretchedAcrossItsParentIsFittedToo()
    {
        var words = AddBox("text", 1).Object.Add<Words>();
        words.Length = 900;
        words.Object.Box!.Fill();
        words.Object.Add<Fit>().Height = true;
        Frames(1);
        // The width follows the parent and the height follows the text: 900 needs 2 lines at 500
        // and 3 at 300.
        Assert.That(words.Object.Box.Size, Is.EqualTo(new Vector2(500, 20)));
        panel.Size = new Vector2(300, 100);
        Frames(1);
        Assert.That(words.Object.Box.Size, Is.EqualTo(new Vector2(300, 30)));
    }

    /// <summary>
    /// With neither count given, as many cells as fit are set side by side: 4 times 110 and 3 gaps
    /// of 20 are just 500. A single row runs on past the panel's edge.
    /// </summary>
    [TestCase(0, 0, 4, 2)]
    [TestCase(3, 0, 3, 2)]
    [TestCase(0, 1, 6, 1)]
    public void AGridFillsLineByLine(int columns, int rows, int across, int lines)
    {
        var grid = panel.Object.Add<Grid>();
        (grid.Cell, grid.Spacing, grid.Columns, grid.Rows) = (new Vector2(110, 60), new Vector2(20, -10), columns, rows);
        panel.Object.Add<Fit>().Height = true;
        for (var i = 0; i < 6; i++)
            AddBox($"{i}", 5);
        Frames(1);
        var last = panel.Object[5].Box!;
        // Lines are 60 high with -10 between, so each starts 50 below the one before. With 4
        // across, the sixth cell is second in its line, at 55 + 130.
        Assert.That((last.Offset.X, last.Offset.Y), Is.EqualTo((55 + 5 % across * 130f, -30 - (lines - 1) * 50f)));
        Assert.That((last.Width, panel.Height), Is.EqualTo((110f, lines * 50f + 10)));
    }

    [Test]
    public void NothingIsLaidOutWhileNothingChanges()
    {
        panel.Object.Add<Row>();
        var child = AddBox("a", 100);
        panel.Object.Add<Fit>().Width = true;
        Frames(2);
        child.Offset = new Vector2(77, 0);      // a tween moves it
        // Moving a child is no reason to lay out again, or the row would pull the box back and
        // undo the tween.
        Frames(2);
        Assert.That(child.Offset.X, Is.EqualTo(77));
        // The earlier frames have settled the layout, so the count covers just the width changes
        // and the frames that answer them. The last width is 50 + 99.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            child.Width = 50 + i;
            Loop.Frame(1 / 60.0);
        }
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
        Assert.That(panel.Width, Is.EqualTo(149));
    }

    Box AddBox(string name, float size)
    {
        var box = new SceneObject(name, panel.Object).Add<Box>();
        // One number sets both sides, so the boxes are square and the same sizes serve rows and
        // columns.
        box.Size = new Vector2(size);
        return box;
    }
}

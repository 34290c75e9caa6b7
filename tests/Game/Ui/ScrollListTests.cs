/*
 * Checks that a long list gets by with a few row objects that are filled again while it scrolls.
 * MakeList builds a small canvas by hand for each test; the callback notes each index in filled,
 * so a test can see which rows were written and when. Moving content.Offset stands in for the
 * player's finger.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

public class ScrollListTests : GameTest
{
    readonly List<int> filled = [];
    ScrollList list = null!;
    Box content = null!;

    // A window of 500 with lines of 100: five are seen, one more is ready.
    [SetUp]
    public void MakeList()
    {
        filled.Clear();
        var canvas = new SceneObject("Canvas");
        canvas.Add<Box>().Size = new(1000, 1000);
        canvas.Add<Canvas>();
        var window = new SceneObject("Window", canvas);
        window.Add<Box>().Size = new(300, 500);
        content = new SceneObject("Content", window).Add<Box>();
        var row = new SceneObject("Row", canvas) { Shown = false };
        row.Add<Box>().Size = new(100, 100);
        window.Add<ScrollBox>().Content = content;
        list = window.Add<ScrollList>();
        list.SetMaxPerLine(3);
        list.InitScrollList(row, 10000, (index, _) => filled.Add(index), -1);
    }

    [Test]
    public void TenThousandRowsNeedEighteenObjects()
    {
        // Six lines of three rows make 18 objects.
        Assert.That(content.Object.Count, Is.EqualTo(18));
        Assert.That(filled, Is.EqualTo(Enumerable.Range(0, 18)));
        // 10000 rows in threes need 3334 lines, the last with a single row.
        Assert.That(content.Height, Is.EqualTo(3334 * 100));
    }

    [Test]
    public void AScrolledLineFillsItsThreeRowsOnly()
    {
        // Lets the list settle, so that only fills caused by the scroll are noted after the
        // clearing.
        Frames(2);
        filled.Clear();
        content.Offset = new(0, 100);
        Frames(1);
        Assert.That(filled, Is.EqualTo(new[] { 18, 19, 20 }));
        Assert.That(content.Object.Child("19")!.Box!.Offset, Is.EqualTo(new System.Numerics.Vector2(100, -600)));
    }

    [Test]
    public void AShorterListComesBackToItsEnd()
    {
        list.BackBottom();
        list.SetChildCount(20);
        // 20 rows make 7 lines, 700 high; less the window of 500, the end lies at 200. From there
        // rows 6 to 19 are left, so 14 of the 18 objects show.
        Assert.That(content.Offset.Y, Is.EqualTo(200));
        Assert.That(Enumerable.Range(0, 18).Count(i => content.Object[i].Shown), Is.EqualTo(14));
    }

    [Test]
    public void APlaceThatWasTakenDownBringsItBack()
    {
        // In the middle of a line, so a place rounded to whole lines would be noticed.
        content.Offset = new(0, 2550);
        var place = list.GetCurAnchoredPositionIndex();
        // No row is passed this time; the list goes on with the one from MakeList.
        list.InitScrollList(null, 10000, (_, _) => { }, place);
        Assert.That(content.Offset.Y, Is.EqualTo(2550));
    }
}

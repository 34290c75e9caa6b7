/*
 * Checks that a LimitBoardAni, once opened, closes again after a while without being told to, and
 * that its close callback is called once for a closing that is completed. The tests open boards
 * with DisplayBoard, step frames and look at isOpened, the scale and the number of calls.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Widgets;

public class LimitBoardTests : GameTest
{
    [Test]
    public void ABoardClosesByItselfAndTellsOfItOnce()
    {
        var board = new SceneObject("board") { Shown = false }.Add<LimitBoardAni>();
        var told = 0;
        board.SetCloseCallback(() => told++);
        board.DisplayBoard(false);
        Frames(2);
        board.CloseBoard(false);
        Frames(2);

        // Opened again while it shrinks, and once more while it is open
        board.DisplayBoard(true);
        Frames(120);
        board.DisplayBoard(true);
        // Two seconds after reopening the board is at full size. The closing that was broken off
        // has not been reported, and neither has the repeated call hidden or shrunk it.
        Assert.That((board.Object.LocalScale.X, told), Is.EqualTo((1f, 0)));
        Frames(90);
        Assert.That((board.isOpened, board.Object.LocalScale.X, told), Is.EqualTo((false, 0f, 1)));
        // Closing a board that has already closed itself hides its object, but must not report a
        // second time.
        board.CloseSoonBoard(true);
        Assert.That((board.Object.Shown, told), Is.EqualTo((false, 1)));
    }

    [Test]
    public void BoardsThatOpenedTogetherAllCloseByThemselves()
    {
        var first = new SceneObject("board") { Shown = false }.Add<LimitBoardAni>();
        // The second board is a copy made before either was opened, so both start from the same
        // hidden state.
        LimitBoardAni[] boards = [first, first.Object.Copy(first.Object.Parent).Get<LimitBoardAni>()!];
        foreach (var board in boards)
        {
            board.DisplayBoard(true);
            Frames(10);
        }
        // Four seconds in which nobody closes anything: each board must keep its own time, and
        // opening the second must not stop the first.
        Frames(240);
        Assert.That(boards.Select(static board => board.isOpened), Is.All.False);
    }
}

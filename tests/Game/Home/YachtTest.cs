/*
 * Shared ground for the yacht tests: short ways to the managers and tables, setup aboard, a
 * restart that keeps the saved files, and the taps for paying, choosing and confirming. Board
 * comes first, since the other helpers need a running game and mostly a loaded floor. Paying a
 * task leads to the skin sheet, so the usual order is OpenList, Pay, Choose, Confirm.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Home;

/// <summary>A player aboard, with so many tasks done and so many tickets.</summary>
public abstract class YachtTest : MapTest
{
    protected const int Bed = 7001003;
    protected const string Menu = "HomeMenuPanel/", Sheet = "HomeItemSkinDialog/HomeItemBg/";

    protected static YachtTaskManager Tasks => YachtTaskManager.Instance;
    protected static TaskInfoTable Table => CDManager.Data<TaskInfoTable>();
    protected static HomeSceneManager Floor => HomeSceneManager.instance!;
    protected static int Tickets => PlayerRuntimeData.PlayerTickets();

    protected static YachtItem Item(int id) => Floor.GetYachtItemByItemID(id)!;

    /// <summary>
    /// The index of a task equals the number of tasks ahead of it in the table, so it also serves
    /// as a count of tasks done. An unknown ID gives -1.
    /// </summary>
    protected static int Before(int taskId) => Table.TaskInfo.FindIndex(task => task.id == taskId);

    /// <summary>
    /// The task count comes as a function because it often reads the task table; it is called after
    /// the game has started.
    /// </summary>
    protected void Board(Func<int> tasks, int tickets = 50, string scene = "Home")
    {
        PlayerStand.Start(Run, reached: 12);
        PlayerRuntimeData.PlayerTickets(tickets - Tickets, false);
        YachtStand.Furnish(tasks(), skin: 1);
        PlayerStand.HearTheNews();
        YachtStand.Enter(Run, scene);
    }

    /// <summary>The window is closed, or the game cut off, and started again as far as the title.</summary>
    protected void Restart(bool isCutOff = false)
    {
        var now = Clock.DeviceUtc;
        // The order decides what survives. A cut-off copies the files before Dispose, so whatever
        // shutdown writes is lost; an orderly close disposes first and the copy includes it.
        if (isCutOff)
            Files.ForceToDisk();
        else
            Run.Dispose();
        var disk = Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Files.Data, file), File.ReadAllBytes);
        if (isCutOff)
            Run.Dispose();
        // The new game starts at the same moment as the old one stopped, then gets the files back;
        // preferences are reloaded because they were read before the files returned.
        Run = Headless.Start(utc: now);
        foreach (var (file, bytes) in disk)
            Files.Write(file, bytes);
        Prefs.Reload();
        PlayerStand.ReachTitle(Run);
    }

    protected void OpenList()
    {
        Run.Tap(Menu + "LeftSideBarPanel/HomeTaskBtn");
        Run.Seconds(4.5);
    }

    protected void Pay(int taskId) => Run.Tap($"Task_{taskId}/TaskItemBGImg/DoBtn");

    protected void Choose(int skin)
    {
        Run.Until(() => IsOpen("HomeItemSkinDialog"), 6, "the skins");
        Run.Seconds(1);
        // Skins count from 1 and their templates from 0, so skin 2 is SkinBgTemplate1.
        Run.Tap($"{Sheet}ScrollView/Viewport/Content/SkinBgTemplate{skin - 1}");
        Run.Seconds(0.6);
    }

    protected void Confirm()
    {
        Run.Tap(Sheet + "PurchaseSkinBtn");
        Run.Seconds(1.5);
    }

    protected void Hold(int itemId, double seconds)
    {
        // The room is the fourth and third digit from the end of the ID's leading part: 7001003 /
        // 1000 = 7001, and 7001 % 100 = 1.
        CameraHandle.Instance!.MoveToPos(new Vector3(Floor.GetRoomWorldPosition(itemId / 1000 % 100), 0), 0);
        Run.Seconds(0.3);
        var point = Camera.Main.ToScreen(Item(itemId).Object.ToWorldPoint(new Vector3(Item(itemId).Middle, 0)));
        Input.Push(new InputEvent(InputKind.TouchDown) { Point = point });
        Run.Seconds(seconds);
        Input.Push(new InputEvent(InputKind.TouchUp) { Point = point });
        Run.Frames(2);
    }

    /// <summary>
    /// Checks input in three ways: the global switch is on, no touch lock remains registered, and
    /// the exit button is what a tap at its place would reach, so nothing invisible covers it.
    /// </summary>
    protected static void AssertAllIsFree()
    {
        Assert.That(UiInput.Enabled, "taps are off");
        Assert.That(TouchEventsManager.MoveableDict.Values.SelectMany(keys => keys), Is.Empty);
        Assert.That(UiInput.ControlAt(Headless.PlaceOf(Menu + "LeftSideBarPanel/ExitHomeBtn"))?.Name, Is.EqualTo("ExitHomeBtn"));
    }
}

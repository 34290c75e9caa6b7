/*
 * Brings a save to a chosen stage of furnishing without play, and steers a run aboard and to a
 * room. Furnish walks the task table from its start, lets Do apply each task to the save and mark
 * it finished, and saves once at the end. The debug commands turn a task id or room number into
 * such a count. Furnish before Enter, so that the scene is built from the finished save.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.TaskTarget;

namespace Tobrellan.Game;

/// <summary>A yacht that is furnished so far, for pictures, tests and developers.</summary>
public static class YachtStand
{
    const int Styles = 3;

    /// <summary>Does the first tasks for nothing. Skin 0 gives the rooms their styles in turn.</summary>
    public static void Furnish(int tasks, int skin = 0)
    {
        foreach (var task in CDManager.Data<TaskInfoTable>().TaskInfo.Take(tasks))
            Do(task, skin);
        PlayerRuntimeData.Save();
    }

    [DebugCommand("Yacht: do the tasks up to id (4RRRnnn)")]
    public static void FurnishUpTo(int taskId)
    {
        // The count serves as the length of a prefix, so the table must be sorted by id.
        Furnish(CDManager.Data<TaskInfoTable>().TaskInfo.Count(task => task.id <= taskId));
        if (HomeSceneManager.instance is not null)
            GoAboard();
    }

    /// <summary>
    /// Room 3 gives 4000999 + 3000 = 4003999, the highest id that the pattern 4RRRnnn allows for
    /// that room.
    /// </summary>
    [DebugCommand("Yacht: finish the rooms up to number")]
    public static void FinishRooms(int room) => FurnishUpTo(4000999 + room * 1000);

    [DebugCommand("Yacht: go aboard [floor]")]
    public static void GoAboard(int floor = -1) => Global.JumpSceneToHome(floor);

    static void Do(TaskInfo task, int skin)
    {
        // Finished tasks are passed over, so furnishing again, or further, does not apply them
        // twice.
        if (YachtTaskManager.Instance.IsHadCompletedTheTask(task.id) || PlayerRuntimeData.SaveDataRef?.YachtInfo is not { } yacht)
            return;
        var (kind, subject) = ((ETaskTargetType)task.targets[0].type, task.targets[0].param);
        if (kind is ETaskTargetType.ETTT_UnlockHome or ETaskTargetType.ETTT_UnlockFloor)
        {
            yacht.UnlockRoom(subject);
        }
        else
        {
            var item = new YachtItemData(subject);
            // With skin 0, rooms 1, 2, 3 and 4 get styles 1, 2, 3 and 1. A repaired item ignores
            // this and takes skin 1.
            var style = skin > 0 ? skin : (CDManager.Data<YachtDecoInfoTable>().GetRoomID(subject) - 1) % Styles + 1;
            item.UseSkin(kind == ETaskTargetType.ETTT_RepairItem ? 1 : style);
            yacht.ActivateYachtItem(item);
        }
        YachtTaskManager.Instance.TaskFinalStep(task.id);
    }

    /// <summary>Goes aboard and waits until the player may act.</summary>
    public static void Enter(Headless run, string scene = "Home")
    {
        var before = HomeSceneManager.instance;
        Global.JumpSceneAsync(scene, false);
        // The manager of the scene being left may still be alive after the jump, so the wait asks
        // for a different one that has also finished scaling.
        run.Until(() => HomeSceneManager.instance.Live() is { mScaling: false } home && !ReferenceEquals(home, before), 20, "the yacht");
        run.Seconds(0.7);
    }

    /// <summary>Turns the camera to a room; 0 shows all of the floor.</summary>
    public static void Look(int room)
    {
        if (room < 0 || HomeSceneManager.instance is not { } home || CameraHandle.Instance is not { } camera)
            return;
        if (room == 0)
        {
            home.ChangeTheCameraScale(isNormal: false);
            camera.UpdateScreenSize(27, 0);
        }
        camera.MoveToPos(room == 0 ? new Vector3(2.8f, 6, 0) : new Vector3(home.GetRoomWorldPosition(room), 0), 0);
    }
}

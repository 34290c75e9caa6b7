/*
 * Carries out a task on the yacht: it places or repairs an item, or opens a room or a floor.
 * CanBeDone checks the subject before payment; ApplyTarget then closes the dialog and branches on
 * Kind. The branches move the task on themselves, except that an item with skins leaves this to
 * the skin sheet. Delayed work hangs on Home rather than on the row, whose dialog is closing by
 * then.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.TaskTarget.ETaskTargetType;

namespace Tobrellan.Game;

// What a task does to the yacht.
public partial class TaskInfoItem
{
    /// <summary>
    /// Placing the first also activates the item contBedID; repairing the second also unlocks a
    /// skin of the item ToggleItemID.
    /// </summary>
    const int CabinFloor = 7001001, MirrorBall = 7005033;

    static HomeSceneManager Home => HomeSceneManager.instance!;

    /// <summary>
    /// For these kinds Subject is an item's ID; for the two that open something it is a room.
    /// </summary>
    bool NeedsItem => Kind is ETTT_Rep or ETTT_UnlockHomeItem or ETTT_RepairItem or ETTT_PlayUnLockAnimation;

    // Asked before a ticket is taken.
    bool CanBeDone()
    {
        // A Subject of -1 means that no room is known for the task, so it is refused before it
        // costs anything.
        if (OpensRoom && Subject == -1)
            DataAnalysis.RecordLogMessage("[CheckYachtRoomsUnlocked] GetRoomID By TaskID  " + TaskID + "  TaskInfoTable is not have this ID");
        else if (NeedsItem && HomeSceneManager.instance.Live()?.GetYachtItemByItemID(Subject) is null)
            Log.Error($"Can not Find YachtItem: {Subject} ,When {Kind} ");
        else
            return true;
        return false;
    }

    void ApplyTarget(bool isPaid)
    {
        DoBtn.Object.Shown = false;
        // Comes before the branches because Close clears IsOpenSkinPanel, which OfferSkins sets.
        dialog.Close();
        if (NeedsItem)
            ApplyToItem(Home.GetYachtItemByItemID(Subject)!);
        else if (Kind == ETTT_UnlockHome)
            OpenRoom(Subject);
        else if (Kind == ETTT_UnlockFloor)
            OpenFloor(Subject);
        else
            YachtTaskManager.Instance.OnTaskSubmit(TaskID);

        // A task that took no tickets ends here, without the count and without talk.
        if (!isPaid)
            return;
        if (Kind is not (ETTT_Rep or ETTT_UnlockHomeItem))   // there the chosen skin counts
            YachtItemManager.CountForTasks();
        CheckShowTalkDialog(TaskID);
    }

    void ApplyToItem(YachtItem item)
    {
        // ETTT_RepairItem leads to skin 1, ETTT_PlayUnLockAnimation to skin 2.
        if (Kind is ETTT_RepairItem or ETTT_PlayUnLockAnimation)
            Repair(item, skin: Kind == ETTT_RepairItem ? 1 : 2);
        else if (CDManager.Data<YachtDecoInfoTable>().GetHomeItemSkinCount(item.ID) > 0)
            OfferSkins(item);
        else
            Place(item);
        // Stays last, since OfferSkins may just have set the flag that it reads.
        Home.LookAt(item, aboveSheet: dialog.IsOpenSkinPanel);
    }

    // The sheet submits the task when a skin is taken.
    void OfferSkins(YachtItem item)
    {
        UIManager.GetPanelByName<HomeItemSkinDialog>("HomeItemSkinDialog")?.FillInfo(item.ID, IsTask: true, TaskID, ComplTaskCount);
        // Read when the dialog has gone: the first opens the sheet, the second keeps the menu
        // away.
        dialog.IsOpenSkinPanel = dialog.IsOpenHomeMenuPanel = true;
        item.Activate();
    }

    void Place(YachtItem item)
    {
        item.Activate();
        YachtTaskManager.Instance.OnTaskSubmit(TaskID);
        if (item.ID == CabinFloor)
            Home.ActiveYachtItem(YachtItemManager.contBedID);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.UnlockYachtItem, item.ID);
    }

    void Repair(YachtItem item, int skin)
    {
        item.Activate();
        // Repairs move on through LoadNextTask, not through OnTaskSubmit as the other branches do.
        YachtTaskManager.LoadNextTask(TaskID);
        // The data takes the skin at once, while the visible change waits for the camera. Skin 1
        // then changes plainly; skin 2 is animated.
        item.UpdateYachitemDataUseSkin(skin);
        CameraHandle.Instance?.AddDisplayFinishedCB(() =>
        {
            item.ChangeSKin(skin, playAnimation: skin != 1);
            if (skin != 1)
                item.PlayUnLockAnimation();
        });
        if (item.ID != MirrorBall || Home.GetYachtItemByItemID(HomeSceneManager.ToggleItemID) is not { } lightSwitch)
            return;
        lightSwitch.UnlockSkin(2);
        // Copied now, because the lambda runs two seconds later and would otherwise read the row's
        // field at that time.
        var task = TaskID;
        Home.After(2, () => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.HomeSceneCompleteHidePartyTask, task, lightSwitch.Object));
    }

    void OpenRoom(int room)
    {
        // Room 1 lets the menu come back; later rooms keep it away.
        dialog.IsOpenHomeMenuPanel = room > 1;
        Home.SetRoomState(room, true);
        YachtTaskManager.Instance.OnTaskSubmit(TaskID);
        Home.After(1.2, () => HomeSceneManager.PlayUnlockRoomAnimation(room));
    }

    void OpenFloor(int room)
    {
        // The unlock and the submit come before the jump, so that they are done when the scene
        // changes.
        PlayerRuntimeData.SaveDataRef?.YachtInfo.UnlockRoom(room);
        YachtTaskManager.Instance.OnTaskSubmit(TaskID);
        // Registered before the jump, so that the animation can play once the home scene is set
        // up.
        HomeSceneManager.SetInitCallBack(() => HomeSceneManager.PlayUnlockRoomAnimation(room));
        Global.JumpSceneToHome(CommonDefine.Common.GetFloorIndexByRoomId(room));
    }

    /// <summary>Vez speaks once the change has been seen.</summary>
    public void CheckShowTalkDialog(int taskID)
    {
        // A task with no lines, or an empty list, stays silent.
        if (Table.GetTalkList(taskID) is { Count: > 0 } lines)
            Home.After(1.8, () => HomeSceneManager.ShowTalkDialog(lines));
    }
}

/*
 * Builds the reminder shown in a WaitFinishPanel. Warn picks the prefab by season, chooses between
 * its two parts and hides the ticket label. For a player without the ticket, the panel's
 * RemindResetCallBack brings the label out; its button calls OfferTicket, and Bought hides the
 * label again once the ticket is there.
 */
namespace Tobrellan.Game;

// What giving up a level costs in the season. Who has no ticket is offered one beside it.
public partial class BattlePassActivity
{
    const int LastWithOwnReminder = 110;
    const string Prefabs = "Assets/Activity/BattlePassEvent/";

    void Warn(WaitFinishPanel offer)
    {
        var isOwned = GetBattlePassDataTicksState(DmSaveData.NewBattlePassState.PurchaseAll);
        // On the first level an owner is warned too, since that case has its own part, Remind_1.
        if (isOwned && !isFirstLevel)
            return;
        var season = IsMiniPass() ? "mini" : $"{localEventId}";
        var path = $"{Prefabs}BattlePassPrefabs_{season}/BattlePassRemindInfo_{season}.prefab";
        // Seasons up to 110 use their own path unchecked; from 111 on a missing prefab gives way
        // to the common one.
        if (localEventId > LastWithOwnReminder && !AssetsManager.CheckAssetExist(path))
            path = $"{Prefabs}BattlePassPrefab_Common/BattlePassRemindInfo_Common.prefab";
        if (offer.RemindByTemplate(ResetRemindType.BattlePassRemindInfo, path, offer.Close) is not { } reminder)
            return;
        reminder.Child("Remind_1")!.Shown = isFirstLevel;
        reminder.Child("Remind_2")!.Shown = !isFirstLevel;
        var label = reminder.Child("Label")!;
        label.Shown = false;
        if (GetDynamicIconId() is var icon and not -1)
            EventWidget.Make($"{CommonDefine.Common.DynamicItemPath}DynamicIcon_{icon}.prefab", label.Child("AvatarBase")!);
        label.Child("Button")!.Get<Button>()!.Click.Add(() => OfferTicket(label));
        if (!isOwned)
            offer.RemindResetCallBack = () => label.Shown = true;
    }

    void OfferTicket(SceneObject label)
    {
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        (UIManager.OpenPanel(GetPurchaseDialogName()) as PassTicketDialog)?.GetTicketCallBack = Bought;

        void Bought(bool hasTicket)
        {
            if (hasTicket)
                label.Live()?.Shown = false;
        }
    }
}

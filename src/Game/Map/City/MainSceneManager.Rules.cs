/*
 * Answers what is open to the player in this city, and squares keys and tickets with the levels.
 * The answers come from the saved progress and the configuration tables.
 * CheckIfEnoughKeysAndTicket and CheckFirstEnterMap also write: the first corrects the counts, the
 * second counts a new city for the daily task.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class MainSceneManager
{
    /// <summary>City 1 is open from the start; others when the ship has gone on, or their first building was opened.</summary>
    public bool CheckFirstRestauantUnlocked() =>
        CurrentCityID == 1
        || PlayerRuntimeData.ShipShopType() > Levels.GetFirstRestaurant(CurrentCityID)
        || FirstBuildingGuideIsDone;

    bool FirstBuildingGuideIsDone
    {
        get
        {
            // City 3 looks for the parameter 301. Without such a row in the table the guide counts
            // as not done.
            var wanted = CurrentCityID * 100 + 1;
            var guide = CDManager.Data<TutorialInfoTable>()?.TutorialInfo
                .Find(row => row.trigger == (int)TriggerType.UnlockBuilding && row.triggerParameter == wanted);
            return guide is not null && PlayerRuntimeData.GetTutorialStatusByID(guide.id) == 1;
        }
    }

    /// <summary>All keys of the city are in the player's hand.</summary>
    public bool UnlockNewCity()
    {
        // After the last restaurant there is no further city to open.
        if (PlayerRuntimeData.PlayerCanSelectShopType() == CityInfoTable.LastRestaurant)
            return false;
        var (keys, all) = (PlayerRuntimeData.PlayerKeys(), Levels.GetCurrentCityMaxKey(PlayerRuntimeData.PlayerSelectedWorld));
        if (keys > all)
            Log.Error(" current goldcard is error ");
        return keys == all;
    }

    /// <summary>Puts right what keys and tickets were lost or won twice, from the levels that still give some.</summary>
    void CheckIfEnoughKeysAndTicket()
    {
        var reached = PlayerRuntimeData.PlayerMaxLevel(-1);
        // At least one key is due. With 25 levels reached and 30 keys in the city, 25 are due; 20
        // in hand and 3 still in the levels leave 2 missing.
        var keysDue = Math.Max(1, Math.Min(reached, Levels.GetCurrentCityMaxKey(CurrentCityID)));
        var missing = keysDue - PlayerRuntimeData.PlayerKeys() - Levels.GetLeftKeyCount(reached);
        // A negative number passes too, for keys won twice. Tickets below are only topped up.
        if (missing != 0)
        {
            PlayerRuntimeData.PlayerKeys(missing, true);
            Log.Warn($"Keys is not enough! Need {missing}");
        }

        // Written before the sum, which counts the tickets left in the levels as well.
        PlayerRuntimeData.PlayerLeftTickets(Levels.GetLeftTicketCount(reached), CurrentCityID);
        var have = PlayerRuntimeData.PlayerTickets() + YachtTicketsSpent() + PlayerRuntimeData.PlayerAllLeftTickets();
        // With a maximum of 100 the target is 101, so 98 accounted for means 3 lost.
        var lost = Levels.GetMaxTickets() + 1 - have;
        if (lost > 0)
        {
            PlayerRuntimeData.PlayerTickets(lost, false);
            Log.Warn($"Tickets is not enough! Need {lost}");
        }
    }

    static int YachtTicketsSpent()
    {
        var save = PlayerRuntimeData.SaveDataRef;
        var begun = save?.ActivedTask?.TaskInfoNodes.Where(static task => task.Status > (int)Yacht.Task.ETaskStatus.ETS_Usable).Select(static task => task.ID);
        var tasks = CDManager.Data<TaskInfoTable>();
        // Union counts a task once even if it is both begun and completed. Missing lists add
        // nothing, and a negative price counts as 0.
        return (save?.CompletedTaskIDs ?? []).Union(begun ?? []).Sum(id => Math.Max(0, tasks.GetTaskTargetUsableStar(id, 1)));
    }

    bool CheckFirstEnterMap()
    {
        if (CurrentCityID == 1)
            return false;
        // Comes before the status is read, so that a player whose ship has already got this far is
        // not greeted as a newcomer.
        if (PlayerRuntimeData.ShipShopType() >= Levels.GetFirstRestaurant(CurrentCityID))
            PlayerRuntimeData.PassBeforeCityEnterTutorial(CurrentCityID);
        if (CDManager.Data<CityInfoTable>().GetCityTutorialIDs(CurrentCityID) is [var welcome, ..] && PlayerRuntimeData.GetTutorialStatusByID(welcome) == 1)
            return false;
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_UnlockNewCity, 1);
        return true;
    }
}

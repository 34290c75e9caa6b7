/*
 * Keeps points and ranks for the older top event. Setup puts it into the update queue, whose ticks
 * ask for the final rank when the event is over. CheckCurrentServerEvent copies the first event of
 * the server's list into fields that the scoring and local ranking use, so it must run before
 * them. Won levels add points, and the ranking moves the player within the list held in Global.
 */
namespace Tobrellan.Game;

/// <summary>The top event of the older event server: points for won levels, and a rank for everybody. Nobody runs such an event any more.</summary>
public class ActivityManager : Tb.Updatable
{
    const int contRecheckoutDelay = 600, contUpdateTopDelay = 30;   // seconds
    const int contAdvPassedScore = 100, contMedPassedScore = 70, contEasyPassedScore = 50;
    const int ScoreCount = 2;    // the kind that counts points
    const int NoEvent = 2;       // its status

    public int UpdateActivityTimer;

    bool mPause;
    int mUpdateID, mCheckoutCount;
    int mCurrentServerEventID, mCurrentServerEventType, mCurrentServerEventStatus = NoEvent;
    DateTime end;

    public void Setup() => PlayerRuntimeData.AddToUpdateQueue(this);
    /// <summary>
    /// Taken from the hash code at the first call and then kept, so the queue sees the same number
    /// each time.
    /// </summary>
    public int GetUpdatorID() => mUpdateID = mUpdateID == 0 ? GetHashCode() : mUpdateID;
    public void Pause(bool value) => mPause = value;
    public bool IsPending() => mPause;

    /// <summary>Once a second.</summary>
    public void RuntimeUpdate()
    {
        // A pause halts both counters without resetting them.
        if (mPause)
            return;
        // Counts from 0 up to 600 and starts over on the next tick, so a round takes 601 ticks.
        if (mCheckoutCount == contRecheckoutDelay)
        {
            mCheckoutCount = 0;
            if (PlayerRuntimeData.GetEventStatus() == ETopEventStatus.ETES_Gameover)
                Global.MsgClient?.QueryMyEventRank(PlayerRuntimeData.EventID(), OnResultQueryMyRank);
        }
        else
            mCheckoutCount++;
        UpdateActivityTimer = UpdateActivityTimer == contUpdateTopDelay ? 0 : UpdateActivityTimer + 1;
    }

    public void OnResultQueryMyRank()
    {
        if (Global.MyEvents.Find(static mine => mine.EventID == PlayerRuntimeData.EventID()) is not { } mine)
            return;
        // The new status also ends the questions, as RuntimeUpdate asks only while the status is
        // Gameover.
        PlayerRuntimeData.SetEventRank(mine.Rank);
        PlayerRuntimeData.SetEventStatus(ETopEventStatus.ETES_WaitReward);
    }

    // The event that runs
    public int GetCurrentServerEventID() => mCurrentServerEventID;
    public int GetCurrentServerEventType() => mCurrentServerEventType;
    public int GetCurrentServerEventStatus() => mCurrentServerEventStatus;
    /// <summary>
    /// An end that has passed gives 0, not a negative number.
    /// </summary>
    public int GetCurrentServerEventRamainSecs() => (int)Math.Max(0, HubEntries.Until(end));

    public void CheckCurrentServerEvent()
    {
        (mCurrentServerEventID, mCurrentServerEventType, mCurrentServerEventStatus, end) = Global.ServerEvents is [var running, ..]
            ? (running.ID, running.ActType, running.Status, DateText.Read(running.EndDate) ?? default)
            : (0, 0, NoEvent, default);
    }

    /// <summary>After each won level: the fewer failures, the more points.</summary>
    public void IncScoreRankActivityProgress(int level, int levelTableID)
    {
        // Points need an event of the counting kind and a player with a number: 100 without a
        // failure, 70 with one, 50 with more.
        if (mCurrentServerEventType == ScoreCount && PlayerRuntimeData.PlayerGameID() > 0)
        {
            PlayerRuntimeData.EventProgress(PlayerRuntimeData.GetGameFailureCountFromScroeRank(levelTableID) switch
            {
                0 => contAdvPassedScore,
                1 => contMedPassedScore,
                _ => contEasyPassedScore,
            }, true);
        }
        // Sent even when no points were added, with the progress as it stands.
        Global.MsgClient?.UpdateMyEvent(mCurrentServerEventID, PlayerRuntimeData.EventProgress(), PlayerRuntimeData.PlayerSelectedWorld, level);
    }

    // The list of ranks

    /// <summary>Moves the player to where his points put him, first among equals. His place; 0 without a list of this event.</summary>
    public int UpdateLocalEventRank(int EventID)
    {
        if (Global.MyEventRank is not { } ranks || ranks.EventID != EventID)
            return 0;
        var own = ranks.RankInf.Find(IsPlayer);
        if (own is null)
            return 0;
        // Taken out first, so the player isn't compared with his own old entry.
        ranks.RankInf.Remove(own);
        own.Count = PlayerRuntimeData.EventProgress();
        // Relies on a list sorted from most to fewest points. With others at 300, 200 and 100, a
        // player with 200 lands at index 1, ahead of his equal, and gets place 2.
        var place = ranks.RankInf.FindIndex(other => other.Count <= own.Count);
        // Nobody has as few points, so he goes to the end.
        place = place < 0 ? ranks.RankInf.Count : place;
        ranks.RankInf.Insert(place, own);
        return place + 1;
    }

    public int GetMyLocalRank()
    {
        // Moves the player first, so the place reflects his present points. Without a list or an
        // entry for him the result is -1, not 0.
        UpdateLocalEventRank(mCurrentServerEventID);
        return Global.MyEventRank?.RankInf.FindIndex(IsPlayer) is >= 0 and var place ? place + 1 : -1;
    }

    public static bool IsPlayer(DispRankInf line) => line.GameID == PlayerRuntimeData.PlayerGameID();

    // Photos of the ranked players, a file for each

    static string FileOf(int eventID, int gameID) => $"{DmPath.SavePath}Rank/{eventID}/{gameID}";

    public bool IsHavePhoto(int eventID, int gameID) => Files.Read(FileOf(eventID, gameID)) is not null;
    public Sprite? GetPhoto(int eventID, int gameID, int outWidth, int outHeight) => Files.Read(FileOf(eventID, gameID)) is { } bytes ? Sprite.From(bytes) : null;

    public void WritePhoto(int gameID, byte[] data)
    {
        // Photos are filed under the running event's number, so without an event the data is
        // dropped.
        if (Global.ServerEvents is [var running, ..])
            Files.Write(FileOf(running.ID, gameID), data);
    }

    /// <summary>
    /// Removes the photos of all events, not just the running one.
    /// </summary>
    public void ClearEventPhoto() => Files.DeleteFolder($"{DmPath.SavePath}Rank");
}

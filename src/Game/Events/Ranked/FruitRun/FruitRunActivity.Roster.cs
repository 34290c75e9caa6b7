/*
 * Builds the list of runners from the server's group and a second list with the scores the player
 * last saw. CheckSelfData first settles the player's own track, fruit and score in the save, and
 * TranslateUserData then reads them to make playerDataList. ReadPreviousPlayerData copies that
 * list and puts the saved scores into the copies. Ranks are numbered from 1 without gaps, and
 * tracks run from 0 to one below the number of runners.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The runners: as they stand, and as the player saw them last, so that the race can show who moved.
public partial class FruitRunActivity
{
    /// <summary>
    /// The fruits are numbered 0 to 7; a runner whose number lies outside that is shown as fruit 0.
    /// </summary>
    const int Fruits = 8, LongestName = 4;

    public List<FruitRunPlayerData> playerDataList = [];
    /// <summary>
    /// Holds copies, not the runners of playerDataList, so that scores and ranks here can differ
    /// from the present ones.
    /// </summary>
    public List<FruitRunPlayerData> previousPlayerDataTempList = [];

    bool IsSelf(FruitRunPlayerData runner) => runner.id == SelfPlayFabID;

    // From the server's group

    /// <summary>What the server knows better than the save, and the other way round.</summary>
    public void CheckSelfData(List<GroupUser> groupUsers)
    {
        // Without the player in the group, or without a record to write to, there is nothing to
        // compare.
        if (groupUsers.Find(user => user.userId == SelfPlayFabID) is not { } own || GetLocalActivityInfo() is not { } info)
            return;
        // The track is saved now because TranslateUserData takes the player's own track from the
        // record.
        if (info.trackId == -1)
            PlayerRuntimeData.SetFruitRunTrackId(Rand.Int(0, Math.Min(groupUsers.Count, MAX_PLAYER_COUNT)));
        // The server's fruit only fills a gap; a fruit already chosen on the device stays. As it
        // came from the server, it counts as reported.
        if (info.characterId == -1 && own.characterId >= 0)
        {
            PlayerRuntimeData.SetFruitRunCharacterId(own.characterId);
            PlayerRuntimeData.SetReportPlayerIndexSucceed(true);
        }
        // Only a higher score is taken over, so metres whose report has not arrived yet are not
        // lost: 120 on the device against 100 from the server stays 120.
        if (own.currentScore > info.myScore)
            PlayerRuntimeData.SetFruitRunScore(own.currentScore);
        if (!info.hasRecivedRewards && serverEventStatus == ResultIsReady && userRewardsList is null or { Count: 0 })
            MarkReceived();   // there was nothing to win
    }

    public void TranslateUserData(List<GroupUser> groupUsers)
    {
        var ownTrack = GetLocalActivityInfo()?.trackId ?? -1;
        // With the default name, the player sees only himself in the list.
        var isAlone = PlayerRuntimeData.CheckIsDefaultName();
        var next = 0;
        playerDataList = [];
        foreach (var user in groupUsers)
        {
            var isSelf = user.userId == SelfPlayFabID;
            if (isAlone && !isSelf)
                continue;
            // Leaves the player's own track free for him. With own track 1 and the order A,
            // player, B, A gets 0, the player 1 and B 2.
            if (next == ownTrack)
                next++;
            // For the player himself, the device's name and the higher of the two scores are used,
            // so a late report does not set him back.
            playerDataList.Add(new()
            {
                id = user.userId,
                name = isSelf ? PlayerRuntimeData.PlayerLocalName() : user.displayName ?? "",
                score = isSelf ? Math.Max(user.currentScore, PlayerRuntimeData.GetFruitRunScore()) : user.currentScore,
                playerIndex = user.characterId is >= 0 and < Fruits ? user.characterId : 0,
                url = user.avatarUrl,
                framrId = user.avatarFrame,
                trackIndex = isSelf ? ownTrack : next++,
            });
        }
        Rank(playerDataList);
        // Goes up from the last place and passes over the player, so a group that is too large
        // loses its weakest runners but never him.
        for (var place = playerDataList.Count - 1; playerDataList.Count > MAX_PLAYER_COUNT; place--)
        {
            if (!IsSelf(playerDataList[place]))
                playerDataList.RemoveAt(place);
        }
        // Ranks have to be numbered again, because a player kept from below the cut would
        // otherwise have a rank above the number of runners.
        Rank(playerDataList);
        FillTracks();
    }

    /// <summary>Every runner gets a track of his own, below the number of runners.</summary>
    void FillTracks()
    {
        var count = playerDataList.Count;
        // The tracks below count that nobody has. With runners on 0, 4 and 2, only 1 is free, and
        // the runner on 4 gets it.
        var free = new Queue<int>(Enumerable.Range(0, count).Except(playerDataList.Select(static runner => runner.trackIndex)));
        var own = playerDataList.Find(IsSelf);
        // The player is served first. His track can be out of range if the save has -1 or if the
        // group has become smaller than his track number.
        if (own is not null && (own.trackIndex < 0 || own.trackIndex >= count))
            own.trackIndex = free.Dequeue();
        foreach (var runner in playerDataList.Where(runner => runner.trackIndex >= count))
            runner.trackIndex = free.Dequeue();
        // The new track is written back, so that the next answer puts him on the same one.
        if (own is not null && own.trackIndex != GetLocalActivityInfo()?.trackId)
            PlayerRuntimeData.SetFruitRunTrackId(own.trackIndex);
    }

    void Rank(List<FruitRunPlayerData> runners)
    {
        // On equal scores the player comes before the others, who keep their order because the
        // sort is stable. Scores 50, 50 (the player) and 30 give him rank 1, the other 50 rank 2
        // and the last rank 3. The array is complete before the list is cleared and refilled.
        FruitRunPlayerData[] sorted = [.. runners.OrderByDescending(static runner => runner.score).ThenByDescending(IsSelf)];
        runners.Clear();
        foreach (var runner in sorted)
        {
            runners.Add(runner);
            runner.rank = runners.Count;
        }
    }

    /// <summary>Whoever is new since then is taken as he stands, so that only real changes are shown.</summary>
    public void ReadPreviousPlayerData()
    {
        // The saved entries are matched by id, so it does not matter if the order or the tracks
        // have changed since.
        var saved = GetLocalActivityInfo()?.previousPlayerDataList ?? [];
        previousPlayerDataTempList = [.. playerDataList.Select(runner =>
        {
            var before = CopyFruitRunPlayerData(runner)!;
            if (saved.Find(seen => seen.id == runner.id) is { } seen)
                before.score = seen.score;
            return before;
        })];
        // The old scores give other places than the copied ones, so the ranks are worked out again
        // for the copies alone.
        Rank(previousPlayerDataTempList);
    }

    public void CheckIncrrectName()
    {
        // Both lists need it, since the copies were made with the full names. Four characters are
        // kept: Banana becomes Bana..., while a name of exactly four stays whole.
        foreach (var runner in previousPlayerDataTempList.Concat(playerDataList).Where(static runner => runner.name.Length > LongestName))
        {
            // Not through the middle of a character that takes two.
            var length = char.IsHighSurrogate(runner.name[LongestName - 1]) ? LongestName - 1 : LongestName;
            runner.name = $"{runner.name[..length]}...";
        }
    }

    public void UpdatePreviousPlayerData()
    {
        // Marks the present state as seen. The copies keep later changes out of it, and the save
        // takes only id and score, which is all that ReadPreviousPlayerData needs.
        previousPlayerDataTempList = CopyFruitRunPlayerDataList(playerDataList)!;
        PlayerRuntimeData.SetPreviousPlayerData([.. playerDataList.Select(static runner => new FruitRunPlayerSaveData { id = runner.id, score = runner.score })]);
    }

    // Questions

    public int GetPlayerCount() => playerDataList.Count;
    public FruitRunPlayerData? GetPlayerDataByRank(int rank) => playerDataList.Find(runner => runner.rank == rank);
    public FruitRunPlayerData? GetPlayerDataByTrackIndex(int trackIndex, bool previousData) => Find(runner => runner.trackIndex == trackIndex, previousData);
    public FruitRunPlayerData? GetPlayerDataByUserId(string? id, bool previousData) => Find(runner => runner.id == id, previousData);
    /// <summary>
    /// Gives 0 for an empty list and never less than 0.
    /// </summary>
    public int GetGroupMaxScore() => playerDataList.Count == 0 ? 0 : Math.Max(0, playerDataList.Max(static runner => runner.score));
    /// <summary>
    /// Without the player in the list the answer is 1, for the rank as for the track below.
    /// </summary>
    public int GetSelfRank() => playerDataList.Find(IsSelf)?.rank ?? 1;
    public int GetSelfTrackIndex() => playerDataList.Find(IsSelf)?.trackIndex ?? 1;

    /// <summary>Those who moved since the player looked.</summary>
    public List<FruitRunPlayerData> GetPlayerDataListOfDiffentScore() =>
        [.. playerDataList.Where(runner => GetPlayerDataByTrackIndex(runner.trackIndex, previousData: true)!.score < runner.score)];

    /// <summary>
    /// Falls back to the present list when the previous one has no match.
    /// GetPlayerDataListOfDiffentScore relies on that: it looks up tracks of present runners, so it
    /// gets at least the runner himself, whose score is then not lower.
    /// </summary>
    FruitRunPlayerData? Find(Predicate<FruitRunPlayerData> match, bool previousData) =>
        (previousData ? previousPlayerDataTempList.Find(match) : null) ?? playerDataList.Find(match);

    /// <summary>
    /// A new object with the same values, so that changing the copy's score, rank or name leaves
    /// the runner it came from alone.
    /// </summary>
    public FruitRunPlayerData? CopyFruitRunPlayerData(FruitRunPlayerData? data) => data is null ? null : new()
    {
        id = data.id,
        rank = data.rank,
        score = data.score,
        playerIndex = data.playerIndex,
        name = data.name,
        trackIndex = data.trackIndex,
        url = data.url,
        framrId = data.framrId,
    };

    public List<FruitRunPlayerData>? CopyFruitRunPlayerDataList(List<FruitRunPlayerData>? list) =>
        list is null ? null : [.. list.Select(runner => CopyFruitRunPlayerData(runner)!)];
}

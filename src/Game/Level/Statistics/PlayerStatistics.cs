/*
 * Keeps a MissionData per level id and a RegionData per region id, and hands level events to them
 * through Tell. Instance loads the stored object on first use, or starts an empty one, and returns
 * that same object afterwards. Completions and failures save at once; starts, fail triggers and
 * boosts change only memory until the next save.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>How each level and each restaurant went so far, in a file of its own.</summary>
public class PlayerStatistics
{
    const string key = "statistics";

    static PlayerStatistics? instance;

    readonly Dictionary<int, MissionData> _missionDataCollection = [];   // by level id
    readonly Dictionary<int, RegionData> _regionDataCollection = [];

    public static PlayerStatistics Instance => instance ??= BinarySave.Load<PlayerStatistics>(key) ?? new();

    public void Save()
    {
        Log.Info("Statistics saved!");
        BinarySave.Save(this, key);
    }

    /// <summary>
    /// Looking up creates nothing: an unknown level gives null here, and the two count readers
    /// below turn that into 0.
    /// </summary>
    public MissionData? GetMissionData(int missionId) => _missionDataCollection.GetValueOrDefault(missionId);
    public RegionData? GetRegionData(int regionId) => _regionDataCollection.GetValueOrDefault(regionId);
    public int GetMissionFailCount(int missionId) => GetMissionData(missionId)?.MissionFailedCount ?? 0;
    public int GetMissionContinueBoostUsedCount(int missionId) => GetMissionData(missionId)?.ContinueBoostUsedCount ?? 0;

    /// <summary>
    /// TryAdd leaves an existing record untouched, so repeated calls can't wipe its counts.
    /// </summary>
    public void CheckMissionDataExist(int missionId) => _missionDataCollection.TryAdd(missionId, new());
    public void CheckRegionDataExist(int regionId) => _regionDataCollection.TryAdd(regionId, new());

    public void OnMissionStarted(LevelInfo levelInfo) => Tell(levelInfo, (level, region) =>
    {
        level.OnMissionStarted(levelInfo);
        region.OnMissionStarted(levelInfo);
    });

    // What a result adds is written at once: a killed game would lose the whole session.
    public void OnMissionCompleted(LevelInfo levelInfo)
    {
        Tell(levelInfo, (level, region) =>
        {
            level.OnMissionCompleted(levelInfo);
            region.OnMissionCompleted(levelInfo);
        });
        // Saving comes after both records have changed, so the file includes this result.
        Save();
    }

    public void OnMissionFailed(LevelInfo levelInfo)
    {
        Tell(levelInfo, (level, region) =>
        {
            level.OnMissionFailed(levelInfo);
            region.OnMissionFailed(levelInfo);
        });
        Save();
    }

    public void OnMissionFailTriggered(LevelInfo levelInfo) => Tell(levelInfo, (level, region) =>
    {
        level.OnMissionFailTriggered(levelInfo);
        region.OnMissionFailTriggered(levelInfo);
    });

    /// <summary>
    /// Boosts are counted by level only, yet Tell still creates the region's record if it is
    /// missing.
    /// </summary>
    public void OnBoostUsed(LevelInfo levelInfo) => Tell(levelInfo, (level, _) => level.OnBoostUsed(levelInfo));

    void Tell(LevelInfo levelInfo, Action<MissionData, RegionData> change)
    {
        // Both records must exist before the change runs, because the indexers below throw on a
        // missing key.
        CheckMissionDataExist(levelInfo.id);
        CheckRegionDataExist(levelInfo.region);
        change(_missionDataCollection[levelInfo.id], _regionDataCollection[levelInfo.region]);
    }
}

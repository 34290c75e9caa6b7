using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// Offers and events that are switched on from outside. Each has a key whose value says at which moments it acts, and how often;
/// at those moments the key goes to its feature. Here: fetching the keys.
/// </summary>
public partial class RemoteConfigManager : Singleton<RemoteConfigManager>
{
    /// <summary>Nothing is fetched for a player below this level.</summary>
    public const int UnlockMinCount = 10010051;

    const int StarsOfALevel = 3;

    public static readonly TimeSpan RemoteConfigCacheExpiration = TimeSpan.FromSeconds(180);

    bool _initialized;
    bool _isRuningFirebaseAsync;   // one call at a time; others are refused, not queued
    bool _isTriggeredGameStartType;
    int _lockedLevelId = -1;
    int _unLockDay = -1;
    RemoteConfigClient? _firebaseApp;

    static RemoteConfigClient Service => RemoteConfigClient.Instance;

    public void Initialize()
    {
        if (_initialized || _isRuningFirebaseAsync)
            return;
        _eventTriggers.Clear();
        _isRuningFirebaseAsync = true;
        AnalyticsApp.CheckDependencies(OnChecked);
    }

    void OnChecked(string status)
    {
        _isRuningFirebaseAsync = false;
        if (status == AnalyticsApp.Available)
        {
            _firebaseApp = Service;
            SendUserProperty();
        }
        else
        {
            Log.Warn($"There are no remote settings in this run: {status}");
        }
        FetchConfigs();
        _initialized = true;
    }

    public void FetchConfigs()
    {
        if (GetMaxPassedLevel() < UnlockMinCount)
            return;
        if (_firebaseApp is null || _isRuningFirebaseAsync)
        {
            Log.Info("The remote settings are not fetched now: the service is busy or not ready");
            return;
        }
        _firebaseApp.Fetch(RemoteConfigCacheExpiration, Exclusive(ActivateRetrievedRemoteConfigValues));
    }

    public void ActivateRetrievedRemoteConfigValues()
    {
        if (Service.LastFailure is { } failure)
            Log.Info($"The remote settings stay as they are: {failure}");
        else if (_isRuningFirebaseAsync)
            Log.Info("The remote settings are not activated now: the service is busy");
        else
            Service.Activate(Exclusive(ApplyRemoteSettings));
    }

    Action Exclusive(Action next)
    {
        _isRuningFirebaseAsync = true;
        return () =>
        {
            _isRuningFirebaseAsync = false;
            next();
        };
    }

    public void ApplyRemoteSettings()
    {
        if (!Service.Keys.All(TryRegister))
            return;
        TryUpdateLockLevelId();
        foreach (var (type, keys) in _eventTriggers)
            Log.Info($"Remote keys at {type}: {string.Join(", ", keys)}");
        if (_isTriggeredGameStartType)
            return;
        Trigger(ConfigTriggerType.GameStart);
        _isTriggeredGameStartType = true;
    }

    // The player

    public void GameComplete()
    {
        SendUserProperty();
        FetchConfigs();
        Trigger(ConfigTriggerType.MissionCompletion);
    }

    public void GameFail() => Trigger(ConfigTriggerType.MissionFailed);

    public void SendUserProperty()
    {
        AnalyticsApp.UserProperties["Environment"] = "prod";
        AnalyticsApp.UserProperties["MissionID"] = $"{GetMaxPassedLevel()}";
    }

    /// <summary>The id of the furthest level that the player can choose; 0 without a player.</summary>
    public int GetMaxPassedLevel()
    {
        var city = PlayerRuntimeData.CanSelectWorld();
        var level = city < 1 ? 0 : PlayerRuntimeData.PlayerCanSelectedMaxLevel(city, true);
        if (level < 1)
            return 0;
        return CDManager.Data<LevelInfoTable>().GetLevelID(city, level, Math.Min(PlayerRuntimeData.PlayerLevelInfoByCity(city, level), StarsOfALevel));
    }

    // The lock on new levels

    /// <summary>The level from which all are locked, -1: none, and the days until they open.</summary>
    public (int LevelId, int Days) GetLockLevelId() => (_lockedLevelId, _unLockDay);

    public void TryUpdateLockLevelId()
    {
        if (Service.Value(LockMission) is not { Length: > 0 } text)
            return;
        (_lockedLevelId, _unLockDay) = (-1, -1);
        try
        {
            var value = RemoteValue.Parse(text);
            if (value.Int("flag") != 0)
                (_lockedLevelId, _unLockDay) = (value.Int("lockMissionUID"), (int)MathF.Ceiling((float)(value.Date("endDate") - Global.GetServerTimeUtc()).TotalDays));
        }
        catch (JsonException problem)
        {
            Log.Warn($"GetLockLevelId Error,Check Remote Config，Error Message is {problem.Message}");
        }
    }
}

using System.Globalization;
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Asks the server which of its events run, and hands each to its feature. It keeps nothing.</summary>
public class RemoteActivityManager : Singleton<RemoteActivityManager>
{
    public const string CampaignMixGift = "campaign_mixgift_pack";
    public const string PuzzleActivity = "general_puzzle";

    static readonly TimeSpan mostDrift = TimeSpan.FromMinutes(1);

    bool isAsking;

    /// <summary>A moment as the server writes it. Throws a <see cref="FormatException"/> for anything else.</summary>
    public static DateTime Utc(string? time) => DateTimeOffset.Parse(time ?? "", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal).UtcDateTime;

    public Dictionary<string, int> GetAllEventDic()
    {
        RemoteActivity[] features = [new MixGiftPackMgr(), new PuzzleActivityManager()];
        return features.SelectMany(static feature => feature.GetRequestInformations()).ToDictionary(static one => one.EventName, static one => one.QueryId);
    }

    public void GetServerActivityData()
    {
        if (!CheckNetwork.Check())
        {
            Log.Info("The list of events could not be asked for: no network");
            return;
        }
        // A map and the way to it both ask.
        if (isAsking)
            return;
        isAsking = true;
        var request = new GetInGameEventRequest
        {
            queryEvents = [.. GetAllEventDic().Select(static one => new Dictionary<string, int> { [one.Key] = one.Value })],
            userId = Global.FBPFmanager.GetLocalPlayFabID(),
            keys = PlayerRuntimeData.GetAllPlayerKeys(),
        };
        ServerApi.GetInGameEvents(request, HandOver, error =>
        {
            isAsking = false;
            Log.Info("The list of events did not come: " + error.ErrorMessage);
        });
    }

    void HandOver(GetInGameEventsResult result)
    {
        isAsking = false;
        FollowServerClock(result.ServerTime);
        foreach (var one in result.events ?? [])
        {
            if (one?.EventName == CampaignMixGift)
                MixGiftPackMgr.Instance.InitMixGiftPackInfo(one);
            else if (one?.EventName == PuzzleActivity)
                PuzzleActivityManager.Instance.InitPuzzleActivityInfo(one);
        }
    }

    // The game's own clock stands still while a laptop sleeps.
    static void FollowServerClock(long seconds)
    {
        if (seconds is <= 0 or > uint.MaxValue * 2L)
            return;
        var now = DateTime.UnixEpoch.AddSeconds(seconds);
        if ((now - Global.GetServerTimeUtc()).Duration() > mostDrift)
            Global.SetServerTimeUtc(now);
    }
}

using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.DmJackpotLuckyWheel;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Events that have no remote key of their own. Their settings come with the keys, and are handed over when a city map is made.</summary>
public static class GameParameters
{
    static readonly Dictionary<string, Action<string>> receivers = new()
    {
        ["festival"] = BeginFestival,
        ["festivalTask"] = static text => FestivalActivityTaskData.Instance.TaskInitialzed(text),
        ["activityFlipCardEvent"] = static text => ActivityFlipCardDataMgr.Instance.CheckHasFlipCardMessage(new() { ["activityFlipCardEvent"] = text }),
        ["jackpot"] = JackpotLuckyWheelManager.DDNAInfoSetJackpotInfo,
        [SpecialCustomerTest.CustomerDDNATestManager.SPECIALCUSTOMER_TEST_KEY] = static text => SpecialCustomerTest.CustomerDDNATestManager.Instance.CheckSpecialCustomerTestMessage(new() { [SpecialCustomerTest.CustomerDDNATestManager.SPECIALCUSTOMER_TEST_KEY] = text }),
    };

    public static void HandOver()
    {
        foreach (var (name, receive) in receivers)
        {
            if (RemoteConfigClient.Instance.Parameter(name) is not { } text)
                continue;
            try
            {
                receive(text);
            }
            catch (Exception problem) when (problem is JsonException or FormatException)
            {
                Log.Warn($"The game parameter \"{name}\" makes no sense: {problem.Message}");
            }
        }
    }

    // The key of the event maps refuses festivals. A new record wipes all progress, so only another festival or end makes one.
    static void BeginFestival(string text)
    {
        var festival = JsonSerializer.Deserialize<FestivalMapInfo>(text, WireJson.Options) ?? throw new JsonException("It is empty");
        var end = DateTime.Parse(festival.endTime ?? "", CultureInfo.InvariantCulture);
        if (PlayerRuntimeData.GetActivityMapInfo() is { } record && record.EventID == festival.eventId && DateText.Read(record.EndTime) == end)
            return;
        FestivalActivityData.Instance.CreateNewActivityMapInfo(festival);
        PlayerRuntimeData.SetFestivalTokenGivenByNormalLevel(0, false);
    }
}

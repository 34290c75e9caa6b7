/*
 * Describes the bank to the hub as one static entry. Its lambdas ask the singleton afresh at each
 * call, and its message passes the server's settings on to SetPiggyBankInfo.
 */
namespace Tobrellan.Game.ActivityForPiggyBank;

// What the rest of the game knows of it.
public partial class ActivityForPiggyBankManager
{
    public static readonly HubEntry Entry = new(HubEntries.PiggyBank, static () => Instance.GetPiggyBankState(), static () => Instance.SecondsLeft, static () => Instance.OpenPanel())
    {
        ComesFirst = true,
        Outlasts = true,
        Lesson = new(4931),
        Message = (RemoteConfigManager.PiggyBankEvent, static value => Instance.SetPiggyBankInfo(value)),
        Above = ([], nameof(ActivityForPiggyBankPanel)),
    };
}

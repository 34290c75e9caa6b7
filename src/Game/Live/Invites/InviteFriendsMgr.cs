/*
 * Builds the invitation link and keeps the invited friends in PlayerRuntimeData up to date from
 * the server. InviteFriend shares the link and shortens the wait between requests.
 * UpdateInviteFriendInfo asks once that wait is over, updates or adds one friend per referral, and
 * notifies the red dot. The checks for activity and red dot read the same friends through Slots,
 * which is empty when there is no saved data.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.DremloCooking.Activity.InviteFriends;

public enum RequestResult
{
    Ok = 0,
    Error = 1,
}

/// <summary>The player shares a link to the game; each of the first five who come by it is worth diamonds.</summary>
public partial class InviteFriendsMgr : Singleton<InviteFriendsMgr>
{
    public const string Suffix = "&_smtype=3";
    public const int MaxInviteCount = 5;
    public const int RequestInterval = 20;       // hours
    public const int ShortRequestInterval = 5;   // once the link was shared

    const int KeysNeeded = 15;
    const int InvitationText = 202051;

    /// <summary>
    /// Starts at DateTime.MinValue, so the first update of a run is not held back by the interval.
    /// </summary>
    DateTime _lastRequestTime;
    int _requestInterval = RequestInterval;

    public static string InviteFriendsUrl
    {
        get
        {
            var host = $"https://{Settings.Text("linkHost")}";
            // Has to end in "referral=", because InstallLink puts the player's id directly behind
            // it and Suffix after that.
            return $"{host}{Settings.Text("linkPath")}?_ios_dl=tobrellan%3A%2F%2F&_android_dl={Uri.EscapeDataString(host + "/A")}?referral=";
        }
    }

    public static string InstallLink => $"{LanguageManager.Instance.GetText(InvitationText)} \n {InviteFriendsUrl}{Global.FBPFmanager.GetLocalPlayFabID()}{Suffix}";

    public static List<DmSaveData.InvitedFriendData> Slots => PlayerRuntimeData.GetInviteFriendsData()?.FriendDatas ?? [];

    /// <summary>
    /// With 15 keys it begins, and with the fifth claimed slot it ends; slots that are filled but
    /// not claimed keep it going.
    /// </summary>
    public bool IsActive() => PlayerRuntimeData.GetAllPlayerKeys() >= KeysNeeded && Slots.Count(static slot => slot.IsClaimed) < MaxInviteCount;

    public static bool CheckRedPoint() => Slots.Exists(static slot => slot is { UserId: not null, IsClaimed: false });

    public void InviteFriend()
    {
        ShareSheet.Share("Zanfoley", InstallLink, static error => Log.Info(error == "" ? "The invitation was shared" : $"The invitation was not shared: {error}"));
        // Set at once, whether or not the sharing succeeds, and not raised to 20 again afterwards.
        _requestInterval = ShortRequestInterval;
    }

    /// <summary>An answer without anybody in it does not count: the next scene asks again.</summary>
    public async Task<RequestResult> UpdateInviteFriendInfo()
    {
        // Ok also means that it was too early to ask. After sharing, 5.0 hours is still too early
        // and 5.1 is not.
        if ((Clock.DeviceLocal - _lastRequestTime).TotalHours <= _requestInterval)
            return RequestResult.Ok;
        var request = new GetInstallReferralsRequest { userId = Global.FBPFmanager.GetLocalPlayFabID(), countryCode = Prefs.Text("CountryCode") };
        if (await ServerHttpApiAsync.GetInstallReferralsAsync(request) is not { InstallReferrals: { Count: > 0 } referrals })
            return RequestResult.Error;

        foreach (var referral in referrals)
        {
            if (Slots.Exists(slot => slot.UserId == referral.referralId))
                PlayerRuntimeData.UpdateFriendData(referral);
            else
                PlayerRuntimeData.AddFriendData(referral);
        }
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_InviteFriends);
        _lastRequestTime = Clock.DeviceLocal;
        return RequestResult.Ok;
    }
}

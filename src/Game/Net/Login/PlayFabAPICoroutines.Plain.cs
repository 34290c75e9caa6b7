using Tobrellan.Services;
using static Tobrellan.Game.BackendClient;
using static Tobrellan.Services.BackendIdentity;
using Done = System.Action<Tobrellan.Services.BackendNothing?>;
using Failed = System.Action<Tobrellan.Services.BackendError?>;
using Listed = System.Action<Tobrellan.Services.BackendFiles?>;
using LoggedIn = System.Action<Tobrellan.Services.BackendLoginResult?>;

namespace Tobrellan.Game;

// The same calls for those who do not wait: one of the two callbacks runs later.
public static partial class PlayFabAPICoroutines
{
    // Signing in and linking
    public static void LoginWithAndroidDeviceID(BackendLoginRequest request, LoggedIn resultCallback, Failed errorCallback) => Login(AndroidDevice, request, resultCallback, errorCallback);
    public static void LoginWithIOSDeviceID(BackendLoginRequest request, LoggedIn resultCallback, Failed errorCallback) => Login(IOSDevice, request, resultCallback, errorCallback);
    public static void LoginWithFacebook(BackendLoginRequest request, LoggedIn resultCallback, Failed errorCallback) => Login(Facebook, request, resultCallback, errorCallback);
    public static void LoginWithApple(BackendLoginRequest request, LoggedIn resultCallback, Failed errorCallback) => Login(Apple, request, resultCallback, errorCallback);
    public static void LinkAndroidDeviceID(BackendLinkRequest request, Done resultCallback, Failed errorCallback) => Call($"link/{AndroidDevice}", request, resultCallback, errorCallback);
    public static void LinkIOSDeviceID(BackendLinkRequest request, Done resultCallback, Failed errorCallback) => Call($"link/{IOSDevice}", request, resultCallback, errorCallback);
    public static void LinkCustomID(BackendLinkRequest request, Done resultCallback, Failed errorCallback) => Call($"link/{Custom}", request, resultCallback, errorCallback);
    public static void LinkFacebook(BackendLinkRequest request, Done resultCallback, Failed errorCallback) => Call($"link/{Facebook}", request, resultCallback, errorCallback);
    public static void UnlinkFacebook(BackendNothing request, Done resultCallback, Failed errorCallback) => Call($"unlink/{Facebook}", request, resultCallback, errorCallback);
    public static void LinkApple(BackendLinkRequest request, Done resultCallback, Failed errorCallback) => Call($"link/{Apple}", request, resultCallback, errorCallback);
    public static void UnlinkApple(BackendNothing request, Done resultCallback, Failed errorCallback) => Call($"unlink/{Apple}", request, resultCallback, errorCallback);

    // The player's profile
    public static void UpdateUserTitleDisplayName(BackendValueRequest request, Done resultCallback, Failed errorCallback) => Call("profile/name", request, resultCallback, errorCallback);
    public static void UpdateAvatarUrl(BackendValueRequest request, Done resultCallback, Failed errorCallback) => Call("profile/avatar", request, resultCallback, errorCallback);
    public static void AndroidDevicePushNotificationRegistration(BackendValueRequest request, Done resultCallback, Failed errorCallback) => Call($"push/{AndroidDevice}", request, resultCallback, errorCallback);
    public static void RegisterForIOSPushNotification(BackendValueRequest request, Done resultCallback, Failed errorCallback) => Call($"push/{IOSDevice}", request, resultCallback, errorCallback);

    // Scripts, shared groups, inventory
    public static void ExecuteCloudScript(BackendScriptRequest request, Action<BackendScriptResult?> resultCallback, Failed errorCallback) => Call("script", request, resultCallback, errorCallback);
    public static void GetSharedGroupData(BackendValueRequest request, Action<BackendGroup?> resultCallback, Failed errorCallback) => Call("group", request, resultCallback, errorCallback);
    public static void GetUserInventory(BackendValueRequest request, Action<BackendInventory?> resultCallback, Failed errorCallback) => Call("inventory/list", request, resultCallback, errorCallback);
    public static void ConsumeItem(BackendValueRequest request, Done resultCallback, Failed errorCallback) => Call("inventory/consume", request, resultCallback, errorCallback);

    // Files
    public static void GetFiles(BackendFilesRequest request, Listed resultCallback, Failed errorCallback) => Call("files/list", request, resultCallback, errorCallback);
    public static void InitiateFileUploads(BackendFilesRequest request, Listed resultCallback, Failed errorCallback) => Call("files/initiate", request, resultCallback, errorCallback);
    public static void FinalizeFileUpload(BackendFilesRequest request, Done resultCallback, Failed errorCallback) => Call("files/finalize", request, resultCallback, errorCallback);
    public static void AbortFileUploads(BackendFilesRequest request, Done resultCallback, Failed errorCallback) => Call("files/abort", request, resultCallback, errorCallback);
    public static void SimplePutCall(SimplePutCallRequest request, Action<byte[]?> resultCallback, Action<string?> errorCallback) => Put(request.Url, request.Payload, resultCallback, errorCallback);
}

using Tobrellan.Services;
using Ended = System.Action<Tobrellan.Services.BackendNothing?, Tobrellan.Services.BackendError?>;
using LoginEnded = System.Action<Tobrellan.Services.BackendLoginResult?, Tobrellan.Services.BackendError?>;

namespace Tobrellan.Game;

/// <summary>The calls to the accounts' backend, each as a routine that ends when the backend has answered. Nothing is tried twice.</summary>
public static partial class PlayFabAPICoroutines
{
    // Signing in and linking
    public static IEnumerator<Wait> LoginWithAndroidDeviceID(BackendLoginRequest request, LoginEnded? resultCallback) => Await(LoginWithAndroidDeviceID, request, resultCallback);
    public static IEnumerator<Wait> LoginWithIOSDeviceID(BackendLoginRequest request, LoginEnded? resultCallback) => Await(LoginWithIOSDeviceID, request, resultCallback);
    public static IEnumerator<Wait> LoginWithFacebook(BackendLoginRequest request, LoginEnded? resultCallback) => Await(LoginWithFacebook, request, resultCallback);
    public static IEnumerator<Wait> LoginWithApple(BackendLoginRequest request, LoginEnded? resultCallback) => Await(LoginWithApple, request, resultCallback);
    public static IEnumerator<Wait> LinkAndroidDeviceID(string deviceId) => Tell(LinkAndroidDeviceID, Forced(deviceId));
    public static IEnumerator<Wait> LinkIOSDeviceID(string deviceId) => Tell(LinkIOSDeviceID, Forced(deviceId));
    public static IEnumerator<Wait> LinkCustomID(string customId) => Tell(LinkCustomID, Forced(customId));
    public static IEnumerator<Wait> LinkFacebook(string accessToken, Ended? resultCallback) => Await(LinkFacebook, Forced(accessToken), resultCallback);
    public static IEnumerator<Wait> UnlinkFacebook(Ended? resultCallback) => Await(UnlinkFacebook, new BackendNothing(), resultCallback);
    public static IEnumerator<Wait> LinkApple(string identityToken, Ended? resultCallback) => Await(LinkApple, Forced(identityToken), resultCallback);
    public static IEnumerator<Wait> UnlinkApple(Ended? resultCallback) => Await(UnlinkApple, new BackendNothing(), resultCallback);

    // The player's profile
    public static IEnumerator<Wait> UpdateUserTitleDisplayName(string displayName) => Tell(UpdateUserTitleDisplayName, new BackendValueRequest(displayName));
    public static IEnumerator<Wait> UpdateAvatarUrl(string avatarUrl) => Tell(UpdateAvatarUrl, new BackendValueRequest(avatarUrl));
    public static IEnumerator<Wait> AndroidDevicePushNotificationRegistration(string deviceToken) => Tell(AndroidDevicePushNotificationRegistration, new BackendValueRequest(deviceToken));
    public static IEnumerator<Wait> RegisterForIOSPushNotification(string deviceToken) => Tell(RegisterForIOSPushNotification, new BackendValueRequest(deviceToken));

    // Files

    /// <summary>Those of whoever is signed in; null after a failure.</summary>
    public static IEnumerator<Wait> GetFiles(Action<BackendFiles?>? resultCallback) =>
        Await(GetFiles, new BackendFilesRequest(BackendClient.Session?.Entity ?? new("", ""), []), (BackendFiles? files, BackendError? _) => resultCallback?.Invoke(files));

    public static IEnumerator<Wait> InitiateFileUploads(string fileName, string entityId, string entityType, Action<BackendFiles?, BackendError?>? resultCallback) =>
        Await(InitiateFileUploads, About(fileName, entityId, entityType), resultCallback);

    public static IEnumerator<Wait> FinalizeFileUpload(string fileName, string entityId, string entityType, Ended? resultCallback) =>
        Await(FinalizeFileUpload, About(fileName, entityId, entityType), resultCallback);

    public static IEnumerator<Wait> AbortFileUploads(string fileName, string entityId, string entityType) => Tell(AbortFileUploads, About(fileName, entityId, entityType));

    public static IEnumerator<Wait> SimplePutCall(string url, byte[] payload, Action<byte[]?, string?>? resultCallback) =>
        Await(SimplePutCall, new SimplePutCallRequest(url, payload), resultCallback);

    static BackendLinkRequest Forced(string proof) => new(proof, ForceLink: true);

    static BackendFilesRequest About(string fileName, string entityId, string entityType) => new(new(entityId, entityType), [fileName]);

    // Nobody hears how it went.
    static IEnumerator<Wait> Tell<TRequest>(AsyncRequest<TRequest, BackendNothing, BackendError>.AsyncRequestDelegate call, TRequest request) => Await(call, request, null);

    static IEnumerator<Wait> Await<TRequest, TResult, TError>(AsyncRequest<TRequest, TResult, TError>.AsyncRequestDelegate call, TRequest request, Action<TResult?, TError?>? ended)
    {
        var asking = new AsyncRequest<TRequest, TResult, TError>(call);
        for (var steps = asking.SendRequest(request); steps.MoveNext();)
            yield return steps.Current;
        ended?.Invoke(asking.RequestResult, asking.RequestError);
    }
}

/*
 * Answers calls for sign-in, linking, profile and files with a refusal. The methods hand their
 * callback to Refuse, whose routine waits a frame and then reports a null result with an error;
 * their other arguments are not read. As Refuse is an iterator, nothing happens until someone runs
 * the returned routine. GetFiles and SimplePutCall put an adapter between, because their callbacks
 * have another shape.
 */
namespace Tobrellan.Game;

/// <summary>The calls to the accounts' backend, each as a routine that ends when the backend has answered.</summary>
[Pending]
public static class PlayFabAPICoroutines
{
    // Signing in and linking
    public static IEnumerator<Wait> LoginWithAndroidDeviceID(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?>? resultCallback) => Refuse(resultCallback);
    /// <summary>
    /// The callback gets null for the result, so a caller must test for that before it reads the
    /// login.
    /// </summary>
    public static IEnumerator<Wait> LoginWithIOSDeviceID(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> LoginWithFacebook(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> LoginWithApple(BackendLoginRequest request, Action<BackendLoginResult?, BackendError?>? resultCallback) => Refuse(resultCallback);
    /// <summary>
    /// Takes no callback, so the caller learns that the routine has ended but not how. With null as
    /// the argument, the type has to be written out.
    /// </summary>
    public static IEnumerator<Wait> LinkAndroidDeviceID(string deviceId) => Refuse<object>(null);
    public static IEnumerator<Wait> LinkIOSDeviceID(string deviceId) => Refuse<object>(null);
    public static IEnumerator<Wait> LinkCustomID(string customId) => Refuse<object>(null);
    /// <summary>
    /// The result is a plain object with nothing to read in it; success or failure shows in the
    /// error.
    /// </summary>
    public static IEnumerator<Wait> LinkFacebook(string accessToken, Action<object?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> UnlinkFacebook(Action<object?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> LinkApple(string identityToken, Action<object?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> UnlinkApple(Action<object?, BackendError?>? resultCallback) => Refuse(resultCallback);

    // The player's profile
    public static IEnumerator<Wait> UpdateUserTitleDisplayName(string displayName) => Refuse<object>(null);
    public static IEnumerator<Wait> UpdateAvatarUrl(string avatarUrl) => Refuse<object>(null);
    public static IEnumerator<Wait> AndroidDevicePushNotificationRegistration(string deviceToken) => Refuse<object>(null);
    public static IEnumerator<Wait> RegisterForIOSPushNotification(string deviceToken) => Refuse<object>(null);

    // Files: name to address, and where to send a new one
    public static IEnumerator<Wait> GetFiles(Action<Dictionary<string, string>?>? resultCallback) => Refuse<Dictionary<string, string>>((files, _) => resultCallback?.Invoke(files));
    /// <summary>
    /// Like the calls around it, this ends without an address, so a caller must not go on to send
    /// the file when the text is null.
    /// </summary>
    public static IEnumerator<Wait> InitiateFileUploads(string fileName, string entityId, string entityType, Action<string?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> FinalizeFileUpload(string fileName, string entityId, string entityType, Action<object?, BackendError?>? resultCallback) => Refuse(resultCallback);
    public static IEnumerator<Wait> AbortFileUploads(string fileName, string entityId, string entityType) => Refuse<object>(null);
    /// <summary>
    /// The callback takes a text instead of a BackendError, so the adapter passes on the message,
    /// here "not available", and drops the code.
    /// </summary>
    public static IEnumerator<Wait> SimplePutCall(string url, byte[] payload, Action<byte[]?, string?>? resultCallback) => Refuse<byte[]>((bytes, error) => resultCallback?.Invoke(bytes, error?.Message));

    /// <summary>
    /// The class constraint lets null stand for "no result" with every TResult.
    /// </summary>
    static IEnumerator<Wait> Refuse<TResult>(Action<TResult?, BackendError?>? resultCallback) where TResult : class
    {
        // The wait puts the callback into a later step than the start of the routine, so a caller
        // can finish its own preparations first.
        yield return Wait.Frame;
        // Without a callback the routine simply ends, which the calls that pass null rely on.
        resultCallback?.Invoke(null, new BackendError(0, "not available"));
    }
}

using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The account that every player has: that of the device, made at its first login.</summary>
public class LoginWithDevice(Component scriptObject) : LoginProvider(scriptObject)
{
    public BackendLoginResult? LoginResultWithDevice;

    public override bool IsPlatformAuthrorized => !string.IsNullOrEmpty(Utility.DeviceIdentifier);

    public override IEnumerator<Wait> LoginPlayFab()
    {
        (BackendLoginResult? Result, BackendError? Error) answer = default;
        var request = new BackendLoginRequest(BackendClient.TitleId, Utility.DeviceIdentifier, CreateAccount: true);
        yield return Wait.For(_scriptObject.Run(PlayFabAPICoroutines.LoginWithAndroidDeviceID(request, (result, error) => answer = (result, error))));
        if (answer.Result is not { } login)
        {
            Log.Info($"The device could not sign in: {answer.Error?.Message}");
            yield break;
        }

        LoginResultWithDevice = login;
        if (login.Profile?.Created is { } created)
        {
            PlayerRuntimeData.CreateTime = DateText.Write(created);
            GameAds.AdsManager.RefreshAdsService();
        }
        IsLoggedIn = true;
        yield return Wait.For(_scriptObject.Run(_loginPlayFabDelegate.OnLoginPlayFabCompleted(login)));
    }
}

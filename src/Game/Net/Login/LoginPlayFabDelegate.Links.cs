using Ended = System.Action<Tobrellan.Services.BackendNothing?, Tobrellan.Services.BackendError?>;

namespace Tobrellan.Game;

// Linking an identity to the account. A player without a name or picture of his own takes the identity's.
public partial class LoginPlayFabDelegate
{
    public IEnumerator<Wait> LinkFacebook(string accessToken, Ended? resultCallback) => PlayFabAPICoroutines.LinkFacebook(accessToken, resultCallback);
    public IEnumerator<Wait> UnlinkFacebook(Ended? resultCallback) => PlayFabAPICoroutines.UnlinkFacebook(resultCallback);
    public IEnumerator<Wait> LinkApple(string identityToken, Ended? resultCallback) => PlayFabAPICoroutines.LinkApple(identityToken, resultCallback);
    public IEnumerator<Wait> UnlinkApple(Ended? resultCallback) => PlayFabAPICoroutines.UnlinkApple(resultCallback);

    public IEnumerator<Wait> OnLinkFacebookCompleted(string playfabId)
    {
        UserLogin.Instance.HasLinkedFacebookAccount = true;
        Global.FBPFmanager.AskPlayFabServerForSth(true);
        yield return Through(UseFacebookNameIfEmpty());
        yield return Through(UseFacebookPictureIfEmpty());
        _scriptObject.Run(UpdateUserAvatar(playfabId));
    }

    public IEnumerator<Wait> OnLinkAppleCompleted(string appleUserName)
    {
        UserLogin.Instance.HasLinkedAppleAccount = true;
        yield return Through(UseAppleUserNameIfEmpty(appleUserName));
    }

    public IEnumerator<Wait> UseFacebookNameIfEmpty()
    {
        if (PlayerRuntimeData.CheckIsDefaultName())
            SocialNetwork.AskName(TakeName);
        yield break;
    }

    public IEnumerator<Wait> UseFacebookPictureIfEmpty()
    {
        if (!string.IsNullOrEmpty(PlayerRuntimeData.AvatarUrl))
            yield break;
        var address = FacebookAvatarUrlFromFacebookUserId(SocialNetwork.UserId);
        PlayerRuntimeData.AvatarUrl = address;
        yield return Through(PlayFabAPICoroutines.UpdateAvatarUrl(address));
    }

    public IEnumerator<Wait> UseAppleUserNameIfEmpty(string appleUserName)
    {
        TakeName(appleUserName);
        yield break;
    }

    // The player may have chosen one while the answer was on its way.
    void TakeName(string? name)
    {
        if (string.IsNullOrEmpty(name) || !PlayerRuntimeData.CheckIsDefaultName())
            return;
        PlayerRuntimeData.SaveDisplayName(name);
        _scriptObject.Run(PlayFabAPICoroutines.UpdateUserTitleDisplayName(name));
        Global.FBPFmanager.UpPlayerStatistics();
    }
}

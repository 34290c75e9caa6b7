using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game.GameAds;

/// <summary>Stands in for an advertising service: it shows the game's own little film. It has nothing to show between levels.</summary>
public sealed class HouseAds : IAdsManager
{
    const string Film = "Assets/Common/Prefab/UI/AdScreen.prefab";

    /// <summary>None is ready.</summary>
    public static bool SoldOut;

    /// <summary>They say that they are ready, and then fail to appear.</summary>
    public static bool IsBroken;

    public event Action? RewardedAdCompleted;
    public event Action? RewardedAdSkipped;
    public event Action? InterstitialAdClosed;
    public event Action<AdType>? AdDisplayed;

    public bool IsRewardedAdReady(AdPlacement placement) => !SoldOut && CheckNetwork.Check();
    public bool IsInterstitialAdReady(AdPlacement placement) => false;
    public void ShowInterstitialAd(AdPlacement placement) => Loop.Post(() => InterstitialAdClosed?.Invoke());

    public void ShowRewardedAd(AdPlacement placement)
    {
        if (AdScreen.IsPlaying)
            return;   // its end answers this request too
        if (IsBroken || !IsRewardedAdReady(placement) || World.Tagged("UICanvas") is not { } canvas || Assets.Load<SceneObject>(Film) is not { } film)
        {
            Log.Info($"No advertisement could be shown for {placement}");
            End(watched: false);
            return;
        }
        film.Copy(canvas).Get<AdScreen>()!.Play(End);
        AdDisplayed?.Invoke(AdType.REWARDED_VIDEO);
    }

    void End(bool watched) => Loop.Post(() => (watched ? RewardedAdCompleted : RewardedAdSkipped)?.Invoke());
}

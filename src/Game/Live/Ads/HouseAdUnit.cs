using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game.GameAds;

/// <summary>One format of <see cref="HouseAds"/>. A showing ends in <see cref="Closed"/> or in <see cref="DisplayFailed"/>.</summary>
public sealed class HouseAdUnit(string id, AdType type) : IDisposable
{
    const string Film = "Assets/Common/Prefab/UI/AdScreen.prefab";

    bool isLoaded;

    public event Action? Loaded, Displayed, DisplayFailed, Rewarded, Closed;
    public event Action<string>? LoadFailed;
    public event Action<AdInfo>? RevenuePaid;

    public bool IsReady => isLoaded && !HouseAds.SoldOut && CheckNetwork.Check();

    static SceneObject? TopCanvas => World.Tagged("UICanvas") ?? World.Find("LoadingCanvas");

    public void Load()
    {
        if (HouseAds.FailingLoads > 0)
        {
            HouseAds.FailingLoads--;
            LoadFailed?.Invoke("no fill");
            return;
        }
        isLoaded = true;
        Loaded?.Invoke();
    }

    public void Show()
    {
        if (AdScreen.IsPlaying)
            return;   // its end answers this request too
        if (HouseAds.IsBroken || !IsReady || TopCanvas is not { } canvas || Assets.Load<SceneObject>(Film) is not { } film)
        {
            Log.Info($"No advertisement could be shown as {type}");
            Loop.Post(() => DisplayFailed?.Invoke());
            return;
        }
        // The rewarded film stays in stock, so that one video can follow another at once.
        isLoaded = type == AdType.REWARDED_VIDEO;
        film.Copy(canvas).Get<AdScreen>()!.Play(type, watched => Loop.Post(() => End(watched)));
        Displayed?.Invoke();
        RevenuePaid?.Invoke(new(HouseAds.Revenue, nameof(HouseAds), id, $"{type}"));
    }

    public void Dispose() => isLoaded = false;

    void End(bool watched)
    {
        if (watched && type == AdType.REWARDED_VIDEO)
            Rewarded?.Invoke();
        Closed?.Invoke();
    }
}

/*
 * Puts prizes on the map at points near the camera. InstantiateAdPop checks that they may be
 * offered, lets FindPopPoints gather the points, and passes on how many of the three claim times
 * lie far enough back. The overload with a number needs those points: it fills the stored list up
 * to that number and places what is in it. The stored list outlives the map, while
 * LiveAdPopsGoList holds the objects of this one, and RemoveLiveAdPopsGoList takes a prize out of
 * both.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// Prizes that float over the map, each for a video.
public partial class MainSceneManager
{
    const int MaxAdPopsNum = 3;
    const int AdPopsFunction = 11;
    const float AdPopsRadius = 5;

    static readonly Dictionary<int, float> AdpopTypeWightDic = new() { [ThePop.Gold] = 0.45f, [ThePop.Diamonds] = 0.45f, [ThePop.Booster] = 0.1f };
    static readonly EProp[] popBoosters = [EProp.EP_PropSnack, EProp.EP_PropCandy, EProp.EP_PropGreenFood, EProp.EP_PropSpeed, EProp.EP_PropNoBurn];

    public List<SceneObject> LiveAdPopsGoList = [];

    readonly List<SceneObject> AdPopsTransList = [];

    /// <summary>
    /// The check stops at the first condition that fails, so the ad is asked about only when the
    /// other three hold.
    /// </summary>
    static bool OffersPops => !AdvertisingData.Instance.CheckIsRemoveAds()
        && UnOpenFuncManager.IsUnlock(AdPopsFunction, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel(PlayerRuntimeData.CanSelectWorld())) == EUnOpenState.Normal
        && DmNetwork.CheckNetwork.Check()
        && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoCityMapPop);

    public int GetAdsRefreshTime() => 3600;

    public void InstantiateAdPop()
    {
        // Without a button for the selected level the bubble starts at the camera.
        var selected = levelBtns.GetValueOrDefault(PlayerRuntimeData.PlayerSelectedLevel)?.Object ?? Camera.Main.Object;
        adsBubbleCtr.Live()?.Init(selected.Position);
        PlayerRuntimeData.SetFirstEnteringTheGameTickes();
        if (OffersPops && FindPopPoints())
            InstantiateAdPop(CountRestedSlots());
    }

    bool FindPopPoints()
    {
        AdPopsTransList.Clear();
        // A null AdPops ends the loop at once and then fails the count below, which is why AdPops
        // can be used without a check after it.
        for (var i = 0; i < AdPops?.Count; i++)
            AdPopsTransList.Add(AdPops[i]);
        if (AdPopsTransList.Count < MaxAdPopsNum)
            return false;
        // The balloon's point is an extra: it does not help to reach the three that are required.
        if (AdPops!.Parent?.Child("MainCityLongBg/GroundAnim/HotBallon/AdPopPoint") is { } onBalloon)
            AdPopsTransList.Add(onBalloon);
        return true;
    }

    int CountRestedSlots()
    {
        var now = DateText.Seconds(Global.GetLocalTime());
        double[] uses =
        [
            PlayerRuntimeData.GetDoubCityMapFirstPopAdsTickes(),
            PlayerRuntimeData.GetDoubCityMapSecondPopAdsTickes(),
            PlayerRuntimeData.GetDoubCityMapThirdPopAdsTickes(),
        ];
        // More than 3600 seconds must have passed: a slot used at 1000 counts at 4601, but not yet
        // at 4600.
        return uses.Count(used => now - used > GetAdsRefreshTime());
    }

    /// <summary>Shows the pops that are remembered, and draws new ones until there are so many.</summary>
    public void InstantiateAdPop(int num)
    {
        if (PlayerRuntimeData.PlayerSelectedLevel <= 0 || World.Tagged("MapCanvas") is null)
            return;
        var stored = AdPopsList.m_AdPopsInfoList;
        // Only the missing prizes are drawn. With two stored, a num of 3 adds one, while a num of
        // 1 adds none and still shows both.
        while (stored.Count < Math.Min(num, MaxAdPopsNum))
            stored.Add(GetRandomPopInfo());
        var points = GetInRangeTransList(AdPopsTransList, Camera.Main.Object.Position, AdPopsRadius);
        foreach (var info in stored.Take(points.Count))
        {
            var point = points[Rand.Int(0, points.Count)];
            // Each point is used once. Take read the count before the loop, so the shrinking list
            // does not cut it short.
            points.Remove(point);
            AddPop(info, point);
        }
    }

    void AddPop(AdPopStruct info, SceneObject point)
    {
        // When no pop can be made, its prize stays in the stored list for a later try.
        if (MapTemplates.Make(MapTemplates.Folder + "MapAdPops/AdPop.prefab", point)?.Get<ThePop>() is not { } pop)
            return;
        LiveAdPopsGoList.Add(pop.Object);
        pop.SetInfo(info);
        pop.Init();
    }

    /// <summary>Takes the near points out of the list; the circle grows until it holds enough of them.</summary>
    public List<SceneObject> GetInRangeTransList(List<SceneObject> list, Vector3 targetPos, float dis)
    {
        List<SceneObject> near = [];
        // The radius goes 5, 10, 15 and so on, with depth ignored. Each round takes all the points
        // inside the circle, so more than three can come back, or fewer when the list runs out.
        for (var radius = dis; near.Count < MaxAdPopsNum && list.Count > 0; radius += AdPopsRadius)
        {
            near.AddRange(list.Where(point => ((point.Position - targetPos) with { Z = 0 }).Length() <= radius));
            list.RemoveAll(near.Contains);
        }
        return near;
    }

    public AdPopStruct GetRandomPopInfo() => CommonDefine.Common.RandomByDic(AdpopTypeWightDic) switch
    {
        ThePop.Gold => new(ThePop.Gold, (int)EProp.EP_PropGolds, DrawPopGold()),
        ThePop.Diamonds => new(ThePop.Diamonds, (int)EProp.EP_PropDiamonds, ThePop.MinDiamonds),
        _ => new(ThePop.Booster, (int)popBoosters[Rand.Int(0, popBoosters.Length)], 1),
    };

    static int DrawPopGold()
    {
        var region = Math.Max(0, Math.Max(PlayerRuntimeData.CanSelectMaxShopType(), PlayerRuntimeData.MaxShipShopType()));
        // The higher of the two regions counts, and at least 0. An answer that is null or has
        // fewer than two numbers makes the prize 0 gold.
        return CDManager.Data<CityInfoTable>().GetAdRewardGoldRange(region) is [var least, var limit, ..] ? Rand.Int(least, limit) : 0;
    }

    public void RemoveLiveAdPopsGoList(ThePop pop)
    {
        LiveAdPopsGoList.Remove(pop.Object);
        // Removed by value: of two equal prizes one stays stored.
        AdPopsList.m_AdPopsInfoList.Remove(pop.GetInfo());
    }
}

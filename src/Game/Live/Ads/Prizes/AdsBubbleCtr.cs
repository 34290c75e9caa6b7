/*
 * Makes one batch of bubbles when IsDue allows it, and keeps them by index until they are removed.
 * A bubble reports its index through Remove, and only the removal of the last one renews the date
 * kept by AdvertisingData. The starting position has to be set before a bubble is made, hence
 * InitData before InitUI.
 */
namespace Tobrellan.Game;

/// <summary>Lets a few lucky boxes float over the city, the first one near the player's level.</summary>
public class AdsBubbleCtr : Component
{
    public const int UnlockLevel = 4;

    const float Nearby = 300;

    public Dictionary<int, AdsBubble> AdsBubbleDic = [];
    public SceneObject bubbleItem = null!;
    public Vector3 initPos;

    static AdvertisingData Ads => AdvertisingData.Instance;

    static bool IsDue => !Ads.CheckIsRemoveAds()
        && Ads.CheckLastUpdateBubbleDate()
        && LuckyBoxDialog.IsOnOffer
        && PlayerRuntimeData.PlayerPassedMaxLevel(1) >= UnlockLevel;

    public void Init(Vector3 position)
    {
        InitData(position);
        InitUI();
    }

    public void InitUI() => ReFreshAdsBubble();

    public void InitData(Vector3 position) => initPos = position;

    public void ReFreshAdsBubble()
    {
        // Bubbles still afloat block a new batch, so repeated calls add none.
        if (AdsBubbleDic.Count > 0 || !IsDue)
            return;
        var count = Math.Min(Ads.GetMaxBubbleWatchCount(), Ads.GetRefreshBubbleCount());
        for (var index = 0; index < count; index++)
            CreateAdsBubble(index, createFirst: index == 0);
    }

    public void CreateAdsBubble(int index, bool createFirst)
    {
        var bubble = bubbleItem.Copy(Object);
        // Set as a world position and read back as a local one, because the places drawn below are
        // local to the parent.
        bubble.Position = initPos;
        var start = bubble.LocalPosition with { Z = 0 };
        bubble.LocalPosition = AdsBubble.OutOfTheWay(bubble, () => createFirst ? start + new Vector3(Rand.Float(-Nearby, Nearby), Rand.Float(-Nearby, Nearby), 0) : GetNormalInitPos());
        bubble.Shown = true;
        AdsBubbleDic[index] = bubble.Get<AdsBubble>()!;
        // Init comes after the placing, since it takes the present place as the centre of the
        // drift.
        AdsBubbleDic[index].Init(index, Remove);
    }

    public Vector3 GetNormalInitPos() => new(Rand.Float(-2100, 2000), Rand.Float(-1200, 1400), 0);

    public SceneObject? GetAdsBubbleObj() => AdsBubbleDic.GetValueOrDefault(0).Live()?.Object;

    void Remove(int index)
    {
        // A second report of the same index ends here, so a bubble bursts once.
        if (!AdsBubbleDic.Remove(index, out var bubble))
            return;
        bubble.Live()?.Burst();
        if (AdsBubbleDic.Count == 0)
            Ads.ReFreshLastUpdateBubbleDate();
    }
}

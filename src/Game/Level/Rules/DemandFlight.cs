/*
 * Places a pooled item at the starting point and hands it to LevelDemandFlyItem with the bar's
 * callback; without a bar, target or prefab nothing happens.
 */
namespace Tobrellan.Game;

/// <summary>Sends a coin, like or dish from the kitchen to the level's target.</summary>
static class DemandFlight
{
    const string template = "Assets/Common/Prefab/Rewards/LevelDemandFlyItem.prefab";

    public static void Start(DemondType kind, Vector3 from, SceneObject? under = null, SceneObject? passed = null, bool resetScale = false)
    {
        if (TargetLodingPanel.InScene is not { } bar || bar.GetTargetTransform() is not { } target || AssetsManager.Load(template) is not { } item)
            return;
        var flying = PoolTools.GetObj(item);
        // A pooled object can still have the parent, place and scale of its last flight, so all
        // three are set anew.
        flying.SetParent(under ?? target);
        flying.Position = from;
        flying.LocalScale = Vector3.One;
        bar.RefreshAnimTarget();
        flying.Get<LevelDemandFlyItem>()?.FillInfo(kind, target.Get<Image>()?.Sprite, target, 0.4f, 0.5f, bar.ChangeTargetWithAnim, passed, resetScale);
    }
}

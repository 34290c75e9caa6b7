namespace Tobrellan.Game;

/// <summary>A coin, like or dish on its way to the level's target.</summary>
public partial class LevelDemandFlyItem : Component
{
    /// <summary>Flies there, tells it, and goes back to its pool.</summary>
    public void FillInfo(DemondType type, Sprite? flySpr, SceneObject targetTrans, float duration, float delay, Action? endCb, SceneObject? parent, bool RestScale)
    {
        if (Object.GetBelow<Image>(true) is { } picture)
            picture.Sprite = flySpr;
        if (RestScale)
            Object.LocalScale = Vector3.One;
        Object.MoveTo(targetTrans.Position, duration).Delay(delay).Ease(Ease.InQuad).OnDone(() =>
        {
            endCb?.Invoke();
            PoolTools.RecycleObj(Object);
        });
    }
}

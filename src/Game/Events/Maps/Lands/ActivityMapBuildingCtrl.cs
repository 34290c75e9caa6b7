/*
 * Tints a sight by the highest passed level and lets it swell once when its level has newly been
 * reached. CheckPlayAnim can be called again after Init to refresh it.
 */
namespace Tobrellan.Game;

/// <summary>A sight beside a festival's path that comes to life when its level is passed.</summary>
public class ActivityMapBuildingCtrl : Component
{
    static readonly Color asleep = Color.Parse("#9AA0C4");

    public int LimitLevel;

    public void Init() => CheckPlayAnim();

    public void CheckPlayAnim()
    {
        var passed = FestivalActivityData.Instance.GetActivityRestaurantLastPassedMaxLevel(-1);
        Get<SceneSprite>()?.Tint = passed < LimitLevel ? asleep : Color.White;
        if (passed < LimitLevel || passed <= ActivityMapDataHandle.GetActMaxMainLevel() || !ActivityMapDataHandle.CheckIsFirstAffectedLevels(LimitLevel))
            return;
        // The size is read before the animation, so a sight scaled to 2 grows to 2.3 and returns
        // to 2.
        var size = Object.LocalScale;
        Tweens.Line(Object).Then(Object.ScaleTo(size * 1.15f, 0.25).Ease(Ease.OutQuad)).Then(Object.ScaleTo(size, 0.3).Ease(Ease.OutBack));
    }
}

/*
 * Turns pictures grey through an effect and flies items to their parent's origin. setImgGray does
 * it at once, setFadeOutImgGray over time, and SetTargetGray applies the first to one object or to
 * the pictures below it. Both forms of FlyItemToTarget only work out the points of the way; Fly
 * then lifts the item above its surroundings, moves it and destroys it. An item handed over must
 * therefore not be used after the flight.
 */
namespace Tobrellan.Game.CommonDefine;

/// <summary>Grey pictures and items that fly home.</summary>
public static partial class Common
{
    const string GreyMaterial = "Assets/Materials/SpriteGrey.mat";
    const string GreyStrength = "_Strength";
    const int FlightOrder = 199;

    public static void setImgGray(Image? image, bool isGray)
    {
        if (image == null)
        {
            Log.Info("Nothing to turn grey: the picture is gone");
            return;
        }
        // Null takes off whatever effect the picture had, not just a grey one.
        image!.Effect = isGray ? Effects.New(GreyMaterial) : null;
        if (image.Effect is { } grey)
            grey[GreyStrength] = 1;
    }

    /// <summary>Turns a picture grey little by little.</summary>
    public static void setFadeOutImgGray(Image? image, bool isGray, float duration)
    {
        if (image == null)
        {
            Log.Info("Nothing to fade out: the picture is gone");
            return;
        }
        // With isGray false no material is set, so a picture without an effect stays as it is.
        if (isGray)
            image!.Effect = Effects.New(GreyMaterial);
        if (image!.Effect is { } grey)
            Tweens.Value(0f, 1f, duration, strength => grey[GreyStrength] = strength).Owner(image);
    }

    public static void SetTargetGray(SceneObject target, bool isGray, bool isContainChild)
    {
        if (!isContainChild)
        {
            if (target.Get<Image>() is { } own)
                setImgGray(own, isGray);
            return;
        }
        var images = new List<Image>();
        target.AllBelow(images);
        foreach (var image in images)
            setImgGray(image, isGray);
    }

    /// <summary>Flies an item to its parent's origin, along the floor at the end.</summary>
    public static void FlyItemToTarget(SceneObject item, float duration, Action? end)
    {
        // The height shrinks faster than the width: from (100, 200) the way leads through (80, 60)
        // and (60, 20) to (0, 0), which makes the flat end.
        var (x, y) = (item.LocalPosition.X, item.LocalPosition.Y);
        Fly(item, duration, end, new(0.8f * x, 0.3f * y, 0), new(0.6f * x, 0.1f * y, 0), Vector3.Zero);
    }

    /// <summary>The same in a straight line that begins somewhat beside the item.</summary>
    public static void FlyItemToTarget(SceneObject item, float duration, float offsetX, float offsetY, Action? end)
    {
        // The shifted start is not itself a point of the way. An item at (100, 200) with offset
        // (20, 0) gives (120, 200), and the flight goes first to three quarters of that, (90,
        // 150), then (60, 100), (30, 50) and (0, 0).
        var from = new Vector3(item.LocalPosition.X + offsetX, item.LocalPosition.Y + offsetY, 0);
        Fly(item, duration, end, from * 0.75f, from * 0.5f, from * 0.25f, Vector3.Zero);
    }

    static void Fly(SceneObject item, float duration, Action? end, params Vector3[] way)
    {
        var canvas = item.Get<Canvas>() ?? item.Add<Canvas>();
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (true, SortLayerUI, FlightOrder);
        // Hung under the item, so the tail moves with it.
        AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/Common/GeneralTail.prefab", item);
        item.FollowLocalPath(way, duration, smooth: false).Ease(Ease.InCubic).OnDone(() =>
        {
            // The item goes before end is called, so the callback must not count on it.
            item.Destroy();
            end?.Invoke();
        });
    }
}

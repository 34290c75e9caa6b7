/*
 * Shows a city as a pin until it is reached and as a landmark from then on. Init sets that state
 * when the globe is built and passes landmark clicks to TheEarthCtrl; Open plays the change on the
 * spot, ends in a hop and then calls back.
 */
namespace Tobrellan.Game;

/// <summary>A city on the globe: a pin, and its landmark once it is reached.</summary>
public class WorldCtiyPoint : Component
{
    const float DropHeight = 200;

    public int CityNum;
    public SceneObject Pin = null!;
    public Image Landmark = null!;

    public GlobeMark Mark => field ??= Object.Get<GlobeMark>()!;

    public void Init(int cityNum, bool isReached, TheEarthCtrl earth)
    {
        CityNum = cityNum;
        Landmark.Sprite = Assets.Load<Sprite>($"art/world/landmark-{cityNum + 1}");
        // Without a picture the box keeps the size it had.
        Landmark.Box.Size = Landmark.Sprite?.Size ?? Landmark.Box.Size;
        Landmark.Object.Get<Button>()!.Click.Add(() => earth.CityPointBeTouched(CityNum));
        (Landmark.Object.Shown, Pin.Shown) = (isReached, !isReached);
    }

    public void Hop()
    {
        var picture = Landmark.Object;
        Tweens.Line(picture)
            .Then(picture.ScaleTo(new Vector3(1.1f, 0.9f, 1), 0.1))
            .Then(picture.ScaleTo(new Vector3(0.94f, 1.12f, 1), 0.12))
            .Then(picture.ScaleTo(1, 0.25).Ease(Ease.OutBack));
    }

    /// <summary>The landmark drops onto the pin, grey at first.</summary>
    public void Open(float seconds, Action? done = null)
    {
        Landmark.Object.Shown = true;
        // The material comes first, since the tween below writes _Strength on the landmark's
        // effect.
        Landmark.Material = "SpriteGrey";
        Landmark.Box.Offset = new Vector2(0, DropHeight);
        Landmark.Object.OffsetYTo(0, seconds / 2).Ease(Ease.OutBounce);
        // With 1.5 seconds the pin is gone after 0.375, before the landmark lands at 0.75; the
        // colour returns over the full 1.5.
        Pin.ScaleTo(0, seconds / 4);
        Tweens.Value(1f, 0f, seconds, grey => Landmark.Effect!["_Strength"] = grey).Owner(this).OnDone(() =>
        {
            Landmark.Effect = null;
            Hop();
            done?.Invoke();
        });
    }
}

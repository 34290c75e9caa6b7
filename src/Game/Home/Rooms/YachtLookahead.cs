namespace Tobrellan.Game;

/// <summary>Reads the pictures around the view before they are dragged into it. A whole floor would not fit the memory.</summary>
public sealed class YachtLookahead : Component
{
    const float Step = 1;    // of the camera, between two looks
    const float Reach = 6;   // beyond the view
    const int MoreMegabytes = 112;   // zoomed out, six rooms are seen at once

    readonly List<SceneSprite> pictures = [];
    Vector3 lookedFrom = CommonDefine.Common.InvalidVector3;
    int looks;

    // The height of the view stands for the third axis: zooming out uncovers pictures too.
    static Vector3 Viewpoint => Camera.Main.Object.Position with { Z = 2 * Camera.Main.HalfHeight };

    public override void OnCreate() => Assets.AllowMore(MoreMegabytes);

    public override void OnDestroy() => Assets.AllowMore(0);

    public override void OnLateFrame()
    {
        // The first picture shows only the cover, and would wait for all that lies below it.
        if (looks == 0)
        {
            looks++;
            return;
        }
        if (Vector3.Distance(Viewpoint, lookedFrom) < Step)
            return;
        lookedFrom = Viewpoint;
        pictures.Clear();
        Object.AllBelow(pictures);
        _ = Assets.Prefetch(pictures.Where(picture => WayTo(picture) < Reach).OrderBy(WayTo).Select(static picture => picture.Sprite));
        if (looks++ == 1)
            PrepareRooms();
    }

    // They come into view all at once, when the cover fades.
    void PrepareRooms()
    {
        pictures.Clear();
        HomeSceneManager.instance?.Rooms.AllBelow(pictures);
        foreach (var picture in pictures)
            if (WayTo(picture) <= 0)
                Assets.Prepare(picture.Sprite);
    }

    float WayTo(SceneSprite picture)
    {
        var (low, high) = picture.Extent();
        var (middle, half) = (new Vector2(lookedFrom.X, lookedFrom.Y), new Vector2(Camera.Main.HalfWidth, Camera.Main.HalfHeight));
        return Vector2.Max(Vector2.Max(low - middle, middle - high) - half, Vector2.Zero).Length();
    }
}

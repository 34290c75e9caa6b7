namespace Tobrellan.Game;

/// <summary>Gives its object the picture, size or place of one part of the building that it belongs to. Its parent stands at the building's foot.</summary>
[Order(Create = -8)]
public sealed class BuildingPart : Component
{
    const float RibbonsWidth = 460;

    public Kind Is;

    public enum Kind
    {
        House,
        Sheet,
        Lights,
        Dish,
        Chimney,
        Outline,    // where it is tapped
        Front,      // made for a building of the usual width
        Behind,     // a canvas that the building covers
    }

    public override void OnCreate()
    {
        if (Object.GetAbove<BuildingArt>() is not { } art || Object.Box is not { } box)
            return;
        switch (Is)
        {
            case Kind.House: Stand(art, art.Open, art.Tint); break;
            case Kind.Sheet: Stand(art, art.Covered, art.Tint); break;
            case Kind.Lights: Stand(art, art.Lights, Color.White); break;
            case Kind.Outline: Surround(art); break;
            case Kind.Chimney: box.Offset = art.ChimneyAt; break;
            case Kind.Front: Object.LocalScale = new Vector3(art.Size.X / RibbonsWidth); break;
            case Kind.Behind: Get<Canvas>()?.Order = art.Get<Canvas>()!.Order - 1; break;
            case Kind.Dish:
                (box.Offset, box.Size) = (art.SignAt, new Vector2(art.SignWidth));
                Paint(art.Dish, Color.White);
                break;
        }
    }

    void Stand(BuildingArt art, Sprite? sprite, Color tint)
    {
        var box = Object.Box!;
        (box.Pivot, box.Size) = (new Vector2(0.5f, art.Foot / art.Size.Y), art.Size);
        box.Offset = Vector2.Zero;
        Paint(sprite, tint);
    }

    void Paint(Sprite? sprite, Color tint)
    {
        if (Get<Image>() is not { } image)
            return;
        (image.Sprite, image.Tint) = (sprite, image.Tint * tint);
        if (sprite is null)
            Object.Shown = false;
    }

    // Walls and a roof: the sky at its shoulders belongs to what stands behind.
    void Surround(BuildingArt art)
    {
        Stand(art, null, Color.White);
        var (side, top) = (art.Size.X * 0.46f, art.Size.Y - art.Foot);
        Get<HitShape>()?.Points = [new(-side, 0), new(-side, top * 0.6f), new(-side / 3, top), new(side / 3, top), new(side, top * 0.6f), new(side, 0)];
    }
}

namespace Tobrellan.Game;

/// <summary>The drawings of one building. Its templates are the same for all buildings, and take their pictures from here.</summary>
public sealed class BuildingArt : Component
{
    public const int RestaurantNames = 311000;
    const float FootAboveEdge = 24;

    // Higher up, a tip would lie below the counters when the camera looks at the levels that lead to it.
    const float TipOnSheet = 178;
    const float TipOnSight = 330;

    public Sprite? Open;
    public Sprite? Covered;     // below its dust sheet; sights have none
    public Sprite? Dish;
    public Sprite? Lights;
    public Color Tint = Color.White;
    public Vector2 Size;
    public float Foot;

    // From the middle of its foot
    public Vector2 SignAt;
    public Vector2 ChimneyAt;
    public float SignWidth;

    public float TipHeight => Covered is null ? Math.Min(TipOnSight, Size.Y * 0.9f) : TipOnSheet;

    /// <summary>False when its picture is missing.</summary>
    internal bool Take(CityPlan.House house)
    {
        if (CityPlan.Drawing(house.Picture) is not { } picture)
            return false;
        var scale = house.W / picture.Size.X;
        (Open, Size, Foot) = (picture, picture.Size * scale, FootAboveEdge * scale);
        Covered = house.Shop > 0 ? CityPlan.Drawing(house.Art + "-locked") : null;
        Dish = house.Sign is null ? null : CityPlan.Drawing(Assets.Has($"art/map/signs/{house.Shop}") ? $"signs/{house.Shop}" : "pic:" + house.Sign);
        Lights = CityPlan.Drawing(house.Lights);
        Tint = Color.Parse(house.Tint ?? "#FFFFFF");
        if (house.SignAt is [var signX, var signY, var width])
            (SignAt, SignWidth) = (FromFoot(signX, signY), width * scale);
        if (house.Chimney is [var x, var y])
            ChimneyAt = FromFoot(x, y);
        return true;

        Vector2 FromFoot(float right, float down) => new(right * scale - Size.X / 2, Size.Y - Foot - down * scale);
    }
}

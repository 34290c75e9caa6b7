namespace Tobrellan.Game;

/// <summary>The fire under food and the door before it. Two places may share them.</summary>
public sealed class FirePlace : Component
{
    const float warmUp = 0.35f, doorTime = 0.18f;   // seconds
    const float doorDrop = 0.24f;
    const float step = 1 / 12f;

    public SceneSprite? Glow;
    public SceneSprite? Door;
    public Particles? Steam;
    public FirePlace? Neighbour;

    DmProductContainer place = null!;
    Vector3 glowSize, doorAt;
    float heat, shut;
    float shownHeat = -1, shownShut = -1;
    bool steams;

    public bool IsBusy => place is not null && !place.IsEmpty();
    public bool IsCooking => place is not null && place.Working;

    public override void OnCreate()
    {
        place = Get<DmProductContainer>()!;
        if (Glow is not null)
            glowSize = Glow.Object.LocalScale;
        if (Door is not null)
            doorAt = Door.Object.LocalPosition;
    }

    public override void OnFrame()
    {
        if (GameInstance.LevelCurrentStatus is not EGameStatus.EGSRunning)
            return;
        heat = Approach(heat, IsBusy || Neighbour.Live()?.IsBusy == true, warmUp);
        shut = Approach(shut, IsCooking || Neighbour.Live()?.IsCooking == true, doorTime);
        if (Glow is not null)
            ShowGlow(Glow);
        if (Door is not null)
            ShowDoor(Door);
        ShowSteam();
    }

    static float Approach(float now, bool on, float seconds) => Math.Clamp(now + ((on ? 1 : -1) * Clock.Delta / seconds), 0, 1);

    // Fading makes new paints, so it goes in steps; the flicker is a matter of size.
    void ShowGlow(SceneSprite glow)
    {
        var alpha = MathF.Round(heat / step) * step;
        if (alpha != shownHeat)
        {
            shownHeat = alpha;
            glow.Enabled = alpha > 0;
            glow.Alpha = alpha;
        }
        if (alpha > 0)
            glow.Object.LocalScale = glowSize * (1 + (0.008f * MathF.Sin((float)Clock.Now * 11 + Object.Index)));
    }

    void ShowDoor(SceneSprite door)
    {
        var alpha = MathF.Round(shut / step) * step;
        if (alpha == shownShut)
            return;
        shownShut = alpha;
        door.Enabled = alpha > 0;
        door.Alpha = alpha;
        door.Object.LocalPosition = doorAt - new Vector3(0, doorDrop * (1 - alpha), 0);
    }

    void ShowSteam()
    {
        var hot = IsBusy && !IsCooking && !place.ProductIsBurned();
        if (hot == steams || Steam is null)
            return;
        steams = hot;
        if (hot)
            Steam.Play();
        else
            Steam.Stop();
    }

    /// <summary>Puts the fire of a look on a place: what its drawings call "busy" below the food, "door" before it.</summary>
    public static void Build(SceneObject place, string look, int region, int depth, float scale, FirePlace? before)
    {
        var fire = place.Add<FirePlace>();
        var shares = Looks.Number(look, "share", 1) == 2;   // then the first place has the glow and the second the door
        if (!shares || before is null)
            fire.Glow = Picture(place, "Glow", look, "busy", region, depth * 10, scale);
        if (!shares || before is not null)
            fire.Door = Picture(place, "Door", look, "door", region, (depth * 10) + 9, scale);
        if (shares && before is not null)
            (fire.Neighbour, before.Neighbour) = (before, fire);

        var steam = new Vector3(Looks.Offset(look, "steam"), 0) / scale;
        fire.Steam = Cloud("pieces/food-steam", place, steam, (depth * 10) + 8);
        if (place.Get<DmProductContainer>() is { } food)
            food.BurnedSmoke = Cloud("pieces/food-smoke", place, steam, (depth * 10) + 8);
    }

    // One drawing is enough for all levels: glow and door look alike, but for their trims.
    static SceneSprite? Picture(SceneObject place, string name, string look, string part, int region, int order, float scale)
    {
        foreach (var drawing in Looks.Parts(look, part, region, 3))
        {
            var size = drawing.Scale / scale;
            var picture = new SceneObject(name, place) { LocalPosition = new(drawing.At / scale, 0), LocalScale = new(size, size, 1) }.Add<SceneSprite>();
            (picture.Sprite, picture.Layer, picture.Order, picture.Enabled) = (Assets.Load<Sprite>(drawing.Sprite), "DmProductLayer", order, false);
            return picture;
        }
        return null;
    }

    static Particles? Cloud(string piece, SceneObject place, Vector3 at, int order)
    {
        var cloud = Assets.Load<SceneObject>(piece)!.Copy(place);
        cloud.LocalPosition = at;
        var particles = cloud.Get<Particles>();
        if (particles is not null)
            particles.Order = order;
        return particles;
    }
}

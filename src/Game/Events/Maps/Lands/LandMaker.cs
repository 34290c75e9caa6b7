/*
 * Turns a land's layout into a scene tree. Build reads the plan named by the "land" value, then
 * hangs the ground tiles, waves, creatures, decorations, level buttons, chests, final reward,
 * heroine and weather on one map node. The plan sits in a field because the helpers turn layout
 * points into map positions through plan.Place, so it must be read before they run. Pictures and
 * templates that do not load are left out, and the rest of the land is still built.
 */
namespace Tobrellan.Game;

/// <summary>Builds a festival's land from its plan: the path with its levels, chests, and all that stands around.</summary>
public sealed class LandMaker : ITemplateBuilder
{
    const string Layer = "DmBackgroundLayer";
    const string WithoutPass = "Activity";
    /// <summary>
    /// Decorations take an order from 0 up, by default their own y. On a land 1800 high that keeps
    /// them above the traffic at -5 and below the buttons at 2000, so a much taller land would need
    /// higher button orders.
    /// </summary>
    const int GroundOrder = -10, WavesOrder = -9, TrafficOrder = -5, ButtonsOrder = 2000, HeroineOrder = 2100, WeatherOrder = 2200;
    const float TileSide = 1000, HeroineSize = 2.5f;

    LandPlan plan = new();

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var land = values["land"];
        // A missing or malformed layout gives a default plan of 6000 by 1800 with empty lists, so
        // the loops below then add nothing.
        plan = LandPlan.Read(land);
        var map = new SceneObject("MainCityLongBg", template);
        map.Add<Box>().Size = new Vector2(plan.Size[0], plan.Size[1]);
        map.Add<CityPictures>().Folders = [$"art/land/{land}-ground", $"art/land/{land}"];
        map.Add<MapLife>();
        AddGround(new SceneObject("Ground", map), $"art/land/{land}-ground");
        AddWaves(new SceneObject("Waves", map));
        foreach (var creature in plan.Life)
            creature.Wake(Put($"map/life/{creature.Kind}", creature.Kind, map, creature.X, creature.Y, TrafficOrder));
        var (things, buildings) = (new SceneObject("Decorations", map), new SceneObject("Buildings", map));
        foreach (var thing in plan.Decorations)
            AddThing(thing.Opens > 0 ? buildings : things, thing);
        var kind = values["kind"];
        var levels = new SceneObject("LevelBtns", map);
        // Names count from 1: the first level of number 80 is "ActBtn-80-1".
        for (var i = 0; i < plan.Levels.Length; i++)
            Put($"land-parts/{kind}/level", $"ActBtn-{values["number"]}-{i + 1}", levels, plan.Levels[i][0], plan.Levels[i][1], ButtonsOrder);
        var rewards = new SceneObject("MapRewards", map);
        foreach (var chest in plan.Chests)
            Put($"land-parts/{kind}/chest", $"Chest{chest.Level}", rewards, chest.At[0], chest.At[1], ButtonsOrder)?.Get<ActivityMapGiftBox>()?.LimitLevel = chest.Level;
        var end = new SceneObject("FinalReward", map);
        end.LocalPosition = plan.Place(plan.End[0], plan.End[1]);
        Templates.Load($"land-parts/{kind}/repeat")?.Copy(end).Name = "Repeat";
        if (kind != WithoutPass)
            Templates.Load($"land-parts/{kind}/bubble")?.Copy(map).Shown = false;
        AddHeroine(map);
        StreetWeather.Begin(map, plan.Weather, WeatherOrder);
    }

    void AddGround(SceneObject ground, string picture)
    {
        // The division is done in floats, so a last tile that is only partly covered is still
        // asked for: a height of 1800 gives 1.8 and thus rows 0 and 1, a width of 6000 gives
        // columns 0 to 5.
        for (var row = 0; row < plan.Size[1] / TileSide; row++)
        {
            for (var column = 0; column < plan.Size[0] / TileSide; column++)
            {
                if (Assets.Load<Sprite>($"{picture}/{column}-{row}") is { } tile)
                    Draw(new SceneObject($"{column}-{row}", ground), tile, plan.Place(column * TileSide, row * TileSide), 1, GroundOrder, flip: false);
            }
        }
    }

    void AddWaves(SceneObject sea)
    {
        if (Assets.Load<Sprite>("map/wave") is not { } picture)
            return;
        foreach (var wave in plan.Waves)
            Draw(new SceneObject("Wave", sea), picture, plan.Place(wave[0], wave[1]), wave[2], WavesOrder, flip: false);
    }

    void AddThing(SceneObject parent, LandPlan.Thing thing)
    {
        if (Assets.Load<Sprite>("art/" + thing.Draw) is not { } sprite)
            return;
        // The plan gives only the width, and the same factor scales the height, which keeps the
        // proportions: a sprite 400 wide with W 200 gets 0.5.
        var size = thing.W / sprite.Size.X;
        var node = new SceneObject(Path.GetFileName(thing.Draw), parent);
        // Y marks the ground line, so the node is raised by the part below its pivot, less Foot.
        // With Y 900, Foot 14, a sprite 400 high, pivot 0.5 and size 0.5 this is 900 + (14 - 200)
        // * 0.5 = 807, and the lower edge ends at 907.
        Draw(node, sprite, plan.Place(thing.X, thing.Y + (thing.Foot - sprite.Pivot.Y * sprite.Size.Y) * size), size, (int)Math.Max(0, thing.Order ?? thing.Y), thing.Flip);
        if (thing.Opens > 0)
            node.Add<ActivityMapBuildingCtrl>().LimitLevel = thing.Opens;
        // The left side of the assignment is evaluated in order, so Get finds the StreetLife that
        // Add has just made.
        if (thing.Motion is { } motion)
            (node.Add<StreetLife>().Motion, node.Get<StreetLife>()!.LayerWidth) = (motion, plan.Size[0]);
    }

    void AddHeroine(SceneObject map)
    {
        if (Templates.Load("Assets/Common/Prefab/NPC/Vez.prefab")?.Copy(map) is not { } vez)
            return;
        (vez.Name, vez.LocalScale, vez.LocalPosition) = ("Vez", new Vector3(HeroineSize), plan.Place(plan.Heroine[0], plan.Heroine[1]));
        var figures = new List<Rig>();
        vez.AllBelow(figures, hidden: true);
        foreach (var figure in figures)
            (figure.Layer, figure.Order) = (Layer, HeroineOrder);
    }

    /// <summary>
    /// Copies a template to a point of the plan. Returns null when the template does not load, and
    /// leaves the order alone when the copy has no Canvas.
    /// </summary>
    SceneObject? Put(string template, string name, SceneObject parent, float x, float y, int order)
    {
        if (Templates.Load(template)?.Copy(parent) is not { } thing)
            return null;
        (thing.Name, thing.LocalPosition) = (name, plan.Place(x, y));
        thing.Get<Canvas>()?.Order = order;
        return thing;
    }

    /// <summary>
    /// Mirrors by a negative x scale. The caller passes a position already converted by plan.Place.
    /// </summary>
    static void Draw(SceneObject node, Sprite sprite, Vector3 place, float size, int order, bool flip)
    {
        (node.LocalPosition, node.LocalScale) = (place, new Vector3(flip ? -size : size, size, 1) * Screen.PerUnit);
        var picture = node.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, Layer, order);
    }
}

/*
 * Fills a template with one event's street. Build reads the plan, finds the street whose id is the
 * "event" value, and adds its layers, restaurants, heroine and weather as children of the
 * template. The map's manager is added before them, because the helpers hand it the backgrounds,
 * restaurant controllers and heroine positions they make. The helpers read plan and folder, which
 * Build sets first, so an instance builds one street at a time. The plan counts y downwards from
 * the upper edge; the scene counts it upwards from the middle.
 */
namespace Tobrellan.Game;

/// <summary>Builds the street of an event map from its plan: layers that follow the camera, four restaurants, weather, and all that moves by itself.</summary>
public sealed class StreetMaker : ITemplateBuilder
{
    const string Layer = "DmBackgroundLayer", FrontLayer = "front";
    /// <summary>
    /// Layer i is drawn at -60 + 10 * i, so the third has -40, and the things living on it have
    /// -39. A layer at index 26 would reach the heroine's 200.
    /// </summary>
    const int FirstOrder = -60, LayerSteps = 10, FrontOrder = 300, WeatherOrder = 320, HeroineOrder = 200;
    const float TileSide = 1000;
    const float HouseFoot = 24, HeroineSize = 3.3f;

    // Each map's manager is a class of its own.
    static readonly Func<SceneObject, GeneralMapSceneManagerBase>[] managers =
    [
        static map => map.Add<ActivityMap76SceneManager>(), static map => map.Add<ActivityMap77SceneManager>(), static map => map.Add<ActivityMap78SceneManager>(),
        static map => map.Add<ActivityMap79SceneManager>(), static map => map.Add<ActivityMap80SceneManager>(), static map => map.Add<ActivityMap81SceneManager>(),
        static map => map.Add<ActivityMap82SceneManager>(), static map => map.Add<ActivityMap83SceneManager>(), static map => map.Add<ActivityMap84SceneManager>(),
        static map => map.Add<ActivityMap85SceneManager>(), static map => map.Add<ActivityMap86SceneManager>(), static map => map.Add<ActivityMap87SceneManager>(),
    ];

    StreetPlan plan = new();
    string folder = "";

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        plan = StreetPlan.Read();
        var festival = int.Parse(values["event"]);
        folder = $"art/street/{festival}";
        // A festival that is not in the plan, or has no layers there, leaves the template as it
        // was, without even a manager.
        if (Array.Find(plan.Events, one => one.Id == festival) is not { Layers: { } layers } street)
            return;
        template.Add<Box>().Size = new Vector2(plan.Width, plan.Height);
        template.Add<CityPictures>().Folders = [folder, .. layers.Select(layer => $"{folder}/{layer.Name}")];
        // The list follows the festivals' numbers without gaps; one below FirstGeneralMap, or
        // twelve or more above it, throws here.
        var manager = managers[festival - FestivalActivityData.FirstGeneralMap](template);
        manager.activityMapCityBackground = template.Add<ActivityMapCityBackground>();
        for (var i = 0; i < layers.Length; i++)
            AddLayer(template, layers[i], street.Life ?? [], layers[i].Name == FrontLayer ? FrontOrder : FirstOrder + i * LayerSteps, manager.activityMapCityBackground);
        AddRestaurants(new SceneObject("Restaurants", template), street.Restaurants, manager);
        AddHeroine(template, manager, street.Restaurants);
        StreetWeather.Begin(template, street.Weather, WeatherOrder);
    }

    void AddLayer(SceneObject map, StreetPlan.Layer layer, StreetPlan.Thing[] life, int order, ActivityMapCityBackground background)
    {
        var node = new SceneObject(layer.Name, map);
        // A layer is centred by its own width, which may differ from the street's, but hangs from
        // the street's upper edge.
        var (left, top) = (-layer.Size[0] / 2, plan.Height / 2);
        // The division keeps its fraction, so a part of a tile counts as one: a width of 5900
        // gives 5.9 and columns 0 to 5. Tiles without a drawing are left out.
        for (var row = 0; row < layer.Size[1] / TileSide; row++)
        {
            for (var column = 0; column < layer.Size[0] / TileSide; column++)
            {
                if (Assets.Load<Sprite>($"{folder}/{layer.Name}/{column}-{row}") is { } tile)
                    Draw(new SceneObject($"{column}-{row}", node), tile, new(left + column * TileSide, top - layer.Top - row * TileSide, 0), 1, order);
            }
        }
        foreach (var thing in life.Where(thing => thing.Layer == layer.Name))
        {
            if (Assets.Load<Sprite>("art/" + thing.Draw) is not { } sprite)
                continue;
            var living = new SceneObject(Path.GetFileName(thing.Draw), node);
            // The plan gives the middle of the drawing, but a sprite is placed by its pivot. With
            // a pivot at the foot (0), a height of 200 and a scale of 0.5, the shift is -50, which
            // brings the middle back to Y.
            Draw(living, sprite, new(left + thing.X, top - thing.Y + (sprite.Pivot.Y - 0.5f) * sprite.Size.Y * thing.W / sprite.Size.X, 0), thing.W / sprite.Size.X, order + 1);
            var motion = living.Add<StreetLife>();
            (motion.Motion, motion.LayerWidth) = (thing.Motion, layer.Size[0]);
            // The way from the hub to the thing, with y turned upwards: a thing at (300, 100) with
            // its hub at (200, 150) gets (100, 50).
            if (thing.Hub is [var x, var y])
                motion.FromHub = new Vector2(thing.X - x, y - thing.Y);
        }
        if (layer.Divisor is not { } divisor)
            return;
        // The two lists belong together by index, so a layer must enter both or, without a
        // divisor, neither.
        background.target.Add(node);
        background.bgSpeed.Add(divisor);
    }

    void AddRestaurants(SceneObject parent, StreetPlan.House[] houses, GeneralMapSceneManagerBase manager)
    {
        for (var i = 0; i < houses.Length; i++)
        {
            if (Templates.Load("pieces/street-restaurant")?.Copy(parent) is not { } place)
                continue;
            place.Name = $"Restaurant{i + 1}";
            place.LocalPosition = plan.Place(houses[i].At[0], houses[i].At[1]);
            Dress(place.Child("House/Walls"), Assets.Load<Sprite>($"{folder}/house-{i + 1}"));
            Dress(place.Child("House/Bare"), Assets.Load<Sprite>($"{folder}/bare-{i + 1}"));
            manager.restaurantCtrls.Add(place.Get<GeneralMapRestaurantCtrl>()!);
        }
    }

    // All stand on a line that lies a little above the lower edge of their drawing.
    void Dress(SceneObject? part, Sprite? sprite)
    {
        if (part?.Box is not { } box || sprite is null)
            return;
        // The drawing is scaled to the common width and keeps its proportions. The foot is
        // measured in the drawing before scaling: 440 x 600 becomes 880 x 1200 at a building width
        // of 880, and the pivot 24 / 600 = 0.04 lies 48 units above the lower edge.
        box.Size = sprite.Size * plan.Scale.BuildingWidth / sprite.Size.X;
        box.Pivot = new Vector2(0.5f, HouseFoot / sprite.Size.Y);
        part.Get<Image>()!.Sprite = sprite;
    }

    void AddHeroine(SceneObject map, GeneralMapSceneManagerBase manager, StreetPlan.House[] houses)
    {
        manager.vezPosition = [.. houses.Select(house => plan.Place(house.Heroine[0], house.Heroine[1]))];
        if (Templates.Load("Assets/Common/Prefab/NPC/Vez.prefab")?.Copy(map) is not { } vez)
            return;
        vez.Name = "Vez";
        vez.LocalScale = new Vector3(HeroineSize);
        manager.Vez = vez.Get<VezAnimCtrl>();
        (manager.Vez!.sortingLayerName, manager.Vez.sortingOrder) = (Layer, HeroineOrder);
    }

    static SceneSprite Draw(SceneObject node, Sprite sprite, Vector3 place, float size, int order)
    {
        (node.LocalPosition, node.LocalScale) = (place, new Vector3(size * Screen.PerUnit));
        var picture = node.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, Layer, order);
        return picture;
    }
}

namespace Tobrellan.Game;

/// <summary>
/// Builds a city's map from its plan: ground, decorations, buildings and level buttons under the names that the map's code asks for.
/// Things are drawn by the height of their feet, so that a palm in front of a house covers it.
/// </summary>
public sealed class CityMapMaker : ITemplateBuilder
{
    const string Layer = "DmBackgroundLayer";
    const int GroundOrder = -10;
    const int WavesOrder = -9;
    const int ButtonsOrder = 3500;
    const int TipsOrder = 3800;
    const float TipHeight = 400;
    const float TileSide = 1000;

    // Where a restaurant's sign and chimney are on its picture, from the upper left corner.
    static readonly Dictionary<string, (Vector2 Sign, float Dish, Vector2 Chimney)> fronts = new()
    {
        ["restaurant-bistro"] = (new(260, 128), 104, new(394, 50)),
        ["restaurant-diner"] = (new(270, 122), 110, new(126, 86)),
        ["restaurant-tavern"] = (new(260, 178), 106, new(129, 54)),
    };

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var (city, art) = (int.Parse(values["city"]), values["art"]);
        var plan = CityPlan.Read(art);
        var map = Node("MainCityLongBg", template);
        map.Add<Box>().Size = new Vector2(CityPlan.Width, CityPlan.Height);
        map.Add<MapLife>();
        AddGround(Node("Ground", map), $"art/map/built/{art}-ground", GroundOrder);
        AddGround(Node("Waves", map), $"art/map/built/{art}-waves", WavesOrder);
        AddThings(Node("Decorations", map), plan);
        AddBuildings(Node("Buildings", map), plan, art, city, int.Parse(values["first"]));
        AddLevels(Node("LevelBtns", map), plan, city);
        AddShip(map, plan);
        Node("OverGround", map);
        AddPoints(Node("AdPops", template), plan);
    }

    static void AddGround(SceneObject ground, string picture, int order)
    {
        for (var row = 0; row < CityPlan.Height / TileSide; row++)
        {
            for (var column = 0; column < CityPlan.Width / TileSide; column++)
            {
                var path = $"{picture}/{column}-{row}";
                if (!Assets.Has(path))
                    continue;
                var tile = Node($"{column}-{row}", ground);
                tile.LocalPosition = new Vector3(CityPlan.Place(column * TileSide, row * TileSide), 0);
                tile.LocalScale = new Vector3(Screen.PerUnit);
                Draw(tile, path, order);
            }
        }
    }

    static void AddThings(SceneObject parent, CityPlan plan)
    {
        foreach (var thing in plan.Decorations)
            AddThing(parent, thing);
        foreach (var thing in plan.Extras)
        {
            // The ship and the globe are buttons of their own; prizes float up while the game runs.
            if (thing.Src is not ("ship" or "ship-ripple" or "globe" or "reward-bubble" or "pic:1f4b0" or "pic:1f48e"))
                AddThing(parent, thing);
        }
    }

    static void AddThing(SceneObject parent, CityPlan.Thing thing)
    {
        var name = thing.Src.Replace(".svg", "");
        var path = name.StartsWith("pic:") ? $"art/ready/{name[4..]}" : $"art/map/{name}";
        if (Assets.Load<Sprite>(path) is not { } sprite)
            return;
        var node = Node(name, parent);
        var size = thing.W / sprite.Size.X;
        var lift = thing.Anchor == "center" ? (sprite.Pivot.Y - 0.5f) * sprite.Size.Y * size : sprite.Pivot.Y * sprite.Size.Y * size;
        node.LocalPosition = new Vector3(CityPlan.Place(thing.X, thing.Y - lift), 0);
        node.LocalScale = new Vector3(thing.Flip ? -size : size, size, 1) * Screen.PerUnit;
        node.LocalAngles = new Vector3(0, 0, -thing.Rot);
        var picture = Draw(node, path, (int)(thing.Y + thing.Over));
        picture.Alpha = thing.Alpha;
    }

    static void AddBuildings(SceneObject parent, CityPlan plan, string art, int city, int restaurant)
    {
        foreach (var house in plan.Buildings)
            AddBuilding(parent, house, art, city, house.Kind == "restaurant" ? restaurant++ : 0);
        // Behind the buildings: the first child is asked for as the first building.
        var tips = Node("KeyTips", parent);
        foreach (var house in plan.Buildings)
            Place("map/KeyTip", $"Pos_{house.Id}", tips, house.X, house.Y - TipHeight, TipsOrder);
    }

    static void AddBuilding(SceneObject parent, CityPlan.House house, string art, int city, int shop)
    {
        var isRestaurant = shop > 0;
        var building = Place($"map/{(isRestaurant ? "Restaurant" : "Landmark")}", $"Building{house.Id}", parent, house.X, house.Y, (int)house.Y);
        if (building?.Get<CityBuilding>() is not { } component)
            return;
        component.buildingType = isRestaurant ? CityBuilding.BuildingType.BT_Restaurant : CityBuilding.BuildingType.BT_Building;
        (component.cityId, component.shopType, component.unlockLevel) = (city, shop, house.UnlockLevel);
        if (building.Child("BuildingImg")?.Get<Image>() is not { } picture)
            return;
        var painted = $"art/map/built/{art}-{house.Art}-{house.Id}";   // in the city's own colours
        picture.Sprite = component.NomaleBuildingSpr =
            Assets.Load<Sprite>(Assets.Has(painted) ? painted : $"art/{(isRestaurant ? "map" : "landmark")}/{house.Art}");
        picture.NativeSize();
        picture.Object.LocalScale = new Vector3(house.W / picture.Box.Width);
        if (isRestaurant)
            Furnish(component, picture.Object, house);
    }

    static void Furnish(CityBuilding building, SceneObject picture, CityPlan.House house)
    {
        building.CoveredBuildingSpr = Assets.Load<Sprite>($"art/map/{house.Art}-locked");
        if (!fronts.TryGetValue(house.Art, out var front))
            return;
        if (picture.Child("Smoke") is { } smoke)
        {
            smoke.Box!.Offset = front.Chimney * new Vector2(1, -1);
            smoke.Get<Particles>()?.Order = (int)house.Y + 1;
        }
        if (picture.Child("Sign")?.Get<Image>() is not { } sign)
            return;
        sign.Sprite = house.Sign is null ? null : Assets.Load<Sprite>($"art/ready/{house.Sign}");
        (sign.Box.Offset, sign.Box.Size) = (front.Sign * new Vector2(1, -1), new Vector2(front.Dish * 0.72f));
    }

    static void AddShip(SceneObject map, CityPlan plan)
    {
        if (plan.Ship is not { Stops: [var first, ..] })
            return;
        Place("map/Ship", "StarShipBtn", map, first.At[0], first.At[1], (int)first.At[1]);
    }

    static void AddLevels(SceneObject parent, CityPlan plan, int city)
    {
        for (var i = 0; i < plan.Levels.Length; i++)
            Place("map/LevelBtn", $"SelBtn-{city}-{i + 1}", parent, plan.Levels[i][0], plan.Levels[i][1], ButtonsOrder + i);
    }

    static void AddPoints(SceneObject parent, CityPlan plan)
    {
        for (var i = 0; i < plan.RewardPoints.Length; i++)
            Node($"Point{i + 1}", parent).LocalPosition = new Vector3(CityPlan.Place(plan.RewardPoints[i][0], plan.RewardPoints[i][1]), 0);
    }

    static SceneObject? Place(string template, string name, SceneObject parent, float x, float y, int order)
    {
        var thing = Templates.Load(template)?.Copy(parent);
        if (thing is null)
            return null;
        thing.Name = name;
        thing.LocalPosition = new Vector3(CityPlan.Place(x, y), 0);
        if (thing.Get<Canvas>() is { } canvas)
            canvas.Order = order;
        return thing;
    }

    static SceneSprite Draw(SceneObject node, string path, int order)
    {
        var picture = node.Add<SceneSprite>();
        picture.Sprite = Assets.Load<Sprite>(path);
        (picture.Layer, picture.Order) = (Layer, order);
        return picture;
    }

    static SceneObject Node(string name, SceneObject parent) => new(name, parent);
}

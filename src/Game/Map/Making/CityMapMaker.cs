/*
 * Turns a plan, read by name, into the tree of scene objects for one city. Build reads the plan
 * into a field first, and all the helpers take their sizes and positions from there, so none may
 * run earlier. Place, Point and Draw do the common work: they turn plan coordinates into map
 * positions, name the objects and set their drawing order. Missing templates and ground tiles are
 * skipped, so an incomplete city still gets a map.
 */
namespace Tobrellan.Game;

/// <summary>
/// Builds a city's map from its plan: ground, decorations, buildings and level buttons under the names that the map's code asks for.
/// Things are drawn by the height of their feet, so that a palm in front of a house covers it.
/// </summary>
public sealed partial class CityMapMaker : ITemplateBuilder
{
    const string Layer = "DmBackgroundLayer";
    /// <summary>
    /// The orders build on Depth, which gives 0 to 3000 for points on the map. Ground, waves and
    /// traffic lie below that range, sky and buttons above it; a new constant must keep out of the
    /// range.
    /// </summary>
    const int GroundOrder = -10;
    const int WavesOrder = -9;
    const int TrafficOrder = -5;
    const int SkyOrder = 3400;
    const int ButtonsOrder = 3500;
    const int BalloonCity = 2;
    const float TileSide = 1000;
    const float Overlap = 1;    // at the map's edge; two pictures that only touch leave a line open in some windows
    const int LevelsPerBuilding = 10;

    /// <summary>
    /// Replaced at the start of each Build, so one maker can't build two cities at the same time.
    /// </summary>
    CityPlan plan = new();

    /// <summary>
    /// The values must contain "art", the name under which the plan and the ground pictures are
    /// stored.
    /// </summary>
    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var art = values["art"];
        plan = CityPlan.Read(art);
        var map = new SceneObject("MainCityLongBg", template);
        // The mask is required, unlike the templates that go through Place: without it the build
        // stops with an exception.
        Assets.Load<SceneObject>("pieces/lesson-map-mask")!.Copy(template).Name = "BeginnerGuideMask";
        map.Add<Box>().Size = new Vector2(plan.Width, plan.Height);
        map.Add<MapLife>();
        map.Add<CityEdges>();
        // These are the folders that the tiles and posters below are loaded from. CityPictures
        // releases them when the map is destroyed, so city pictures from another folder must be
        // listed here too.
        map.Add<CityPictures>().Folders = [$"art/map/built/{art}-ground", $"art/map/built/{art}"];
        AddGround(new SceneObject("Ground", map), $"art/map/built/{art}-ground");
        AddWaves(new SceneObject("Waves", map));
        AddThings(new SceneObject("Decorations", map));
        AddCreatures(new SceneObject("GroundAnim", map));
        AddBuildings(new SceneObject("Buildings", map));
        AddLevels(new SceneObject("LevelBtns", map));
        // Starts far outside the map: with a width of 6000, x becomes -6000 - 3000 = -9000 from
        // the middle.
        Place("map/Ship", "StarShipBtn", map, -plan.Width, 0, 0);       // its manager knows where it lies
        if (plan.Globe is [var x, var y])
            Place("map/Globe", "Tellurion", map, x, y, Depth(y));
        Place(plan.IsInland ? "map/RiverSounds" : "map/Sounds", "Sounds", map, 0, 0, 0);
        new SceneObject("OverGround", map).Add<Box>();
        AddPoints(template);
    }

    void AddGround(SceneObject ground, string picture)
    {
        // The division keeps its fraction, so a part of a tile counts as a row: a height of 2500
        // gives 2.5, and rows 0, 1 and 2 are laid.
        for (var row = 0; row < plan.Height / TileSide; row++)
        {
            for (var column = 0; column < plan.Width / TileSide; column++)
            {
                var path = $"{picture}/{column}-{row}";
                // A tile without a picture stays empty, and in the first column its mirrored
                // neighbour is left out as well.
                if (!Assets.Has(path))
                    continue;
                AddTile($"{column}-{row}", column * TileSide, row, 1);
                if (column == 0)
                    AddTile($"beside-{row}", Overlap, row, -1);     // goes on as in a mirror
            }
        }

        void AddTile(string name, float left, int row, float facing)
        {
            var tile = new SceneObject(name, ground) { LocalPosition = plan.Place(left, row * TileSide), LocalScale = new Vector3(facing, 1, 1) * Screen.PerUnit };
            // Finds the column from the left edge by whole division: 2000 gives column 2, and the
            // mirrored tile at 1 gives column 0, the picture it has to mirror.
            Draw(tile, Assets.Load<Sprite>($"{picture}/{(int)left / (int)TileSide}-{row}"), GroundOrder);
        }
    }

    // One by one: a second layer over the whole ground would cost as much as the ground.
    void AddWaves(SceneObject sea)
    {
        var picture = Assets.Load<Sprite>("map/wave");
        foreach (var wave in plan.Waves)
        {
            // The third number scales the picture itself; it is not a width as in the decorations.
            var node = new SceneObject("Wave", sea) { LocalPosition = plan.Place(wave[0], wave[1]), LocalScale = new Vector3(wave[2] * Screen.PerUnit) };
            Draw(node, picture, WavesOrder);
        }
    }

    void AddBuildings(SceneObject parent)
    {
        // All tips share one parent, apart from their buildings.
        var tips = new SceneObject("KeyTips", parent);
        foreach (var house in plan.Buildings)
            AddBuilding(parent, tips, house);
        tips.ToFront();     // the first child is asked for as the first building
    }

    void AddBuilding(SceneObject parent, SceneObject tips, CityPlan.House house)
    {
        var kind = house.Shop > 0 ? "restaurant" : "sight";
        // The plan's y is the foot of the house, and it sets both the position and the drawing
        // order.
        var place = Place($"map/{kind}/Building", $"Building{house.Id}", parent, house.X, house.Y, Depth(house.Y));
        // Take must succeed before the lines below: it fills Open, Size and Covered, from which
        // the poster and the height of the tip are taken.
        if (place?.Get<CityBuilding>() is not { } building || place.Get<BuildingArt>() is not { } art || !art.Take(house))
            return;
        building.shopType = house.Shop;
        // Follows from the building's Id, which counts from 1: building 1 gets 0, building 3 gets
        // 20.
        building.unlockLevel = (house.Id - 1) * LevelsPerBuilding;
        building.NameId = house.Shop > 0 ? BuildingArt.RestaurantNames + house.Shop : house.Name;
        // Only a restaurant can have a poster; a sight, or a restaurant without one, shows its
        // normal picture.
        building.NomaleBuildingSpr = house.Shop > 0 && $"art/map/built/{plan.Name}/poster-{house.Shop}" is var poster && Assets.Has(poster) ? Assets.Load<Sprite>(poster) : art.Open;
        if (house.Fireworks)
            Templates.Load("map/sight/Fireworks")?.Copy(place.Child("UnlockGo")).Name = "BuildingFireworks";
        // Subtracting moves the tip up, as y grows downwards on the plan.
        Place($"map/{kind}/Tip", $"Pos_{house.Id}", tips, house.X, house.Y - art.TipHeight, 0);
    }

    void AddLevels(SceneObject parent)
    {
        for (var i = 0; i < plan.Levels.Length; i++)
        {
            var (x, y) = (plan.Levels[i][0], plan.Levels[i][1]);
            // A tenth of the depth keeps the buttons within 3500 to 3800 on the map: one at half
            // the height gets 3500 + 1500 / 10 = 3650. The unlock effect is given the same order
            // as its button.
            var order = ButtonsOrder + Depth(y) / 10;     // what floats above a button covers the one behind it
            Place("map/LevelBtn", $"SelBtn-{plan.City}-{i + 1}", parent, x, y, order)?.Get<LevelBtn>()?.btnUnlockEffectSort = order;
        }
    }

    void AddPoints(SceneObject city)
    {
        var pops = new SceneObject("AdPops", city);
        // Names count from 1, since Count is read before the new point joins its parent.
        foreach (var point in plan.RewardPoints)
            Point($"Point{pops.Count + 1}", pops, point[0], point[1]);
        var stalls = new SceneObject("MysteryShopPos", city);
        // One stall for every ten levels, near the middle of each group: indexes 5, 15 and 25 for
        // 30 levels. With five levels or fewer there is none.
        for (var level = LevelsPerBuilding / 2; level < plan.Levels.Length; level += LevelsPerBuilding)
        {
            var stall = FreePlaceNear(new(plan.Levels[level][0], plan.Levels[level][1]));
            Point($"Pos{stalls.Count + 1}", stalls, stall.X, stall.Y);
        }
        // Without buildings the point is not made at all, so whoever looks for it must expect
        // null.
        if (plan.Buildings is [var first, ..])
            Point("FirstEnterMapCameraPos", new SceneObject("PosRoot", city), first.X, first.Y);
    }

    int Depth(float y) => CityPlan.Depth(y, plan.Height);

    /// <summary>In sight of a level, and as far as can be from all buttons and houses.</summary>
    Vector2 FreePlaceNear(Vector2 level)
    {
        const int directions = 12;
        const float distance = 340, margin = 520;   // the bars at the sides cover the map's edge
        // A house is counted at a third of its width above its foot, nearer to the middle of its
        // walls.
        Vector2[] taken = [.. plan.Levels.Select(at => new Vector2(at[0], at[1])), .. plan.Buildings.Select(house => new Vector2(house.X, house.Y - (house.W / 3)))];
        // Tries twelve places on a circle, 30 degrees apart, pulls them inside the margin and
        // keeps the one whose nearest neighbour is farthest away. On a map of 6000 by 3000 the
        // result lies within 520 to 5480 and 520 to 2480. The level itself is among the taken
        // points, so Min always has a value to work with.
        return Enumerable.Range(0, directions)
            .Select(step => level + (new Vector2(MathF.Cos(step * MathF.Tau / directions), MathF.Sin(step * MathF.Tau / directions)) * distance))
            .Select(place => Vector2.Clamp(place, new(margin), new Vector2(plan.Width, plan.Height) - new Vector2(margin)))
            .MaxBy(place => taken.Min(other => Vector2.Distance(place, other)));
    }

    void Point(string name, SceneObject parent, float x, float y) => new SceneObject(name, parent).LocalPosition = plan.Place(x, y);

    /// <summary>
    /// Gives null when the template is missing, so callers go on with ?. or a pattern. The order
    /// takes effect only where the copy has a Canvas on its top object.
    /// </summary>
    SceneObject? Place(string template, string name, SceneObject parent, float x, float y, int order)
    {
        if (Templates.Load(template)?.Copy(parent) is not { } thing)
            return null;
        thing.Name = name;
        thing.LocalPosition = plan.Place(x, y);
        thing.Get<Canvas>()?.Order = order;
        return thing;
    }

    /// <summary>
    /// Returns the new component so that the caller can still tint it. All map sprites made here
    /// share one layer, which leaves their order alone to decide what covers what.
    /// </summary>
    static SceneSprite Draw(SceneObject node, Sprite? sprite, int order)
    {
        var picture = node.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, Layer, order);
        return picture;
    }
}

/*
 * Turns one floor of YachtPlan into a tree of scene objects under a template. Build picks the deck
 * by its number, lays sea and hull both as squares and as single far pictures for YachtDistance to
 * choose from, then adds the cover, the weather, the rooms and the closed cabins. AddRoom and
 * AddItem attach the components and fill the fields that RoomManager and YachtItem work with
 * later. Nearly all pictures go through Picture, and places in the plan pass through
 * YachtPlan.Place or Flat, which turn y upwards.
 */
namespace Tobrellan.Game;

/// <summary>Builds a floor of the yacht from its plan: sea, ship, rooms with their items, and the cover that shuts it all.</summary>
public sealed class YachtFloorMaker : ITemplateBuilder
{
    const string Ship = "art/yacht/ship/";
    const float TileSide = 1000;
    /// <summary>
    /// The gaps leave room for orders in between, as the gleams use with SeaOrder + 1. Room parts
    /// and items bring their own order from the plan, while closed cabins take 0.
    /// </summary>
    const int SeaOrder = -40, SkyOrder = -30, FlagOrder = -20, HullOrder = -10;
    const int CoverOrder = 3000, WashOrder = 3010;

    static readonly Color moonlight = new(0.5f, 0.5f, 0.78f), lamplight = new(0.82f, 0.7f, 0.88f);

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var plan = YachtPlan.Shipped;
        var floor = int.Parse(values["floor"]);
        // A floor that the plan lacks leaves the template empty; this also covers a plan that
        // could not be read, which has no floors at all.
        if (Array.Find(plan.Floors, deck => deck.Floor == floor) is not { } deck)
            return;
        var pictures = $"Assets/Home/HomeRes{CommonDefine.Common.YachtFoolrList[floor - 1][0]}/Ship/";
        var distance = template.Add<YachtDistance>();
        AddTiles(distance.Near("Sea"), pictures + "backdrop", deck.Backdrop, SeaOrder);
        AddTiles(distance.Near("Hull"), pictures + "ship", deck.Ship, HullOrder);
        // The far pictures share the orders of the squares they replace, so the layering stays the
        // same when YachtDistance swaps them.
        distance.Far.Add(Picture("FarSea", template, pictures + "backdrop-far", default, SeaOrder));
        distance.Far.Add(Picture("FarHull", template, pictures + "ship-far", default, HullOrder));
        var cover = new SceneObject("YachtMask", template);
        AddTiles(cover, pictures + "cover", deck.Cover, CoverOrder);
        // Belongs to the cover object, yet its order of -39 puts it next to the sea and not among
        // the cover's tiles.
        if (deck.Hour == "night")
            Picture("Gleams", cover, Ship + "gleams", default, SeaOrder + 1);
        AddWeather(new SceneObject("Weather", template), deck);

        var rooms = new SceneObject("Rooms", template);
        foreach (var room in plan.Rooms.Where(room => room.Floor == floor))
            AddRoom(rooms, room, plan.Switched);
        if (floor == 1)
            PetMaker.AddPlaces(template, plan);
        foreach (var cabin in plan.Closed.Where(cabin => cabin.Floor == floor))
            Picture($"Cabin{cabin.Id}", rooms, Ship + "closed-cabin", YachtPlan.Place(cabin.Origin), 0);
    }

    static void AddTiles(SceneObject parent, string picture, YachtPlan.Tiled tiled, int order)
    {
        foreach (var name in tiled.Tiles.Split(' '))
        {
            // A name holds column and row. With a box starting at -3000, -2000, the square "2-1"
            // lies at -3000 + 2 * 1000 = -1000 and -2000 + 1 * 1000 = -1000 in the plan. Names
            // must be parted by single spaces, because int.Parse throws on an empty piece.
            var square = Array.ConvertAll(name.Split('-'), int.Parse);
            Picture(name, parent, $"{picture}/{name}", YachtPlan.Place([tiled.Box[0] + square[0] * TileSide, tiled.Box[1] + square[1] * TileSide]), order);
        }
    }

    static void AddWeather(SceneObject parent, YachtPlan.Deck deck)
    {
        var weather = parent.Add<YachtWeather>();
        var isNight = deck.Hour == "night";
        foreach (var flag in deck.Flags)
        {
            // The object is named after the colour because YachtWeather.OnCreate builds the paths
            // of the waving pictures from that name. Another name here would make it look for the
            // wrong files.
            weather.Flags.Add(Picture(flag.Colour, parent, $"{Ship}flag-{flag.Colour}-0", YachtPlan.Place(flag.At), FlagOrder));
            weather.Flags[^1].Tint = isNight ? lamplight : Color.White;     // a lamp hangs on each mast
        }
        // Clouds and ripples need no place of their own: YachtWeather sets it from their index in
        // every frame. Their number must match its constants, which it also divides by.
        for (var i = 0; i < YachtWeather.CloudCount; i++)
            weather.Clouds.Add(Picture("Cloud", parent, $"{Ship}cloud-{deck.Hour}", default, SkyOrder).Object);
        for (var i = 0; i < YachtWeather.RippleCount; i++)
            weather.Ripples.Add(Picture("Ripple", parent, Ship + "ripple", default, SkyOrder));
        // Where the wash is put now becomes the waterline that YachtWeather swings it around. Its
        // order lies above the cover's.
        var wash = Picture("Wash", parent, Ship + "wash", YachtPlan.Place(deck.Wash), WashOrder);
        (weather.Wash, wash.Tint) = (wash.Object, isNight ? moonlight : Color.White);
        Templates.Load("pieces/home-smoke")?.Copy(parent).LocalPosition = YachtPlan.Place(deck.Funnel);
    }

    static void AddRoom(SceneObject rooms, YachtPlan.Room room, YachtPlan.Switch switched)
    {
        var manager = new SceneObject($"Room{room.Id}", rooms) { LocalPosition = YachtPlan.Place(room.Origin) }.Add<RoomManager>();
        var node = new SceneObject($"room{room.Id}", manager.Object);
        (manager.RoomId, manager.RoomNode) = (room.Id, node);
        // RoomManager.InitRoomNode looks this child up by its name.
        new SceneObject("center", node).LocalPosition = YachtPlan.Place(room.Centre);
        foreach (var part in room.Shell)
            manager.Shell.Add(Picture("Shell", node, $"Assets/Home/HomeRes/Texture/Static/Room{room.Id}/shell-{part.Z}", default, part.Z));

        // ToList is needed, since Select alone builds nothing until it is read, and would build
        // the items again at each reading.
        var items = room.Items.Select(item => AddItem(node, room.Id, item)).ToList();
        // Only a room that holds the switching item gets the toggle, and it is handed just the
        // switched items of that same room. In other rooms RoomManager finds no toggle manager and
        // skips the change.
        if (items.Exists(item => item.ID == switched.By))
            node.Add<DecorationToggleManager>().desYachtArray = items.FindAll(item => switched.Items.Contains(item.ID));
    }

    static YachtItem AddItem(SceneObject room, int roomId, YachtPlan.Item plan)
    {
        var node = Picture(plan.Name, room, YachtItem.PathOf(roomId, plan.Name, YachtItemRuntimeData.DefaultSkinID), YachtPlan.Place(plan.At), plan.Z).Object;
        node.Tag = YachtItemManager.YachtItemTag;
        // Each outline becomes a polygon of its own, so an item may have several separate areas to
        // tap.
        foreach (var outline in plan.Tap)
        {
            var shape = node.Add<HitShape>();
            (shape.Form, shape.Points) = (HitForm.Polygon, [.. outline.Select(Flat)]);
        }
        node.Add<YachtItemLife>();
        if (plan.Id == YachtItemManager.contFaucetID)
            AddFaucet(node, plan);
        var item = node.Add<YachtItem>();
        (item.ID, item.Middle) = (plan.Id, Flat(plan.Marker));
        return item;
    }

    static void AddFaucet(SceneObject node, YachtPlan.Item plan)
    {
        var faucet = node.Add<BathRoomFaucetAni>();
        faucet.AniObj = Templates.Load("pieces/home-faucet")!.Copy(node);
        // One offset per look, in the order of the plan's skins. Every look of the faucet must
        // therefore have a point called "water".
        faucet.AniPosOffset = [.. plan.Skins.Select(static look => YachtPlan.Place(look.Points!["water"]))];
    }

    /// <summary>
    /// At 100 plan units to one of the scene, the point 250, 400 becomes 2.5, -4.
    /// </summary>
    internal static Vector2 Flat(float[] point) => new Vector2(point[0], -point[1]) / Screen.PerUnit;

    internal static SceneSprite Picture(string name, SceneObject parent, string sprite, Vector3 place, int order)
    {
        var picture = new SceneObject(name, parent) { LocalPosition = place }.Add<SceneSprite>();
        (picture.Sprite, picture.Order) = (Assets.Load<Sprite>(sprite), order);
        return picture;
    }
}

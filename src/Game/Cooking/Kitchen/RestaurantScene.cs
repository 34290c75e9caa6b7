/*
 * Assembles the scene of one restaurant from its kitchen file, which the region number picks.
 * Build keeps the region, the file and the kitchen component in fields that the later steps read,
 * so the order of its calls matters: the level has to exist before the places, because glow marks
 * go into its GlowPans. Each row of the file becomes one object per point, and the row's kind
 * decides on its pictures, container, fire and tap area. Foods and guests are loaded as templates
 * and handed to the level's managers.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Builds the scene of a restaurant from its kitchen file: "GameScene1" is the bakery.</summary>
sealed class RestaurantScene : ITemplateBuilder
{
    /// <summary>
    /// Shared by the seats and both doors, so a change moves them together.
    /// </summary>
    const float seatHeight = -0.32f;
    const float door = 15.8f;
    const float glowSize = 0.6f;

    /// <summary>
    /// The seats stand 6.15 apart. Their number also limits the guest templates in Cast: four seats
    /// allow 2 * 4 + 2 = 10.
    /// </summary>
    static readonly float[] seats = [-9.7f, -3.55f, 2.6f, 8.75f];

    SceneObject scene = null!;
    KitchenFile file = null!;
    Kitchen level = null!;
    int region;

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        scene = template;
        // Throws when the region is missing or is no number; the next line throws when it has no
        // kitchen file.
        region = int.Parse(values["region"]);
        file = KitchenFile.Of(region) ?? throw new ArgumentException($"there is no content/kitchens/{region}.xml");
        BuildRoom();
        BuildLevel();
        BuildPlaces();
        BuildBin();
        Place("pieces/level-canvas", scene, "UICanvas");
    }

    static SceneObject Place(string piece, SceneObject parent, string name)
    {
        var copy = Assets.Load<SceneObject>(piece)!.Copy(parent);
        copy.Name = name;
        return copy;
    }

    SceneSprite Picture(SceneObject parent, string name, string sprite, Vector2 at, string layer, int order, float scale = 1)
    {
        var thing = new SceneObject(name, parent) { LocalPosition = new(at, 0), LocalScale = new(scale, scale, 1) };
        var picture = thing.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (Assets.Load<Sprite>(sprite), layer, order);
        return picture;
    }

    void BuildRoom()
    {
        var room = new SceneObject("Room", scene);
        // Three looks in turn: regions 1, 2 and 3 take looks 1, 2 and 3, and region 4 starts again
        // at 1.
        var look = 1 + ((region - 1) % 3);
        Picture(room, "Back", $"art/rooms/{file.room}/back-{look}", default, "DmBackgroundLayer", 0);
        Picture(room, "Front", $"art/rooms/{file.room}/front-{look}", default, "DmForegroundLayer", 0);
        foreach (var (mat, at) in Looks.Mats(region).Index())
            Picture(room, "Mat" + (mat + 1), $"art/mats/{region}-{mat + 1}", at, "DmForegroundLayer", 1);
        for (var lamp = 0; lamp < 4; lamp++)
            Picture(room, "Lamp" + (lamp + 1), $"art/rooms/{file.room}/lamp-{look}", new(-12.05f + (lamp * 8.03f), 7.68f), "DmBackgroundLayer", 1);
    }

    // Level, menu and guests

    void BuildLevel()
    {
        var manager = new SceneObject("GameManagerSlotObject", scene);
        // The kitchen file names the class, which is looked up in this assembly under
        // Tobrellan.Game and must derive from Kitchen, or the cast throws. Renaming such a class
        // means changing the file as well.
        level = (Kitchen)new SceneObject("GameLogicManagerObj", manager).Add(typeof(RestaurantScene).Assembly.GetType($"Tobrellan.Game.{file.@class}")!);
        level.InstanceShopType = (EShopType)region;
        level.Seats = [.. seats.Select(x => new GameSeatInfo { Position = new(x, seatHeight, 0) })];

        var menu = new SceneObject("ProductManagerObj", manager).Add<DmProductManager>();
        // One food row can hold several numbers, so they are flattened and then sorted: the menu
        // runs by rising food number, whatever the order in the file.
        menu.Ingredients = [.. file.Foods.SelectMany(food => food.n).Order().Select(n => Assets.Load<SceneObject>($"kitchens/{region}/food-{n}")!)];
        level.ProductManager = menu;

        var guests = new SceneObject("CustomerManager", scene).Add<CustomerManager>();
        guests.CustomerPresentPositions = [new(-door, seatHeight, 0), new(door, seatHeight, 0)];
        guests.CustomerTemplates = [.. Cast()];
        guests.TipOffSet = guests.BigTipOffSet = new(0, 60, 0);
        guests.CurLogicManager = level;
        level.CusManager = guests;
    }

    // Twice as many as seats: a seat is free before its guest is out of the door.
    IEnumerable<SceneObject> Cast()
    {
        // A room's hyphens become spaces to match the city names, as in "new-york" and "new york";
        // the comparison below ignores case.
        var city = file.room.Replace("-", " ");
        var all = System.Text.Json.Nodes.JsonNode.Parse(Assets.Load<string>("art/customer/cast.json")!)!.AsArray();
        // Index comes before Where, so Place stays the position in the whole of cast.json. Guest
        // looks up the customer id by it, and filtering first would shift the ids.
        var guests = all.Index().Where(guest => (string?)guest.Item!["city"] != "Special guest")
            .Select(guest => (Look: (string)guest.Item!["id"]!, Place: guest.Index, IsLocal: string.Equals((string)guest.Item["city"]!, city, StringComparison.OrdinalIgnoreCase))).ToList();
        var locals = guests.Where(guest => guest.IsLocal);
        var others = guests.Where(guest => !guest.IsLocal).ToList();
        // Locals come first, then the others in strides of 7 from a start that depends on the
        // region. With 20 others, region 2 takes 10, 17, 4, 11 and so on. The stride reaches all
        // of them unless their count is a multiple of 7; then it repeats, and Distinct drops the
        // repeats. With no others the range is empty, so the remainder by 0 is never computed.
        return locals.Concat(Enumerable.Range(0, others.Count).Select(i => others[((i * 7) + (region * 5)) % others.Count])).Distinct().Take((2 * seats.Length) + 2)
            .Select(guest => Guest(guest.Look, guest.Place));
    }

    static SceneObject Guest(string look, int place)
    {
        // The id is set on the loaded template itself, not on a copy made here. Without the sound
        // table it is 0.
        var guest = Assets.Load<SceneObject>("customers/" + look)!;
        guest.Get<Customer>()!.CustomerId = CDManager.Data<CustomerSoundInfoTable>()?.GetCustomerIdOfCast(place) ?? 0;
        return guest;
    }

    // Places

    void BuildPlaces()
    {
        var holder = new SceneObject("Places", scene);
        foreach (var row in file.Rows)
        {
            var points = row.Points;
            for (var index = 0; index < points.Length; index++)
                BuildPlace(holder, row, index, points[index]);
            // A negative GlowKind means that the row has no glow.
            if (row.GlowKind >= 0)
                BuildGlow(holder, row, points);
        }
    }

    /// <summary>What the no-burn booster shows below the food.</summary>
    void BuildGlow(SceneObject holder, PlaceRow row, Vector2[] points)
    {
        // Each kind owns three neighbouring entries of GlowPans, picked by StepOf, which has to
        // stay within 0 to 2: kind 1 uses entries 3 to 5. The loop also creates missing entries of
        // lower kinds, so rows may come in any order, and rows of one kind share entries.
        var first = 3 * row.GlowKind;
        while (level.GlowPans.Count < first + 3)
            level.GlowPans.Add(new SceneObject("Glow" + level.GlowPans.Count, holder) { Shown = false });
        for (var index = 0; index < points.Length; index++)
            Picture(level.GlowPans[first + row.StepOf(index)], "Mark", "art/kitchen/no-burn-glow", points[index], "DmContainerLayer", DepthAt(points[index]) + 1, glowSize);
    }

    /// <summary>
    /// Four orders to a unit of height: y 0 gives 12 and y -2.5 gives 22. The clamp holds at 1 near
    /// the top and at 60 from y -12 down.
    /// </summary>
    static int DepthAt(Vector2 at) => Math.Clamp((int)((3 - at.Y) * 4), 1, 60);   // what stands lower is nearer

    void BuildPlace(SceneObject holder, PlaceRow row, int index, Vector2 at)
    {
        var depth = DepthAt(at);
        var name = Kitchen.PlaceName(file, row, index);
        // A slot's look is "supply-" plus the look of the food it gives. Supply cuts the same
        // prefix off again, so the two must agree.
        var look = row.Kind == PlaceKind.slot ? "supply-" + file.FoodOf(row.FoodOf(index))?.LookOf(row.FoodOf(index)) : row.look;
        var holds = row.Kind is PlaceKind.plate or PlaceKind.pan or PlaceKind.cup or PlaceKind.stock;

        var scale = row.Kind == PlaceKind.cup ? Looks.Number(look, "cup", 0.66f) : holds ? Looks.Number(look, "food", 1) : 1;
        // The scale reaches all that hangs under the place, so BuildLooks and BuildTap divide by
        // it to keep pictures and tap area at their own size.
        var place = new SceneObject(name, holder) { LocalPosition = new(at, 0), LocalScale = new(scale, scale, 1) };
        var ground = place.Add<SceneSprite>();   // plates on it count from this order
        (ground.Layer, ground.Order) = ("DmContainerLayer", depth);

        BuildLooks(place, row, index, look, depth, scale);
        // "Held" has to be built before BuildTap runs, which picks a prop's tap area by whether
        // that child is there.
        if (!holds)
        {
            BuildHidden(place, "Fire", Looks.Parts(look, "busy", region, 3).Concat(Looks.Parts(look, "door", region, 3)), depth);
            BuildHidden(place, "Held", Looks.Parts(look, "held", region, 1), depth);
        }
        if (row.device != 0 && holds)
            BuildFree(holder, name, look, at, depth);
        if (holds)
            place.Add<DmProductContainer>();
        if (place.Get<DmProductContainer>() is { } food)
            SetUp(food, row);
        // Pans go in pairs: one with an odd index is given the FirePlace of the one before it, so
        // index 3 gets that of index 2. This relies on BuildPlaces going through a row by rising
        // index.
        if (row.Kind == PlaceKind.pan)
            FirePlace.Build(place, look, region, depth, scale, index % 2 == 1 ? holder.Child(Kitchen.PlaceName(file, row, index - 1))?.Get<FirePlace>() : null);
        if (row.Kind != PlaceKind.prop || row.tap != "" || row.@do != "")
            BuildTap(place, row, index, look, scale);
    }

    /// <summary>One child for each level; the kitchen shows the player's.</summary>
    void BuildLooks(SceneObject place, PlaceRow row, int index, string look, int depth, float scale)
    {
        if (row.Kind == PlaceKind.cup && index > 0)
            return;   // one machine for all cups
        for (var level = 1; level <= 3; level++)
        {
            var parts = Looks.Parts(look, "draw", region, level).ToList();
            if (parts.Count == 0 && row.Kind == PlaceKind.slot)
                parts = Supply(look, level);
            // No empty holder is made, so a place can have fewer than three of these children.
            if (parts.Count == 0)
                continue;
            // Undoes the place's scale: at 0.66 the holder gets 1 / 0.66, about 1.52, and the
            // pictures come out at full size.
            var holder = new SceneObject("Look" + level, place) { LocalScale = new(1 / scale, 1 / scale, 1) };
            for (var i = 0; i < parts.Count; i++)
                Picture(holder, $"Part{i + 1}", parts[i].Sprite, parts[i].At, "DmContainerLayer", depth - (row.Kind is PlaceKind.prop or PlaceKind.cup ? 1 : 0), parts[i].Scale);
        }
    }

    // Foods without a supply of their own lie in a bowl.
    List<Looks.Part> Supply(string look, int level)
    {
        // For "supply-cherry" this asks for the painting of "food/supply-cherry". Without one, the
        // list has the bowl and then "art/food/cherry", placed 0.3 higher.
        var own = Looks.Painted("food/" + look, region, level);
        return Assets.Has(own)
            ? [new(own, default, 1)]
            : [new(Looks.Painted("plate/bowl-wide", region, level), new(0, -0.2f), 0.9f), new("art/food/" + look["supply-".Length..], new(0, 0.1f), 0.9f)];
    }

    /// <summary>What shows at times: glow and door of a machine that cooks by itself, or food that a kitchen's class lays on a thing that is no container.</summary>
    void BuildHidden(SceneObject place, string name, IEnumerable<Looks.Part> looks, int depth)
    {
        var parts = looks.ToList();
        // Without pictures there is no child at all, and BuildTap relies on that.
        if (parts.Count == 0)
            return;
        var hidden = new SceneObject(name, place) { Shown = false };
        foreach (var part in parts)
            Picture(hidden, "Part", part.Sprite, part.At, "DmContainerLayer", depth + 1, part.Scale);
    }

    void BuildFree(SceneObject holder, string name, string look, Vector2 at, int depth)
    {
        var parts = Looks.Parts(look, "free", region, 1).ToList();
        if (parts.Count == 0)
            return;
        // Hangs beside the place and not under it, so the place's scale doesn't apply to the
        // marks.
        var free = new SceneObject(name + " free", holder) { LocalPosition = new(at, 0) };
        foreach (var part in parts)
            Picture(free, "Mark", part.Sprite, part.At, "DmContainerLayer", depth, part.Scale);
    }

    void SetUp(DmProductContainer food, PlaceRow row)
    {
        food.DeviceID = row.device;
        food.IsProduct = row.Kind == PlaceKind.plate;
        food.showCompleteVoice = row.Kind == PlaceKind.pan;
        if (row.Kind == PlaceKind.cup && row.pour == "self")
            food.AutoProductTemplate = Assets.Load<SceneObject>($"kitchens/{region}/food-{row.fills}");
    }

    void BuildTap(SceneObject place, PlaceRow row, int index, string look, float scale)
    {
        var shape = place.Add<HitShape>();
        // Width, height and upward shift before the scale is divided out. The arm for props with
        // "Held" must stand before the last one, which would give them the larger area. A cup is
        // as wide as a hundredth of the row's first step, so 200 gives 2, or 1 when the row has no
        // step.
        var (width, height, up) = row.Kind switch
        {
            PlaceKind.plate => (2f, 1.7f, 0.2f),
            PlaceKind.prop when place.Child("Held") is not null => (2f, 1.7f, 0.2f),
            PlaceKind.pan => (row.look == "oven-place" ? 1.46f : 2f, row.look == "oven-place" ? 2.4f : 1.9f, row.look == "oven-place" ? 0.7f : 0f),
            PlaceKind.cup => (MathF.Abs(row.step is [var step, ..] ? step / 100 : 1), 3f, 1.2f),
            PlaceKind.slot => (2.1f, 1.8f, 0.6f),
            _ => (3.2f, 3f, 1.3f),
        };
        (shape.Size, shape.Offset) = (new Vector2(width, height) / scale, new Vector2(0, up) / scale);

        var touch = place.Add<TouchResponser>();
        // Slots are known by the number of their food, other places by their position counted from
        // 1.
        var number = row.Kind == PlaceKind.slot ? row.FoodOf(index) : index + 1;
        if (file.IsOld)
        {
            (touch.TObjType, touch.ID) = (Enum.Parse<ETouchObjectType>(row.tap == "" ? "ETObjNone" : row.tap), number);
        }
        else
        {
            // Here a tap is known by kind, line and number. Places other than slots count on from
            // first, so first 4 and index 1 give 5.
            var (kind, line, first) = SlotKitchen.KeyOf(row);
            (touch.srcType, touch.ingredientGourp, touch.annexParam) = (kind, line, row.Kind == PlaceKind.slot ? number : first + index);
            touch.targetType = row.target ?? (row.to == "" ? ETouchItemType.ETIT_Container : ETouchItemType.ETIT_DeviceContainer);
        }
        // The pattern covers plates and pans before && applies, so "never" switches this off for
        // both kinds.
        touch.IsResponseDT = row.Kind is PlaceKind.plate or PlaceKind.pan && row.@throw != "never";
    }

    void BuildBin()
    {
        // Order 61 is one above the highest that DepthAt gives.
        var picture = Picture(scene, "TrashBin", "art/bins/shut", new(12.6f, -7.48f), "DmContainerLayer", 61, 0.7f);
        var bin = picture.Object.Add<TrashBinContrl>();
        bin.TrashSprite = picture;
        (bin.CloseSpr, bin.OpenSpr, bin.FullSpr) = (picture.Sprite, Assets.Load<Sprite>("art/bins/open"), Assets.Load<Sprite>("art/bins/full"));
    }
}

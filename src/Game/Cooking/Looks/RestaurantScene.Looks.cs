/*
 * Builds the objects and pictures of the room, the places, the bin and the booster's glow from the
 * looks and the kitchen's rows. DrawPlace does the work for one place: it makes the object or
 * takes it from a piece, scales it, then adds pictures, portions, device and cover. Later calls
 * find the results of earlier ones by name in the holder, so the places of a row must come in the
 * order of their index, and a drinks machine before its cups. DrawTapArea reads the scale and the
 * "Held" child that DrawPlace leaves, so it comes after.
 */
namespace Tobrellan.Game;

// The pictures of room and places: the restaurant's looks say what each draws.
sealed partial class RestaurantScene
{
    const string table = "DmContainerLayer";
    const float glowSize = 0.72f;

    /// <summary>
    /// At y -2 the depth is 20. Above y 2.5 it stays at 1, and from y -12 down at 60.
    /// </summary>
    static int DepthAt(Vector2 at) => Math.Clamp((int)((3 - at.Y) * 4), 1, 60);   // what stands lower is nearer

    /// <summary>
    /// Position and scale count within the parent, so callers with a scaled parent divide by its
    /// scale first.
    /// </summary>
    static SceneSprite Picture(SceneObject parent, string name, Sprite? sprite, Vector2 at, string layer, int order, float scale = 1)
    {
        var thing = new SceneObject(name, parent) { LocalPosition = new(at, 0), LocalScale = new(scale, scale, 1) };
        var picture = thing.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, layer, order);
        return picture;
    }

    /// <summary>The drawings in an object of their own; null when there are none.</summary>
    static SceneObject? Pictures(SceneObject parent, string name, IEnumerable<Looks.Placed> parts, int order, string layer = table)
    {
        SceneObject? holder = null;
        foreach (var part in parts)
        {
            // Made with the first part, so a look without drawings leaves no empty object; callers
            // then use ?. on the result.
            holder ??= new(name, parent);
            Picture(holder, $"Part{holder.Count + 1}", part.Sprite, part.At, layer, order, part.Scale);
        }
        return holder;
    }

    void BuildRoom()
    {
        var room = new SceneObject("Room", scene);
        Picture(room, "Back", RoomPicture("back"), default, "DmBackgroundLayer", 0);
        Picture(room, "Front", RoomPicture("front"), default, "DmForegroundLayer", 0);
        // Order 1 puts the mats between the front at 0 and the decor at 2. A mat's picture goes by
        // its number, the first being "mat-1".
        foreach (var (index, mat) in Looks.Mats().Index())
            Picture(room, "Mat" + (index + 1), Looks.Picture($"mat-{index + 1}"), mat.At, "DmForegroundLayer", 1);
        Pictures(room, "Wall", Scenery("wall"), 1, "DmBackgroundLayer");
        Pictures(room, "Decor", Scenery("decor"), 2, "DmForegroundLayer");
        // The lamps hang at x -12.05, -4.02, 4.01 and 12.04, evenly about the middle.
        for (var lamp = 0; lamp < 4; lamp++)
            Picture(room, "Lamp" + (lamp + 1), RoomPicture("lamp"), new(-12.05f + (lamp * 8.03f), 7.68f), "DmBackgroundLayer", 2);
        var draught = room.Add<ClipPlayer>();
        (draught.File, draught.Auto) = ("rigs/room", "sway");
        if (Looks.Piece(Looks.Whole) is { } own)
            Place(own, room, "Own");
    }

    /// <summary>
    /// An object under "room" means pictures of the restaurant's own. Otherwise a number picks the
    /// file: without one in the looks, a family that ends in 5 gives 1 + (4 % 3) = 2, so "back-2".
    /// </summary>
    Sprite? RoomPicture(string part) => Looks.Value(Looks.Whole, "room") is { ValueKind: System.Text.Json.JsonValueKind.Object }
        ? Looks.Picture("room-" + part)
        : Assets.Load<Sprite>($"art/rooms/{file.room}/{part}-{Looks.RoomNumber}");

    IEnumerable<Looks.Placed> Scenery(string key) => Looks.Scenery(key).Select(part => new Looks.Placed(Looks.Picture(part.Drawing), part.At, part.Scale));

    static bool HoldsFood(PlaceRow row) => row.Kind is PlaceKind.plate or PlaceKind.pan or PlaceKind.cup or PlaceKind.stock;

    /// <summary>The object of a place with all its pictures. Its scale is that of the food on it.</summary>
    SceneObject DrawPlace(SceneObject holder, PlaceRow row, int index, Vector2 at)
    {
        var (name, look, depth) = (Kitchen.PlaceName(file, row, index), file.LookOf(row, index), DepthAt(at));
        // This scale is for the food. What draws the place itself has to divide it out again, as
        // DrawLevels and DrawFront do.
        var scale = row.Kind == PlaceKind.cup ? Looks.Number(look, "cup", 0.66f) : HoldsFood(row) ? Looks.Number(look, "food", 1) : 1;
        var place = row.Kind != PlaceKind.cup && Looks.Piece(look) is { } piece ? Place(piece, holder, name) : new(name, holder);
        (place.LocalPosition, place.LocalScale) = (new(at, 0), new(scale, scale, 1));
        // Must run before anything else is added: the pictures below already count the depth in
        // and would get it twice.
        Deepen(place, depth);
        var ground = place.Add<SceneSprite>();   // plates on it count from this order
        (ground.Layer, ground.Order) = (table, depth);

        // The body's pictures hang on what DrawMotion gives, or on the place itself when that is
        // null.
        DrawLevels(DrawMotion(place, row, index, look, depth) ?? place, row, index, look, depth);
        DrawFront(place, row, index, look, depth);
        if (row.HasContainers && place.Get<DmProductContainer>() is null)
            place.Add<DmProductContainer>();
        if (row.Kind == PlaceKind.stock || (row.Kind is PlaceKind.plate or PlaceKind.pan && Looks.Has(look, "portions")))
            DrawPortions(place, row, index, look, depth);
        if (!HoldsFood(row))
            Pictures(place, "Held", Looks.Pictures(look, "held"), depth + 1)?.Shown = false;
        // Lies in the holder beside the place, so the place's scale does not touch it and it needs
        // the position itself.
        if (row.device != 0)
            Pictures(holder, name + " free", Looks.Pictures(look, "free"), depth - 1)?.LocalPosition = new(at, 0);
        // Pans go in pairs: pan 1 is given the FirePlace of pan 0, pan 3 that of pan 2, and even
        // ones get null.
        if (row.Kind == PlaceKind.pan)
            FirePlace.Build(place, Looks, look, depth, scale, index % 2 == 1 ? holder.Child(Kitchen.PlaceName(file, row, index - 1))?.Get<FirePlace>() : null);
        if (row.Kind == PlaceKind.cup)
            HangIntoMachine(holder, place, row, look);
        MarkDevice(place, row, index);
        DrawCover(holder, place, row, index, look, at);
        return place;
    }

    // The rim of a bowl, the bars of a basket
    void DrawFront(SceneObject place, PlaceRow row, int index, string look, int depth)
    {
        if (row.Kind == PlaceKind.cup && index > 0)
            return;
        var scale = place.LocalScale.X;
        // This layer has ten orders for each depth. At depth 20 the front takes 209, the last
        // before 210, where depth 21 begins. The sprite starts as null, and LevelLook gets the
        // drawing's name.
        foreach (var part in Looks.Drawings(look, "front"))
            Picture(place, "Front", null, part.At / scale, foods, (depth * 10) + 9, part.Scale / scale).Object.Add<LevelLook>().Drawing = part.Drawing;
    }

    // Where the look says, unless its piece has them; else the kitchen lays them out. A machine that refills has a clock.
    void DrawPortions(SceneObject place, PlaceRow row, int index, string look, int depth)
    {
        const int most = 12;
        if (row.RefillsItself && place.Child("CountDown") is null)
            Place("pieces/machine-clock", place, "CountDown");
        var food = file.LookOf(row.FoodOf(index));
        var sprite = Looks.Picture(food + "-portion") ?? Looks.Picture(food);
        // The first two numbers are an offset in hundredths with y down, the third a plain scale:
        // [0, -40, 0.5] puts the label 0.4 up at half size.
        if (Looks.Value(look, "label") is { } label)
            Picture(place, "Label", sprite, Looks.Offset(look, "label") / place.LocalScale.X, table, depth + 1, label[2].GetSingle() / place.LocalScale.X);
        // A piece that brings its own portions keeps them, but still gets the label and the clock
        // above.
        if (place.Child(Kitchen.PortionsName) is not null)
            return;
        var portions = new SceneObject(Kitchen.PortionsName, place);
        // Only a stock can come here without "portions" in its look; its twelve pictures then
        // start on one spot. All portions share one order, and z follows the height: one at y 0.5
        // gets 0.005.
        foreach (var at in Looks.Has(look, "portions") ? Looks.Offsets(look, "portions") : Enumerable.Repeat(Vector2.Zero, most))
            Picture(portions, $"Portion{portions.Count + 1}", sprite, at / place.LocalScale.X, table, depth + 1).Object.LocalPosition += new Vector3(0, 0, at.Y / 100);
    }

    // Orders within a piece count from the place.
    static void Deepen(SceneObject piece, int depth)
    {
        // Hidden pictures are shifted too, as they may be shown later. The depth is added, not
        // set, so the piece keeps its inner order: 2 becomes 22 at depth 20. A second call would
        // add it again.
        var pictures = new List<SceneVisual>();
        piece.AllBelow(pictures, hidden: true);
        foreach (var picture in pictures.Where(picture => picture.Layer == table))
            picture.Order += depth;
    }

    /// <summary>One child for each level; the kitchen shows the player's.</summary>
    void DrawLevels(SceneObject body, PlaceRow row, int index, string look, int depth)
    {
        if (row.Kind == PlaceKind.cup && index > 0)
            return;   // one machine for all cups
        // Undoes the body's scale: at 0.8 each level's object gets 1.25, and the drawing comes out
        // at its own size.
        var scale = 1 / body.Scale.X;
        // Keep the names' beginning: MachineMotion leaves children called "Look..." out of its
        // rest poses, so it does not reset whether they are shown.
        for (var level = 1; level <= 3; level++)
            Pictures(body, "Look" + level, Looks.Pictures(look, "draw", level), depth - (row.Kind is PlaceKind.prop or PlaceKind.cup ? 1 : 0))?.LocalScale = new(scale, scale, 1);
    }

    /// <summary>
    /// Takes the first prop row with the cups' device, and of it the first place. Null when there
    /// is no such row, when that place is not in the holder yet, or when it has no
    /// DrinkInTurnAniCtrl.
    /// </summary>
    DrinkInTurnAniCtrl? OutletMachineOf(SceneObject holder, PlaceRow cups) =>
        file.Rows.Find(other => other.Kind == PlaceKind.prop && other.device == cups.device) is { } machines
            ? holder.Child(Kitchen.PlaceName(file, machines, 0))?.Get<DrinkInTurnAniCtrl>()
            : null;

    /// <summary>Glasses move with the machine that stands for their device, and each gets a spout of it.</summary>
    void HangIntoMachine(SceneObject holder, SceneObject cup, PlaceRow row, string look)
    {
        if (OutletMachineOf(holder, row) is not { } machine)
            return;
        // Comes before the outlet is placed, because LocalPosition below must already count from
        // the machine.
        cup.SetParent(machine.Object, keepWorld: true);
        var drink = file.LookOf(row.fills);

        machine.AniGo ??= new("Outlets", machine.Object);
        var outlet = Place("pieces/kitchen/outlet", machine.AniGo, $"Outlet{machine.AniGo.Count + 1}");
        outlet.LocalPosition = cup.LocalPosition + new Vector3(Looks.Offset(look, "spout"), 0);
        // The outlet piece must hold a SceneSprite, hidden or not. The order comes from the ground
        // sprite that DrawPlace gave the cup.
        var stream = outlet.GetBelow<SceneSprite>(hidden: true)!;   // before the empty glass, behind the drink that rises in it
        (stream.Sprite, stream.Order) = (Looks.Picture(drink + "-stream"), (cup.Get<SceneSprite>()!.Order * 10) + FoodTemplate.DrinkOrder);
        machine.ProductID = row.fills;
        // Outlet and cup are added in the same step, so both lists grow alike and keep the pair at
        // matching positions.
        machine.MachinePort = [.. machine.MachinePort, outlet];
        machine.SlotTarget = [.. machine.SlotTarget, cup];
    }

    /// <summary>Supplies, machines and the first plate of a row know what they are, and shine in the level that brings them.</summary>
    static void MarkDevice(SceneObject place, PlaceRow row, int index)
    {
        var isMarked = row.Kind switch
        {
            PlaceKind.slot => true,
            PlaceKind.prop => row.device != 0 && row.count != "beyond",
            PlaceKind.plate => row.device != 0 && index == 0,
            _ => false,
        };
        if (!isMarked)
            return;
        // A piece may bring its own DmDevice, which is then filled in rather than doubled.
        var device = place.Get<DmDevice>() ?? place.Add<DmDevice>();
        if (row.Kind == PlaceKind.slot)
            (device.My_Type, device.IngredientGameID) = (DmDevice.Type.Ingredient, row.FoodOf(index));
        else
            device.DeviceGameID = row.device;
    }

    /// <summary>What stands there until a level brings the row, or this ingredient.</summary>
    void DrawCover(SceneObject holder, SceneObject place, PlaceRow row, int index, string look, Vector2 at)
    {
        var isSupply = row.Kind == PlaceKind.slot;
        var name = Kitchen.PlaceName(file, row, isSupply ? index : 0) + " cover";
        // Each supply has a cover of its own; any other row has one, drawn at its first place and
        // named after it.
        if (isSupply || index == 0)
        {
            var parts = Looks.Pictures(look, "locked").ToList();
            // The parcel is for what follows the prefix: "supply-bun" gives "bun". The name must
            // be at least as long as the prefix, or the slice throws.
            if (parts.Count == 0 && isSupply)
                parts = [.. Looks.Parcel(look["supply-".Length..], new(0, 0.08f), CrateSize(row, index))];
            if (Pictures(holder, name, parts, DepthAt(at)) is { } cover)
            {
                cover.LocalPosition = new(at, 0);
                cover.Add<Cover>();
            }
        }
        // Later places of a row find the first one's cover by name and join its list. Without a
        // cover nothing happens.
        holder.Child(name)?.Get<Cover>()!.Places.Add(place);
    }

    // Crates that stand close are drawn smaller, so that none hides its neighbour.
    static float CrateSize(PlaceRow row, int index)
    {
        const float room = 2, sameHeight = 1;
        var own = row.Points[index];
        var nearest = room;
        foreach (var other in row.Points)
        {
            if (other != own && MathF.Abs(other.Y - own.Y) < sameHeight)
                nearest = Math.Min(nearest, MathF.Abs(other.X - own.X));
        }
        // A step in the row goes before the measured distance: 400 would give 2 and is held at
        // 1.15. Without a step, neighbours 1.5 apart give 0.75, and a crate with none near gives
        // 1.
        return row.step is [var step, ..] ? Math.Min(1.15f, step / 200) : nearest / room;
    }

    /// <summary>Where a place takes taps: as its look says, else as usual for its kind. <see cref="TapAreas"/> fits it to what the player has.</summary>
    void DrawTapArea(SceneObject place, PlaceRow row, int index)
    {
        // A "tap" in the look of a cup is passed over, and its width comes from the step: 100
        // gives 1. A supply is 2.1 wide without a step and at most 2.9.
        var (middle, size) = Looks.Area(file.LookOf(row, index), "tap") is { } own && row.Kind != PlaceKind.cup ? own : row.Kind switch
        {
            PlaceKind.plate or PlaceKind.stock => (new(0, 0.3f), new(2.1f, 1.9f)),
            PlaceKind.prop when place.Child("Held") is not null => (new(0, 0.2f), new(2, 1.7f)),
            PlaceKind.pan => (default, new(2, 1.9f)),
            PlaceKind.cup => (new(0, 1.2f), new(MathF.Abs(row.step is [var step, ..] ? step / 100 : 1), 3)),
            PlaceKind.slot => (new(0, 0.7f), new(Math.Clamp(row.step is [var step, ..] ? step / 110 : 0, 2.1f, 2.9f), 1.8f)),
            _ => (new Vector2(0, 1.3f), new Vector2(3.2f, 3)),
        };
        // The shape sits on the scaled place, so the scale is divided out: a width of 2.1 on a
        // place at 0.8 is stored as 2.625.
        var shape = place.Add<HitShape>();
        (shape.Size, shape.Offset) = (size / place.LocalScale.X, middle / place.LocalScale.X);
    }

    /// <summary>What the no-burn booster shows below the food.</summary>
    void BuildGlow(SceneObject holder, PlaceRow row)
    {
        // Each kind owns three objects in a row: kind 1 has 3, 4 and 5. The list is filled up to
        // there, lower kinds included, and later rows reuse it. Steps must stay within 0 to 2, or
        // a mark lands outside its kind.
        var first = 3 * row.GlowKind;
        while (level.GlowPans.Count < first + 3)
            level.GlowPans.Add(new SceneObject("Glow" + level.GlowPans.Count, holder) { Shown = false });
        foreach (var (step, at) in row.Marks())
            Picture(level.GlowPans[first + step], "Mark", Assets.Load<Sprite>("art/kitchen/no-burn-glow"), at, "DmProductLayer", (DepthAt(at) * 10) + 1, glowSize);
    }

    void BuildBin()
    {
        // Order 61 is one past the greatest depth, so the bin lies over the ground of every place.
        var picture = Picture(scene, "TrashBin", Assets.Load<Sprite>("art/bins/shut"), new(12.72f, -7.48f), table, 61, 0.7f);
        var bin = picture.Object.Add<TrashBinContrl>();
        bin.TrashSprite = picture;
        (bin.CloseSpr, bin.OpenSpr, bin.FullSpr) = (picture.Sprite, Assets.Load<Sprite>("art/bins/open"), Assets.Load<Sprite>("art/bins/full"));
    }
}

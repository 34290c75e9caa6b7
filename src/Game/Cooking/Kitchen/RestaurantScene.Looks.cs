/*
 * Builds the pictures, covers, tap areas and booster marks of a restaurant from its kitchen file
 * and the looks. DrawPlace makes the object of one place and calls the other drawing methods in a
 * fixed order, since later steps read the sprite order, container or children that earlier ones
 * set. Places of a row must be drawn from index 0 up, and a drink machine before its cups, because
 * both are found again by name under the holder. DrawTapArea comes after DrawPlace, as it looks at
 * the children and the parent that the place has got by then.
 */
namespace Tobrellan.Game;

// The pictures of room and places: content/art/food/looks.json says what each look draws, pieces/kitchen what moves in it.
sealed partial class RestaurantScene
{
    const string table = "DmContainerLayer";
    const float glowSize = 0.72f;

    /// <summary>
    /// A place at y 0 gets 12, one at y -5 gets 32. From y 2.75 upwards it stays 1, and from y -12
    /// downwards 60.
    /// </summary>
    static int DepthAt(Vector2 at) => Math.Clamp((int)((3 - at.Y) * 4), 1, 60);   // what stands lower is nearer

    static SceneSprite Picture(SceneObject parent, string name, string sprite, Vector2 at, string layer, int order, float scale = 1)
    {
        var thing = new SceneObject(name, parent) { LocalPosition = new(at, 0), LocalScale = new(scale, scale, 1) };
        var picture = thing.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (Assets.Load<Sprite>(sprite), layer, order);
        return picture;
    }

    /// <summary>The drawings in an object of their own; null when there are none.</summary>
    static SceneObject? Pictures(SceneObject parent, string name, IEnumerable<Looks.Part> parts, int order)
    {
        // Made with the first drawing, so that a look without drawings leaves no empty object;
        // callers therefore use the result with "?.".
        SceneObject? holder = null;
        foreach (var part in parts)
        {
            holder ??= new(name, parent);
            Picture(holder, $"Part{holder.Count + 1}", part.Sprite, part.At, table, order, part.Scale);
        }
        return holder;
    }

    void BuildRoom()
    {
        var room = new SceneObject("Room", scene);
        // Three versions of the room take turns: regions 1, 2 and 3 get 1, 2 and 3, and region 4
        // gets 1 again.
        var look = 1 + ((region - 1) % 3);
        Picture(room, "Back", $"art/rooms/{file.room}/back-{look}", default, "DmBackgroundLayer", 0);
        Picture(room, "Front", $"art/rooms/{file.room}/front-{look}", default, "DmForegroundLayer", 0);
        foreach (var (mat, at) in Looks.Mats(region).Index())
            Picture(room, "Mat" + (mat + 1), $"art/mats/{region}-{mat + 1}", at, "DmForegroundLayer", 1);
        // Four lamps in even steps, at x -12.05, -4.02, 4.01 and 12.04.
        for (var lamp = 0; lamp < 4; lamp++)
            Picture(room, "Lamp" + (lamp + 1), $"art/rooms/{file.room}/lamp-{look}", new(-12.05f + (lamp * 8.03f), 7.68f), "DmBackgroundLayer", 1);
        var draught = room.Add<ClipPlayer>();
        (draught.File, draught.Auto) = ("rigs/room", "sway");
    }

    /// <summary>
    /// A slot looks like the food it holds, not like its row. Supply and DrawCover cut the
    /// "supply-" off again to reach the food's own picture, so the prefix must stay the same in all
    /// three.
    /// </summary>
    string LookOf(PlaceRow row, int index) => row.Kind == PlaceKind.slot ? "supply-" + file.FoodOf(row.FoodOf(index))?.LookOf(row.FoodOf(index)) : row.look;

    static bool HoldsFood(PlaceRow row) => row.Kind is PlaceKind.plate or PlaceKind.pan or PlaceKind.cup or PlaceKind.stock;

    /// <summary>The object of a place with all its pictures. Its scale is that of the food on it.</summary>
    SceneObject DrawPlace(SceneObject holder, PlaceRow row, int index, Vector2 at)
    {
        var (name, look, depth) = (Kitchen.PlaceName(file, row, index), LookOf(row, index), DepthAt(at));
        // Only places for food are scaled, since the scale is meant for what lies on them;
        // DrawLevels undoes it for the place's own pictures.
        var scale = row.Kind == PlaceKind.cup ? Looks.Number(look, "cup", 0.66f) : HoldsFood(row) ? Looks.Number(look, "food", 1) : 1;
        var piece = "pieces/kitchen/" + look;
        var place = row.Kind != PlaceKind.cup && Assets.Has(piece + ".xml") ? Place(piece, holder, name) : new(name, holder);
        (place.LocalPosition, place.LocalScale) = (new(at, 0), new(scale, scale, 1));
        // Must come before the ground sprite and the level pictures are added: those already
        // include the depth and would get it twice, 12 becoming 24.
        Deepen(place, depth);
        var ground = place.Add<SceneSprite>();   // plates on it count from this order
        (ground.Layer, ground.Order) = (table, depth);

        DrawLevels(place, row, index, look, depth, scale);
        // A piece may bring its own container. Cups need theirs before HangIntoMachine, which sets
        // the sound of pouring on it.
        if (row.HasContainers && place.Get<DmProductContainer>() is null)
            place.Add<DmProductContainer>();
        if (row.Kind == PlaceKind.stock)
            DrawPortions(place, row, index, depth);
        // Hidden from the start. DrawTapArea later takes the mere presence of this child as the
        // sign for a smaller tap area.
        if (!HoldsFood(row))
            Pictures(place, "Held", Looks.Parts(look, "held", region, 1), depth + 1)?.Shown = false;
        // A child of the holder and not of the place, so it does not vanish when the place is
        // hidden; one order lower, it lies behind the place.
        if (row.device != 0 && HoldsFood(row))
            Pictures(holder, name + " free", Looks.Parts(look, "free", region, 1), depth - 1)?.LocalPosition = new(at, 0);
        // Pans go in pairs: pan 1 is given the fire of pan 0, pan 3 that of pan 2, and even ones
        // get null. The left one of a pair must have been drawn already.
        if (row.Kind == PlaceKind.pan)
            FirePlace.Build(place, look, depth, scale, index % 2 == 1 ? holder.Child(Kitchen.PlaceName(file, row, index - 1))?.Get<FirePlace>() : null);
        if (row.Kind == PlaceKind.cup)
            HangIntoMachine(holder, place, row, look);
        MarkDevice(place, row, index);
        DrawCover(holder, place, row, index, look, at);
        return place;
    }

    // Side by side, unless the look's piece has them. A machine that refills has a clock.
    void DrawPortions(SceneObject place, PlaceRow row, int index, int depth)
    {
        const int most = 6;
        // Stands before the return below, so a piece with portions of its own still gets its
        // clock.
        if (row.refill != "" && place.Child("CountDown") is null)
            Place("pieces/machine-clock", place, "CountDown");
        if (place.Child(Kitchen.PortionsName) is not null)
            return;
        var (portions, food) = (new SceneObject(Kitchen.PortionsName, place), row.FoodOf(index));
        // Two rows of three: portion 4 is the middle one of the upper row, at x 0 and y 0.25. The
        // division by 3 is a whole-number one, which makes the rows.
        for (var portion = 0; portion < most; portion++)
            Picture(portions, $"Portion{portion + 1}", "art/food/" + file.FoodOf(food)?.LookOf(food), new(((portion % 3) - 1) * 0.4f, portion / 3 * 0.25f), table, depth + 1, 0.6f);
    }

    // Orders within a piece count from the place.
    static void Deepen(SceneObject piece, int depth)
    {
        var pictures = new List<SceneVisual>();
        // Hidden pictures are moved too, as they would otherwise lie at the wrong depth once
        // shown.
        piece.AllBelow(pictures, hidden: true);
        foreach (var picture in pictures.Where(picture => picture.Layer == table))
            picture.Order += depth;
    }

    /// <summary>One child for each level; the kitchen shows the player's.</summary>
    void DrawLevels(SceneObject place, PlaceRow row, int index, string look, int depth, float scale)
    {
        if (row.Kind == PlaceKind.cup && index > 0)
            return;   // one machine for all cups
        // A level without drawings gets no child.
        for (var level = 1; level <= 3; level++)
        {
            var parts = Looks.Parts(look, "draw", region, level).ToList();
            if (parts.Count == 0 && row.Kind == PlaceKind.slot)
                parts = Supply(look, level);
            // The inverse scale cancels that of the place: a cup at 0.66 has its pictures at about
            // 1.52, so they appear at full size. Props and cups are drawn one order behind their
            // place.
            Pictures(place, "Look" + level, parts, depth - (row.Kind is PlaceKind.prop or PlaceKind.cup ? 1 : 0))?.LocalScale = new(1 / scale, 1 / scale, 1);
        }
    }

    // Foods without a supply of their own lie in a bowl.
    List<Looks.Part> Supply(string look, int level)
    {
        // Painted falls back to the plain drawing, so the test below fails only when neither
        // picture exists.
        var own = Looks.Painted("food/" + look, region, level);
        return Assets.Has(own)
            ? [new(own, default, 1)]
            : [new(Looks.Painted("plate/bowl-wide", region, level), new(0, -0.2f), 0.9f), new("art/food/" + look["supply-".Length..], new(0, 0.1f), 0.9f)];
    }

    /// <summary>Glasses move with the machine that stands for their device, and each gets a spout of it.</summary>
    void HangIntoMachine(SceneObject holder, SceneObject cup, PlaceRow row, string look)
    {
        // The machine is the first place of the first prop row with the same device. Where it is
        // missing, not drawn yet or without its controller, the cup stays under the holder and
        // gets no spout.
        if (file.Rows.Find(other => other.Kind == PlaceKind.prop && other.device == row.device) is not { } machines
            || holder.Child(Kitchen.PlaceName(file, machines, 0))?.Get<DrinkInTurnAniCtrl>() is not { } machine)
            return;
        // From here the cup's LocalPosition counts from the machine. The outlet's position below
        // relies on that.
        cup.SetParent(machine.Object, keepWorld: true);
        var drink = file.FoodOf(row.fills)?.LookOf(row.fills) ?? "";
        cup.Get<DmProductContainer>()!.workAudioIndex = (int)Looks.Number(drink, "pour", -1);

        // Made by the first cup and shared by the others, whose outlets are numbered by what it
        // already holds.
        machine.AniGo ??= new("Outlets", machine.Object);
        var outlet = Place("pieces/kitchen/outlet", machine.AniGo, $"Outlet{machine.AniGo.Count + 1}");
        outlet.LocalPosition = cup.LocalPosition + new Vector3(Looks.Offset(look, "spout"), 0);
        var stream = outlet.GetBelow<SceneSprite>(hidden: true)!;   // before the empty glass, behind the drink that rises in it
        (stream.Sprite, stream.Order) = (Assets.Load<Sprite>($"art/drinks/{drink}-stream"), (cup.Get<SceneSprite>()!.Order * 10) + FoodTemplate.DrinkOrder);
        machine.ProductID = row.fills;
        // Ports and targets grow together, so the same index in both arrays means one glass and
        // its spout.
        machine.MachinePort = [.. machine.MachinePort, outlet];
        machine.SlotTarget = [.. machine.SlotTarget, cup];
    }

    /// <summary>Supplies, machines and the first plate of a row know what they are, and shine in the level that brings them.</summary>
    static void MarkDevice(SceneObject place, PlaceRow row, int index)
    {
        // Pans, cups and stocks are never marked. A plate row is marked once, at its first plate,
        // while each slot is marked because it stands for an ingredient of its own.
        var isMarked = row.Kind switch
        {
            PlaceKind.slot => true,
            PlaceKind.prop => row.device != 0 && row.count != "beyond",
            PlaceKind.plate => row.device != 0 && index == 0,
            _ => false,
        };
        if (!isMarked)
            return;
        // A piece may already have the component, which is then filled in and not doubled.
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
        // Each slot has a cover of its own, while any other row shares one, named after its first
        // place.
        var name = Kitchen.PlaceName(file, row, isSupply ? index : 0) + " cover";
        if (isSupply || index == 0)
        {
            var parts = Looks.Parts(look, "locked", region, 1).ToList();
            // The crate shrinks with the distance between slots: a step of 190 gives 0.95, 240 is
            // held at 1.15, and a row without a step gets 1.
            if (parts.Count == 0 && isSupply)
                parts = [.. Looks.Parcel("art/food/" + look["supply-".Length..], new(0, 0.08f), row.step is [var step, ..] ? Math.Min(1.15f, step / 200) : 1)];
            if (Pictures(holder, name, parts, DepthAt(at)) is { } cover)
            {
                cover.LocalPosition = new(at, 0);
                cover.Add<Cover>();
            }
        }
        // Runs for each place, not only the one that made the cover: three pans end up in the
        // Places of one cover. Without pictures there is no cover, and nothing is added.
        holder.Child(name)?.Get<Cover>()!.Places.Add(place);
    }

    /// <summary>Where a place takes taps: as its look says, else as usual for its kind.</summary>
    void DrawTapArea(SceneObject place, PlaceRow row, int index)
    {
        // Glasses are as wide as their step, so a step of 90 gives 0.9 and neighbours meet without
        // overlapping; Abs allows for rows that run leftwards. Slots follow their step only
        // between 2.1 and 2.9, and without a step get 2.1.
        var (middle, size) = Looks.Area(LookOf(row, index), "tap") is { } own && row.Kind != PlaceKind.cup ? own : row.Kind switch
        {
            PlaceKind.plate or PlaceKind.stock => (new(0, 0.3f), new(2.1f, 1.9f)),
            PlaceKind.prop when place.Child("Held") is not null => (new(0, 0.2f), new(2, 1.7f)),
            PlaceKind.pan => (default, new(2, 1.9f)),
            PlaceKind.cup => (new(0, 1.2f), new(MathF.Abs(row.step is [var step, ..] ? step / 100 : 1), 3)),
            PlaceKind.slot => (new(0, 0.7f), new(Math.Clamp(row.step is [var step, ..] ? step / 110 : 0, 2.1f, 2.9f), 1.8f)),
            _ => (new Vector2(0, 1.3f), new Vector2(3.2f, 3)),
        };
        // All of a drink machine counts for its first glass, which passes the tap on.
        if (row.Kind == PlaceKind.cup && index == 0 && place.Parent?.Get<DrinkInTurnAniCtrl>() is not null
            && Looks.Area(file.Rows.Find(other => other.Kind == PlaceKind.prop && other.device == row.device)!.look, "tap") is { } whole)
            (middle, size) = (whole.Middle - new Vector2(place.LocalPosition.X, place.LocalPosition.Y), whole.Size);
        // The areas are in the scene's units but the shape is scaled with its place, so both
        // values are divided first: 0.9 on a cup of scale 0.66 becomes about 1.36.
        var shape = place.Add<HitShape>();
        (shape.Size, shape.Offset) = (size / place.LocalScale.X, middle / place.LocalScale.X);
    }

    /// <summary>What the no-burn booster shows below the food.</summary>
    void BuildGlow(SceneObject holder, PlaceRow row)
    {
        // Each kind owns three objects in a row, one for each step: kind 1 has 3, 4 and 5. The row
        // must have a GlowKind of 0 or more, as -1 would point before the list.
        var first = 3 * row.GlowKind;
        // Fills the list up from wherever it ends, so rows may come in any order of kind and
        // several may share one.
        while (level.GlowPans.Count < first + 3)
            level.GlowPans.Add(new SceneObject("Glow" + level.GlowPans.Count, holder) { Shown = false });
        // Ten times the depth is the scale on which food is ordered too, so the mark lies just
        // above its place's base number.
        foreach (var (step, at) in row.Marks())
            Picture(level.GlowPans[first + step], "Mark", "art/kitchen/no-burn-glow", at, "DmProductLayer", (DepthAt(at) * 10) + 1, glowSize);
    }

    void BuildBin()
    {
        // Order 61 is one more than DepthAt can give, which keeps the bin in front of the places.
        var picture = Picture(scene, "TrashBin", "art/bins/shut", new(12.72f, -7.48f), table, 61, 0.7f);
        var bin = picture.Object.Add<TrashBinContrl>();
        // The controller gets the sprite component itself along with the three pictures for it;
        // the shut one is shown at first.
        bin.TrashSprite = picture;
        (bin.CloseSpr, bin.OpenSpr, bin.FullSpr) = (picture.Sprite, Assets.Load<Sprite>("art/bins/open"), Assets.Load<Sprite>("art/bins/full"));
    }
}

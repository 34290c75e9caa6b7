namespace Tobrellan.Game;

// What moves on a machine: a look names its parts by their roles, and wears clips that move those roles.
sealed partial class RestaurantScene
{
    const string foods = "DmProductLayer";

    /// <param name="Before">It lies before the food.</param>
    /// <param name="Rests">It is seen unless a clip says otherwise.</param>
    readonly record struct Role(string Name, bool Before, bool Rests);

    static readonly Role[] roles =
    [
        new("Flame", Before: false, Rests: false),
        new("Glow", Before: false, Rests: false),
        new("Filling", Before: false, Rests: true),
        new("Bubbles", Before: false, Rests: false),
        new("Tool", Before: true, Rests: true),
        new("Stream", Before: true, Rests: false),
        new("Lid", Before: true, Rests: true),
        new("Door", Before: true, Rests: false),
    ];

    /// <summary>The object that holds the body of a machine that moves; null for all else.</summary>
    SceneObject? DrawMotion(SceneObject place, PlaceRow row, int index, string look, int depth)
    {
        var pours = row.Kind == PlaceKind.cup && Looks.Has(look, "spout") && OutletMachineOf(place.Parent!, row) is null;
        if (Looks.Word(look, "moves", pours ? "tap" : "") is not { Length: > 0 } name || Looks.Clips(name) is not { } clips)
            return null;
        var size = Looks.Number(look, "k", 1);
        var scale = size / place.LocalScale.X;
        var body = new SceneObject("Body", new SceneObject("Motion", place) { LocalScale = new(scale, scale, 1) });
        body.Add<ClipPlayer>().File = clips;
        var motion = body.Add<MachineMotion>();
        motion.Food = new("Food", body);

        var parts = (row.Kind == PlaceKind.cup && index > 0 && Looks.ListsBody(look) ? [] : Looks.MovingParts(look)).ToDictionary(part => RoleName(part.Role), part => part.Part);
        if (pours)
            parts["Stream"] = new(file.LookOf(row.fills) + "-stream", Looks.Offset(look, "spout"), size);
        foreach (var role in roles.Concat(parts.Keys.Except(roles.Select(known => known.Name)).Select(own => new Role(own, Before: true, Rests: true))))
            DrawRole(body, role, parts.GetValueOrDefault(role.Name), size, pours && role.Name == "Stream" ? (depth * 10) + FoodTemplate.DrinkOrder : null, depth);
        Place("pieces/machine-steam", body, "Steam").LocalPosition = new(Looks.Offset(look, "steam") / size, 0);
        return body;
    }

    static string RoleName(string key) => char.ToUpperInvariant(key[0]) + key[1..];

    // Every role is there, also without a picture: the clips are shared.
    static void DrawRole(SceneObject body, Role role, Looks.Part part, float size, int? order, int depth)
    {
        var picture = Picture(body, role.Name, null, part.At / size, role.Before ? foods : table, order ?? (role.Before ? (depth * 10) + 9 : depth));
        picture.Object.LocalPosition += new Vector3(0, 0, -0.001f * body.Count);
        picture.Object.Shown = role.Rests;
        if (part.Drawing is not null)
            picture.Object.Add<LevelLook>().Drawing = part.Drawing;
    }

    /// <summary>A machine moves with its own work, else with that of its device's pans and cups.</summary>
    void Watch(PlaceRow row, SceneObject place)
    {
        if (place.Child(MachineMotion.Path)?.Get<MachineMotion>() is not { } motion)
            return;
        motion.Machine = place.Get<BaseProductManager>();
        motion.Place = row.Kind == PlaceKind.pan ? place.Get<DmProductContainer>() : null;
        motion.Watched = place.Get<DmProductContainer>() is { } own ? [own] :
        [
            .. file.Rows.Where(other => row.device != 0 && other.device == row.device && other.Kind is PlaceKind.pan or PlaceKind.cup)
                .SelectMany(other => placesOf[other]).Select(pan => pan.Get<DmProductContainer>()!),
        ];
    }

    static void Equip(MultipleNumContainerCtrl tray, PlaceRow row)
    {
        if (tray.DeviceID == 0)
            tray.DeviceID = row.device;
        if (tray.SlotDiceArr.Length > 0 || tray.Child(Kitchen.PortionsName) is not { } portions)
            return;
        tray.SlotDiceArr = [.. Enumerable.Range(0, portions.Count).Select(index => portions[index].Get<SceneSprite>()).OfType<SceneSprite>()];
    }

    /// <summary>A machine with a clock of its own shows it, and one that works with pictures gets those of its food.</summary>
    void Equip(BaseProductManager machine, string look)
    {
        var (place, scale) = (machine.Object, machine.Object.LocalScale.X);
        if (place.Child("CountDownNode") is null)
        {
            var node = new SceneObject("CountDownNode", place) { LocalPosition = new(Looks.Offset(look, "clock") / scale, 0), LocalScale = new(1 / scale) };
            Place("pieces/machine-clock", node, "CountDown");
        }
        if (machine is not SimpleProductSpriteManager { productSprite: null } oven)
            return;
        var (food, size) = (file.LookOf(oven.ingredientID), Looks.Number(look, "food", 1) / Looks.Number(look, "k", 1));
        var holder = place.Child(MachineMotion.Path + "/Food") ?? place;
        oven.productSprite = Picture(holder, "Product", null, default, foods, (place.Get<SceneSprite>()!.Order * 10) + 5, size);
        oven.workingSprites = Looks.Levels(food + "-raw");
        oven.doneSprites = Looks.Levels(food + "-grill") is { Length: > 0 } whole ? whole : Looks.Levels(food);
    }
}

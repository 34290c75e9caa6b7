/*
 * Turns a region number into a whole restaurant scene, following the kitchen file of that region.
 * Build first stores scene, region and file in fields, because the later steps read them, and then
 * adds the room, the level with its menu and guests, the places, the bin and the canvas. Places
 * are made in three passes over the rows: draw, Wire, Furnish. The dictionary placesOf carries the
 * drawn objects from the first pass to the others.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Builds the scene of a restaurant from its kitchen file: "GameScene1" is the bakery.</summary>
sealed partial class RestaurantScene : ITemplateBuilder
{
    const float seatHeight = -0.32f;
    const float door = 15.8f;

    static readonly float[] seats = [-9.7f, -3.55f, 2.6f, 8.75f];

    readonly Dictionary<PlaceRow, SceneObject[]> placesOf = [];

    SceneObject scene = null!;
    KitchenFile file = null!;
    Kitchen level = null!;
    int region;

    Looks Looks => file.Looks;

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        scene = template;
        region = int.Parse(values["region"]);
        file = KitchenFile.Of(region) ?? throw new ArgumentException($"restaurant {region} has no kitchen.xml");
        BuildRoom();
        BuildLevel();
        BuildPlaces();
        BuildBin();
        Place("pieces/level-canvas", scene, "UICanvas");
    }

    static SceneObject Place(string piece, SceneObject parent, string name)
    {
        // The rename touches a copy, so the loaded piece keeps its name for the next caller.
        var copy = Assets.Load<SceneObject>(piece)!.Copy(parent);
        copy.Name = name;
        return copy;
    }

    // Level, menu and guests

    void BuildLevel()
    {
        var manager = new SceneObject("GameManagerSlotObject", scene);
        // The kitchen file picks the class; one that does not derive from Kitchen makes this cast
        // throw.
        level = (Kitchen)new SceneObject("GameLogicManagerObj", manager).Add(file.Class!);
        level.InstanceShopType = (EShopType)region;
        level.Seats = [.. seats.Select(x => new GameSeatInfo { Position = new(x, seatHeight, 0) })];

        var menu = new SceneObject("ProductManagerObj", manager).Add<DmProductManager>();
        // Sorted by number, so the menu does not depend on the order of foods in the file.
        menu.Ingredients = [.. file.Foods.SelectMany(food => food.n).Order().Select(n => Assets.Load<SceneObject>($"kitchens/{region}/food-{n}")!)];
        level.ProductManager = menu;

        var guests = new SceneObject("CustomerManager", scene).Add<CustomerManager>();
        guests.CustomerPresentPositions = [new(-door, seatHeight, 0), new(door, seatHeight, 0)];
        guests.CustomerTemplates = [.. Cast()];
        guests.TipOffSet = guests.BigTipOffSet = new(-290, 130, 0);   // from the bubble to above the head
        guests.CurLogicManager = level;
        level.CusManager = guests;
    }

    // Twice as many as seats: a seat is free before its guest is out of the door.
    IEnumerable<SceneObject> Cast()
    {
        var city = file.room.Replace("-", " ");
        var all = System.Text.Json.Nodes.JsonNode.Parse(Assets.Load<string>("art/customer/cast.json")!)!.AsArray();
        // Index comes before Where, so Place stays the position in the full cast, special guests
        // included. Guest needs that number to find the customer's id.
        var guests = all.Index().Where(guest => (string?)guest.Item!["city"] != "Special guest")
            .Select(guest => (Look: (string)guest.Item!["id"]!, Place: guest.Index, Travels: guest.Item["staysHome"] is null, IsLocal: string.Equals((string)guest.Item["city"]!, city, StringComparison.OrdinalIgnoreCase))).ToList();
        var locals = guests.Where(guest => guest.IsLocal);
        var others = guests.Where(guest => !guest.IsLocal && guest.Travels).ToList();
        // Locals come first, then others in a scattered order that depends on the region, ten at
        // most with four seats. Steps of 7 alone would hit just two of 14 guests, so i * 7 / Count
        // shifts the row by one at each wrap: in region 1, i = 0 to 3 picks 5, 12, 6, 13. Other
        // counts can repeat a guest, which Distinct drops. With no others the range is empty and
        // nothing is divided by zero.
        return locals.Concat(Enumerable.Range(0, others.Count).Select(i => others[((i * 7) + (i * 7 / others.Count) + (region * 5)) % others.Count])).Distinct().Take((2 * seats.Length) + 2)
            .Select(guest => Guest(guest.Look, guest.Place));
    }

    static SceneObject Guest(string look, int place)
    {
        var guest = Assets.Load<SceneObject>("customers/" + look)!;
        // Written to the loaded object itself, not to a copy; without the table the id is 0.
        guest.Get<Customer>()!.CustomerId = CDManager.Data<CustomerSoundInfoTable>()?.GetCustomerIdOfCast(place) ?? 0;
        return guest;
    }

    // Places

    void BuildPlaces()
    {
        var holder = new SceneObject("Places", scene);
        foreach (var row in file.Rows)
        {
            // Each row is drawn before the first is wired, since BuildBottle looks up places of
            // another row.
            placesOf[row] = [.. row.Points.Select((at, index) => DrawPlace(holder, row, index, at))];
            if (row.GlowKind >= 0)
                BuildGlow(holder, row);
        }
        foreach (var row in file.Rows)
            Wire(row, placesOf[row]);
        foreach (var row in file.Rows)
            Furnish(row, placesOf[row]);
    }
}

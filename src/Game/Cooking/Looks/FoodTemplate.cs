/*
 * Builds the template of one food from the region and food number in its asset name. Build first
 * finds the kitchen file and the food's look, since the other methods read both from fields, then
 * adds the picture and the DmProduct that they fill. A food that cooks also gets its signs, clips
 * and next stage from MakeItCook; one that a machine merely gives or pours only gets that
 * machine's id. The parts that the file lists for the food are furnished last.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Makes the template of a food: "kitchens/1/food-3" is the cherry of the bakery.</summary>
sealed class FoodTemplate : ITemplateBuilder
{
    public const int DrinkOrder = 5;

    const int frontOrder = 8;
    const string layer = "DmProductLayer";

    KitchenFile file = null!;
    DmProduct food = null!;
    string look = "";

    /// <summary>
    /// Has the name of its type, so "Looks.X" in this class can reach both the members of this
    /// restaurant's looks and the static ones.
    /// </summary>
    Looks Looks => file.Looks;
    bool IsDrink => Looks.IsDrink(look);

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var (region, n) = (int.Parse(values["region"]), int.Parse(values["food"]));
        if (KitchenFile.Of(region) is not { } found || found.FoodOf(n) is not { } row)
            throw new ArgumentException($"kitchen {region} has no food {n}");
        (file, look) = (found, row.LookOf(n));

        var picture = template.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (Looks.Picture(look), layer, IsDrink ? DrinkOrder : Looks.Order(look));
        food = template.Add<DmProduct>();
        (food.IngredientGameID, food.order) = (n, picture.Order);
        // The look's "lands" must be a name in ProductSoundType, or Parse throws.
        food.sound = Enum.Parse<CommonDefine.Common.ProductSoundType>(Looks.Word(look, "lands", "PutBread"));
        GivePictures();
        AddFront();
        // A food whose fire pours "each" counts as not cooking here. In the other branch only the
        // first row that gives or fills it is tried: if that row's device is 0, OfDeviceID isn't
        // set, even if a later row would match.
        if (file.FireOf(n) is { pour: not "each" } pan)
            MakeItCook(pan, file.CooksInHalves(n));
        else if (file.Rows.Find(giver => giver.gives == n || giver.fills == n) is { device: not 0 } maker)
            food.OfDeviceID = TableId(maker.device);
        row.Parts.OnFood.Furnish(template, template);
    }

    void GivePictures()
    {
        // Levels gives three pictures, with the plain one standing in where a level has no trims,
        // or an empty array when there is no drawing.
        food.NormalSprites = Looks.Levels(look);
        food.CustomerSprites = Looks.Levels(look + "-bubble");
        food.OnGridironSprites = Looks.Levels(look + "-grill");
        food.OnTowerSprites = Looks.Levels(look + "-tower");
        food.FreshSprites = Either("-fresh", "-raw", "");
    }

    /// <summary>
    /// Takes the whole set of the first ending that has pictures and never mixes endings. "" stands
    /// for the plain look, and the result is empty when nothing is found.
    /// </summary>
    Sprite?[] Either(params string[] endings) => endings.Select(ending => Looks.Levels(look + ending)).FirstOrDefault(levels => levels.Length > 0, []);

    // The near half of a roll or a bowl lies before what comes into it.
    void AddFront()
    {
        if (Looks.Picture(look + "-front") is not { } front)
            return;
        var picture = new SceneObject("Front", food.Object).Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (front, layer, (int)Looks.Number(look + "-front", "z", frontOrder));
    }

    /// <summary>
    /// The region's share keeps equal device numbers of different restaurants apart.
    /// </summary>
    int TableId(int device) => MachineInfoTable.MachineCityMask + (file.region * MachineInfoTable.MachineSubMask) + device;

    void MakeItCook(PlaceRow pan, bool inHalves)
    {
        food.IsCanCountDown = true;
        food.DeviceID = food.OfDeviceID = TableId(pan.device);
        // A drink starts from its empty glass and other food from its raw picture; both fall back
        // to the plain look.
        food.WorkingSprites = Either(IsDrink ? "-empty" : "-raw", "");
        food.BurnedSprites = Either("-burnt", "");
        food.IsNeedChangeSide = inHalves;
        if (!IsDrink)   // a glass tells by itself how far it is
            AddClock(pan.look);
        // The pan's place is scaled by its "food" number, so the offset is divided by it: 0.4 on a
        // pan of 0.8 becomes 0.5 here and 0.4 again in the scene.
        if (pan.turn == "tap")
            AddSign("pieces/food-turn", "ChangeSide", pan.look).LocalPosition = new(Looks.Offset(pan.look, "clock") / Looks.Number(pan.look, "food", 1), 0);
        Assets.Load<SceneObject>("pieces/food-flash")!.Copy(food.Object).Name = "FlashPot";
        var shown = IsDrink && !Looks.Has(look, "clips") ? null : AddClips();
        // With clips the next stage hangs on the moving body and so goes along with it; otherwise
        // it hangs on the food itself.
        AddNextStage(shown ?? food.Object).RisesFrom = Looks.Number(look, "rises", 1);
    }

    /// <summary>Answers the object that the clips move. "none" keeps to the pictures.</summary>
    SceneObject? AddClips()
    {
        if (Looks.Clips(Looks.Word(look, "clips", "food")) is not { } clips)
            return null;
        var moving = food.productAni = new SceneObject("SPAni", food.Object) { Shown = false };
        moving.Add<ClipPlayer>().File = clips;
        // Starts switched off. FoodMotion turns it on in late frames while the food's own sprite
        // is off, and copies that sprite and its tint.
        var body = moving.Add<FoodMotion>().Body = new SceneObject("Body", moving).Add<SceneSprite>();
        (body.Layer, body.Order, body.Enabled) = (layer, food.order, false);
        return body.Object;
    }

    void AddClock(string panLook)
    {
        food.relativePos = new(Looks.Offset(panLook, "clock"), 0);
        food.WorkClockSpriteList = [Assets.Load<Sprite>("art/kitchen/clock"), Assets.Load<Sprite>("art/kitchen/clock-run")];
        food.BurnClockSpriteList = [Assets.Load<Sprite>("art/kitchen/clock"), Assets.Load<Sprite>("art/kitchen/clock-burn")];
        AddSign("pieces/food-clock", "CountDown", panLook);
    }

    // As large on every pan, however large its food is.
    SceneObject AddSign(string piece, string name, string panLook)
    {
        var sign = Assets.Load<SceneObject>(piece)!.Copy(food.Object);
        sign.Name = name;
        // Cancels the pan's scale: on a pan of 0.8 the sign grows by 1.25.
        sign.LocalScale /= Looks.Number(panLook, "food", 1);
        return sign;
    }

    // Drinks show as much of the full glass as has been poured.
    FoodStages AddNextStage(SceneObject shown)
    {
        var stages = food.Object.Add<FoodStages>();
        var holder = new SceneObject("Next", shown) { LocalPosition = new(0, 0, -0.01f) };
        var fullGlass = IsDrink ? Looks.Picture(look + "-full") : null;
        if (fullGlass is not null)
        {
            // The clip box is shifted down by this much and the drink inside it up by the same, so
            // both uses must change together.
            const float below = 0.12f;
            stages.Glass = holder.Add<Box>();
            (stages.Glass.Pivot, stages.Glass.Offset, stages.Glass.Size) = (new(0.5f, 0), new(0, -below), new(fullGlass.Size.X / 50, 0));
            // The part of the picture above its pivot, at 100 pixels to a unit: 120 pixels with
            // the pivot at 0.25 give 0.9. The box itself starts with height 0, so none of the
            // drink shows yet.
            stages.GlassHeight = (1 - fullGlass.Pivot.Y) * fullGlass.Size.Y / 100;
            holder.Add<ClipBox>();
            holder = new SceneObject("Drink", holder) { LocalPosition = new(0, below, 0) };
        }
        // For food other than drinks the sprite is still null here.
        stages.Next = holder.Add<SceneSprite>();
        (stages.Next.Sprite, stages.Next.Layer, stages.Next.Order, stages.Next.Enabled) = (fullGlass, layer, food.order, false);
        return stages;
    }
}

/*
 * Turns a region and a food number into a ready template: picture, DmProduct and, for food that
 * cooks, its working and burnt looks, flash, clock and next stage. Build looks up the kitchen's
 * row, fills the DmProduct first and then hands it to MakeItCook, which reads the sprite and order
 * back from it. Picture answers null for art that does not exist, and callers choose what to show
 * instead.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Makes the template of a food: "kitchens/1/food-3" is the cherry of the bakery.</summary>
sealed class FoodTemplate : ITemplateBuilder
{
    public const int DrinkOrder = 5;

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var (region, n) = (int.Parse(values["region"]), int.Parse(values["food"]));
        if (KitchenFile.Of(region) is not { } file || file.FoodOf(n) is not { } row)
            throw new ArgumentException($"kitchen {region} has no food {n}");
        var look = row.LookOf(n);
        var isDrink = Looks.IsDrink(look);
        // One picture per level, so level 1 is at index 0; a level without art stays null.
        Sprite?[] levels = [.. Enumerable.Range(1, 3).Select(level => Picture(Looks.Painted((isDrink ? "drinks/" : "food/") + look, region, level)))];
        var sprite = levels[0]!;

        var picture = template.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, "DmProductLayer", isDrink ? DrinkOrder : Looks.Order(look));
        var food = template.Add<DmProduct>();
        food.IngredientGameID = n;
        // The word must be a member of ProductSoundType, or Enum.Parse throws and no template
        // comes out.
        food.sound = Enum.Parse<CommonDefine.Common.ProductSoundType>(Looks.Word(look, "lands", "PutBread"));
        food.NormalSprites = levels;
        food.order = picture.Order;
        // Food without a fire row, or whose fire pours "each", skips this and keeps just the plain
        // picture and product.
        if (file.FireOf(n) is { pour: not "each" } pan)
            MakeItCook(food, look, pan, region, file.CooksInHalves(n));
        row.Parts.OnFood.Furnish(template, template);
    }

    static void MakeItCook(DmProduct food, string look, PlaceRow pan, int region, bool inHalves)
    {
        var (template, sprite, isDrink) = (food.Object, food.NormalSprites[0]!, Looks.IsDrink(look));
        food.IsCanCountDown = true;
        // Region 2, device 3 gives MachineCityMask + 2 * MachineSubMask + 3.
        food.DeviceID = MachineInfoTable.MachineCityMask + (region * MachineInfoTable.MachineSubMask) + pan.device;
        // Without art of its own the food keeps its level 1 picture while it works, and likewise
        // when burnt.
        food.WorkingSprites = Levels(Picture(isDrink ? "art/drinks/empty" : $"art/food/{look}-raw") ?? sprite);
        food.BurnedSprites = Levels(Picture($"art/burnt/{look}") ?? sprite);
        food.IsNeedChangeSide = inHalves;
        if (!isDrink)   // a glass tells by itself how far it is
            AddClock(food, pan.look);
        Assets.Load<SceneObject>("pieces/food-flash")!.Copy(template).Name = "FlashPot";
        AddNextStage(template, food.order, isDrink ? Picture($"art/drinks/{look}-full") : null).RisesFrom = Looks.Number(look, "rises", 1);
    }

    static void AddClock(DmProduct food, string panLook)
    {
        food.relativePos = new(Looks.Offset(panLook, "clock"), 0);
        food.WorkClockSpriteList = [Picture("art/kitchen/clock"), Picture("art/kitchen/clock-run")];
        food.BurnClockSpriteList = [Picture("art/kitchen/clock"), Picture("art/kitchen/clock-burn")];
        var clock = Assets.Load<SceneObject>("pieces/food-clock")!.Copy(food.Object);
        clock.Name = "CountDown";
        // Undoes the pan's food scale: at 0.8 the clock becomes 1.25 times as large.
        clock.LocalScale /= Looks.Number(panLook, "food", 1);
    }

    // Drinks show as much of the full glass as has been poured.
    static FoodStages AddNextStage(SceneObject template, int order, Sprite? fullGlass)
    {
        var stages = template.Add<FoodStages>();
        // The next stage shares layer and order with the food, so this small depth shift is what
        // sets them apart.
        var holder = new SceneObject("Next", template) { LocalPosition = new(0, 0, -0.01f) };
        if (fullGlass is not null)
        {
            // Starts with no height; the pivot at the bottom middle lets a growing height move the
            // top edge alone.
            stages.Glass = holder.Add<Box>();
            (stages.Glass.Pivot, stages.Glass.Offset, stages.Glass.Size) = (new(0.5f, 0), new(0, -0.12f), new(1.3f, 0));
            stages.GlassHeight = 1.45f;
            holder.Add<ClipBox>();
            // The picture goes on a child of the clipping object, not on that object itself.
            holder = new SceneObject("Drink", holder) { LocalPosition = new(0, 0.12f, 0) };
        }
        stages.Next = holder.Add<SceneSprite>();
        (stages.Next.Sprite, stages.Next.Layer, stages.Next.Order, stages.Next.Enabled) = (fullGlass, "DmProductLayer", order, false);
        return stages;
    }

    static Sprite? Picture(string path) => Assets.Has(path) ? Assets.Load<Sprite>(path) : null;

    static Sprite?[] Levels(Sprite sprite) => [sprite, sprite, sprite];
}

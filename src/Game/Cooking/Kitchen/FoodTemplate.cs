using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Makes the template of a food: "kitchens/1/food-3" is the cherry of the bakery.</summary>
sealed class FoodTemplate : ITemplateBuilder
{
    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var (region, n) = (int.Parse(values["region"]), int.Parse(values["food"]));
        if (KitchenFile.Of(region) is not { } file || file.FoodOf(n) is not { } row)
            throw new ArgumentException($"kitchen {region} has no food {n}");
        var look = row.LookOf(n);
        var isDrink = Looks.Knows(look);
        var sprite = Picture(isDrink ? $"art/drinks/{look}" : $"art/food/{look}")!;

        var picture = template.Add<SceneSprite>();
        (picture.Sprite, picture.Layer, picture.Order) = (sprite, "DmProductLayer", isDrink ? 5 : Looks.Order(look));
        var food = template.Add<DmProduct>();
        food.IngredientGameID = n;
        food.sound = CommonDefine.Common.ProductSoundType.PutBread;
        food.NormalSprites = Levels(sprite);
        food.order = picture.Order;
        if (file.FireOf(n) is not { } pan)
            return;

        food.IsCanCountDown = true;
        food.DeviceID = MachineInfoTable.MachineCityMask + (region * MachineInfoTable.MachineSubMask) + pan.device;
        food.WorkingSprites = Levels(Picture(isDrink ? "art/drinks/empty" : $"art/food/{look}-raw") ?? sprite);
        food.BurnedSprites = Levels(Picture($"art/burnt/{look}") ?? sprite);
        food.IsNeedChangeSide = pan.turn != "";
        food.relativePos = new(isDrink ? new Vector2(0.3f, 0.9f) : Looks.Offset(pan.look, "clock"), 0);
        food.WorkClockSpriteList = [Picture("art/kitchen/clock"), Picture("art/kitchen/clock-run")];
        food.BurnClockSpriteList = [Picture("art/kitchen/clock"), Picture("art/kitchen/clock-burn")];
        Assets.Load<SceneObject>("pieces/food-clock")!.Copy(template).Name = "CountDown";
        Assets.Load<SceneObject>("pieces/food-flash")!.Copy(template).Name = "FlashPot";
        AddNextStage(template, picture.Order, isDrink ? Picture($"art/drinks/{look}-full") : null);
    }

    // Drinks show as much of the full glass as has been poured.
    static void AddNextStage(SceneObject template, int order, Sprite? fullGlass)
    {
        var stages = template.Add<FoodStages>();
        var holder = new SceneObject("Next", template) { LocalPosition = new(0, 0, -0.01f) };
        if (fullGlass is not null)
        {
            stages.Glass = holder.Add<Box>();
            (stages.Glass.Pivot, stages.Glass.Offset, stages.Glass.Size) = (new(0.5f, 0), new(0, -0.12f), new(1.3f, 0));
            stages.GlassHeight = 1.45f;
            holder.Add<ClipBox>();
            holder = new SceneObject("Drink", holder) { LocalPosition = new(0, 0.12f, 0) };
        }
        stages.Next = holder.Add<SceneSprite>();
        (stages.Next.Sprite, stages.Next.Layer, stages.Next.Order, stages.Next.Enabled) = (fullGlass, "DmProductLayer", order, false);
    }

    static Sprite? Picture(string path) => Assets.Has(path) ? Assets.Load<Sprite>(path) : null;

    static Sprite?[] Levels(Sprite sprite) => [sprite, sprite, sprite];
}

/*
 * Sets the heights of the layers when a burger or hot dog changes. Pile picks the kind from the
 * lowest food and reads the level of its meat, then PileBurger or PileHotdog places the layers by
 * how many there are and which toppings they include. The code takes child n of the dish to be
 * food n of the list, so both must keep the same order.
 */
namespace Tobrellan.Game;

// How high burgers and hot dogs pile up. The lid is the first picture within the first thing on the plate.
public partial class SnackGameLogicManager
{
    const int bun = 1, hotdog = 5;
    const int caterpillar = 3000408, lettuce = 3000403, cheese = 3000404;

    public override void Pile(SceneObject dish, List<int> foods)
    {
        // The last two digits tell the bread: 3000405 % 100 is 5, a hot dog. An empty list gives
        // 0, which is neither bread, so nothing moves.
        var below = foods.Count == 0 ? 0 : foods[0] % 100;
        if (below is not (bun or hotdog))
            return;
        // The meat's number follows its bread's: 1 + 1 = 2 and 5 + 1 = 6. Bread alone has no meat
        // to measure, so its level stays 0.
        var level = dish.Count < 2 ? 0 : PlayerRuntimeData.PlayerIngredientLevel(LevelRegion, below + 1);
        if (below == bun)
            PileBurger(dish, foods, level);
        else
            PileHotdog(dish, foods, level);
    }

    static void PileBurger(SceneObject dish, List<int> foods, int level)
    {
        var knownLevel = level is 1 or 2 or 3;
        // Not found is -1 and becomes 0. As index 0 is the bread, 0 can stand for no lettuce
        // below.
        var atLettuce = Math.Max(0, foods.LastIndexOf(lettuce));
        switch (dish.Count)
        {
            case 1:
                Lift(Lid(dish), -0.5f);
                break;
            case 2:
                if (knownLevel)
                    Lift(Lid(dish), -0.35f);
                Lift(Layer(dish, 1), 0);
                break;
            case 3:
                if (knownLevel)
                    Lift(Lid(dish), -0.2f);
                Lift(Layer(dish, 1), 0);
                // The third layer lies lower when it is not lettuce.
                Lift(Layer(dish, 2), atLettuce == 0 ? -0.15f : 0);
                break;
            case 4:
                Lift(Lid(dish), 0);
                Lift(Layer(dish, atLettuce), 0);
                Lift(Layer(dish, Math.Max(0, foods.LastIndexOf(cheese))), 0);
                Lift(Layer(dish, 1), 0);
                break;
        }
    }

    static void PileHotdog(SceneObject dish, List<int> foods, int level)
    {
        var isBig = level == 3;
        // The heights depend on the meat's level, so a filled hot dog of unknown level is left as
        // it lies. Bread alone passes.
        if (dish.Count > 1 && level is not (1 or 2 or 3))
            return;
        var atCaterpillar = Math.Max(0, foods.IndexOf(caterpillar));
        switch (dish.Count)
        {
            case 1:
                Lift(Lid(dish), -0.4f);
                break;
            case 2:
                Lift(Lid(dish), isBig ? -0.089f : -0.172f);
                Lift(Layer(dish, 1), isBig ? -0.304f : -0.399f);
                break;
            // This guarded case must stand before the plain one, which would take three layers of
            // either sort.
            case 3 when foods.Contains(caterpillar):
                Lift(Lid(dish), isBig ? 0.061f : -0.006f);
                Lift(Layer(dish, 2), isBig ? -0.129f : -0.196f);
                Lift(Layer(dish, 1), isBig ? -0.311f : -0.378f);
                break;
            case 3:
                Lift(Lid(dish), isBig ? -0.055f : -0.162f);
                Lift(Layer(dish, 2), -0.5f);
                Lift(Layer(dish, 1), isBig ? -0.278f : -0.385f);
                break;
            case 4:
                Lift(Lid(dish), isBig ? 0.067f : -0.011f);
                Lift(Layer(dish, atCaterpillar), isBig ? -0.131f : -0.209f);
                Lift(Layer(dish, 1), isBig ? -0.307f : -0.385f);
                // The two toppings share places 2 and 3: with the caterpillar at 2 the other is at
                // 3, otherwise at 2.
                Lift(Layer(dish, atCaterpillar == 2 ? 3 : 2), -0.535f);
                break;
        }
    }

    /// <summary>
    /// The counts are checked first, so a dish without pictures gives null, which Lift ignores.
    /// </summary>
    static SceneObject? Lid(SceneObject dish) => dish.Count > 0 && dish[0].Count > 0 ? dish[0][0] : null;
    static SceneObject? Layer(SceneObject dish, int index) => index < dish.Count ? dish[index] : null;

    static void Lift(SceneObject? thing, float height)
    {
        if (thing is not null)
            thing.LocalPosition = new(0, height, 0);
    }
}

namespace Tobrellan.Game;

// What lies over what, and how high a burger piles up.
public partial class IngredientGroup
{
    static readonly List<SceneSprite> pictures = [];

    /// <summary>All pictures here, good until the next call.</summary>
    List<SceneSprite> Pictures()
    {
        pictures.Clear();
        Object.AllBelow(pictures, hidden: true);
        return pictures;
    }

    public void ReCheckSortOrder(int Offset)
    {
        foreach (var picture in Pictures())
            picture.Order += Offset * 10;
    }

    public void SortOrder()
    {
        var picture = NewIngredint?.Get<SceneSprite>();
        switch (PlayerRuntimeData.LevelRegion)
        {
            case 1 when LiesOnCakePan:
                if (Pictures() is [var cake, ..])
                    cake.Order = (SortingOrder / 10) + 10;
                return;
            // Cheesecakes have orders beyond their ten: lifted again, one would cover its berries.
            case 3 when Object.Parent?.Get<DmTouch.TouchResponser>()?.TObjType == DmTouch.ETouchObjectType.ET_SeaFood_CheeseCakeSlot:
                picture?.Order += SortingOrder;
                return;
            case 7 when Object.Parent?.Parent?.Parent?.Get<AfternoonTeaTower>() is not null:
                foreach (var each in Pictures())
                    each.Order += each.Order / 10 == SortingOrder / 100 ? 0 : SortingOrder / 10;
                return;
            case 10 when IngredientId is 3001006 or 3001003:
                if (picture is not null)
                    picture.Order += Object.GetAbove<SceneSprite>()?.Order ?? 0;
                return;
        }
        foreach (var each in Pictures())
            each.Order += each.Order / 10 == SortingOrder / 10 ? 0 : SortingOrder;
    }

    bool LiesOnCakePan =>
        laid is [{ IngredientGameID: 1 }, ..]
        && Object.Parent?.Name is "apparatus_tableware_cooked_1" or "apparatus_tableware_cooked_2" or "apparatus_tableware_cooked_3" or "apparatus_tableware_cooked_4";

    // Burgers and hot dogs of the snack bar. "Lid" is the first picture within the first thing on the plate.

    const int bun = 1, hotdog = 5, caterpillar = 3000408, lettuce = 3000403, cheese = 3000404;

    public void SetPosition(bool IsMenu)
    {
        if (IngredientIDs.Count == 0 || Foods.GetIngredientRegion(IngredientIDs[0]) != 4)
            return;
        IsYangChong = IngredientIDs.Contains(caterpillar);
        var below = Foods.GetIngredientSunID(IngredientIDs[0]);
        if (below is not (bun or hotdog))
            return;
        var level = Object.Count < 2 ? 0 : PlayerRuntimeData.PlayerIngredientLevel(4, below + 1);
        if (below == bun)
            PileBurger(level);
        else
            PileHotdog(level);
    }

    void PileBurger(int level)
    {
        var knownLevel = level is 1 or 2 or 3;
        var atLettuce = Math.Max(0, IngredientIDs.LastIndexOf(lettuce));
        switch (Object.Count)
        {
            case 1:
                Lift(Lid, -0.5f);
                break;
            case 2:
                if (knownLevel)
                    Lift(Lid, -0.35f);
                Lift(Layer(1), 0);
                break;
            case 3:
                if (knownLevel)
                    Lift(Lid, -0.2f);
                Lift(Layer(1), 0);
                Lift(Layer(2), atLettuce == 0 ? -0.15f : 0);
                break;
            case 4:
                Lift(Lid, 0);
                Lift(Layer(atLettuce), 0);
                Lift(Layer(Math.Max(0, IngredientIDs.LastIndexOf(cheese))), 0);
                Lift(Layer(1), 0);
                break;
        }
    }

    void PileHotdog(int level)
    {
        var isBig = level == 3;
        if (Object.Count > 1 && level is not (1 or 2 or 3))
            return;
        var atCaterpillar = Math.Max(0, IngredientIDs.IndexOf(caterpillar));
        switch (Object.Count)
        {
            case 1:
                Lift(Lid, -0.4f);
                break;
            case 2:
                Lift(Lid, isBig ? -0.089f : -0.172f);
                Lift(Layer(1), isBig ? -0.304f : -0.399f);
                break;
            case 3 when IsYangChong:
                Lift(Lid, isBig ? 0.061f : -0.006f);
                Lift(Layer(2), isBig ? -0.129f : -0.196f);
                Lift(Layer(1), isBig ? -0.311f : -0.378f);
                break;
            case 3:
                Lift(Lid, isBig ? -0.055f : -0.162f);
                Lift(Layer(2), -0.5f);
                Lift(Layer(1), isBig ? -0.278f : -0.385f);
                break;
            case 4:
                Lift(Lid, isBig ? 0.067f : -0.011f);
                Lift(Layer(atCaterpillar), isBig ? -0.131f : -0.209f);
                Lift(Layer(1), isBig ? -0.307f : -0.385f);
                Lift(Layer(atCaterpillar == 2 ? 3 : 2), -0.535f);
                break;
        }
    }

    SceneObject? Lid => Object.Count > 0 && Object[0].Count > 0 ? Object[0][0] : null;
    SceneObject? Layer(int index) => index < Object.Count ? Object[index] : null;

    static void Lift(SceneObject? thing, float height)
    {
        if (thing is not null)
            thing.LocalPosition = new(0, height, 0);
    }

    /// <summary>Puts a sheet of paper under the food.</summary>
    public SceneObject LayPaper(SceneObject template, string? layer = null)
    {
        var paper = template.Copy(Object);
        paper.Position = Object.Position;
        paper.Angles = Vector3.Zero;
        if (layer is not null && paper.Get<SceneSprite>() is { } picture)
            picture.Layer = layer;
        return paper;
    }
}

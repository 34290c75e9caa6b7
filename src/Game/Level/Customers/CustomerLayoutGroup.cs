/*
 * CheckChildCount gathers the icons still shown, finds a place for each and has ChangeIngredPos
 * move them. Places come from the icons' heights if any are known, otherwise from the fixed list
 * for one, two or three. With isInit set the icons jump to their places and get their drawing
 * order; after that they slide.
 */
namespace Tobrellan.Game;

/// <summary>Places the icons of an order below each other; when one is ticked off, the rest slide together.</summary>
public class CustomerLayoutGroup : Component
{
    public List<SceneObject> IngredientGroupList = [];
    public Vector2[] singlePos = [new(1, -1.6f)];
    public Vector2[] doublePos = [new(1, -0.82f), new(1, -2.38f)];
    public Vector2[] treblePos = [new(1, -0.12f), new(1, -1.6f), new(1, -3.08f)];
    public Vector2[] newtreblePos => treblePos;   // of the later restaurants
    public bool isInit = true;   // the next layout does not slide

    /// <summary>Of each icon, where they are not all alike.</summary>
    public readonly Dictionary<SceneObject, float> Heights = [];

    public void CheckChildCount(bool init)
    {
        isInit = init;
        IngredientGroupList.Clear();
        // A tower's icon gets a name that contains this text too, so it is counted.
        for (var place = 0; place < Object.Count; place++)
            if (Object[place] is { Shown: true, Box: not null } icon && icon.Name.Contains("IngredientGroup"))
                IngredientGroupList.Add(icon);
        // Without icons, or with more than three and no heights, nothing is moved.
        var positions = IngredientGroupList.Count switch
        {
            > 0 when Heights.Count > 0 => ByHeights(),
            1 => singlePos,
            2 => doublePos,
            3 => treblePos,
            _ => null,
        };
        if (positions is null)
            Log.Info("Custom Complete");
        else
            ChangeIngredPos(IngredientGroupList.Count, positions);
    }

    Vector2[] ByHeights()
    {
        var heights = IngredientGroupList.ConvertAll(Heights.GetValueOrDefault);
        // Centres the stack around singlePos[0], each place being an icon's middle: heights 2 and
        // 1 give offsets of 0.5 and -1.
        return [.. heights.Select((height, place) => singlePos[0] + new Vector2(0, ((heights.Sum() - height) / 2) - heights.Take(place).Sum()))];
    }

    public void ChangeIngredPos(int count, Vector2[] v2)
    {
        for (var place = 0; place < count; place++)
        {
            var icon = IngredientGroupList[place];
            if (isInit)
            {
                icon.Box!.AnchorLow = icon.Box.AnchorHigh = new(0, 1);
                icon.Box.Offset = v2[place];
            }
            else
            {
                icon.OffsetTo(v2[place], 0.2);
            }
        }
        if (!isInit)
            return;
        isInit = false;
        ChangeLayoutSpriteOrder();
    }

    public void ChangeLayoutSpriteOrder()
    {
        var sprites = new List<SceneSprite>();
        for (var place = 0; place < IngredientGroupList.Count; place++)
        {
            sprites.Clear();
            IngredientGroupList[place].AllBelow(sprites);
            // Adds to the order the sprites have, so it must run once per set of icons: the second
            // gets 10 more, the third 20.
            foreach (var sprite in sprites)
                sprite.Order += place * 10;
        }
    }
}

/*
 * Keeps the pictures of a plate in the drawing orders of its place, hidden ones included, and lays
 * paper with the food. AddIngredient2GroupDic calls SetPosition and then SortOrder after each new
 * food.
 */
namespace Tobrellan.Game;

// What lies over what.
public partial class IngredientGroup
{
    /// <summary>
    /// Shared by all plates, so a call to Pictures on any of them inside a loop over this list
    /// would break that loop.
    /// </summary>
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
        // Pictures at or above the base stay, so repeated calls do not lift them again: on base
        // 50, order 3 becomes 53 and remains 53.
        foreach (var each in Pictures())
            each.Order += each.Order >= SortingOrder ? 0 : SortingOrder;
    }

    public void SetPosition(bool IsMenu) => (GameLogicManager.InScene as Kitchen)?.Pile(Object, IngredientIDs);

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

using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Where dishes get onto a belt: it makes their holders and keeps them until a carrier comes.</summary>
public sealed class RotaryCtr : Component
{
    public readonly List<SceneObject> ingredientGroupList = [];   // who waits, the next one first
    public SceneObject[] containerList = [];   // a holder to copy for each line
    public SceneObject containerPos = null!;

    public SceneObject? GetIngredient()
    {
        if (ingredientGroupList is not [var first, ..])
            return null;
        ingredientGroupList.RemoveAt(0);
        return first;
    }

    public SceneObject CreatContainer(int line)
    {
        var holder = containerList[line - 1].Copy(containerPos);
        holder.Shown = true;
        addProductIntoListOnHead(holder);
        return holder;
    }

    public void addProductIntoListOnHead(SceneObject holder) => Keep(holder, 0);
    public void addProductIntoListOnTail(SceneObject holder) => Keep(holder, ingredientGroupList.Count);
    public int GetingredientGroupListCount() => ingredientGroupList.Count;

    void Keep(SceneObject holder, int turn)
    {
        ingredientGroupList.Insert(turn, holder);
        holder.SetParent(containerPos, keepWorld: false);
        holder.LocalPosition = Vector3.Zero;
    }

    /// <summary>The table's foods of a whole dish; none for what is not on the menu.</summary>
    public static List<int> GetContainerDishList(DmProductContainer productContainer) =>
        productContainer.GetIngredientGroupID() is not 0 and var dish ? CDManager.Data<DishInfoTable>().GetComponentIngredient(dish) : [];
}

/*
 * Finds an item's offset through byItem, which is empty until MakeDirectory has run; a
 * displacement of 25 and -10 comes out as 2.5 and -1.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class NewIngredientInfoTable : ConfigTable<NewIngredientInfo>
{
    readonly Dictionary<int, NewIngredientInfo> byItem = [];

    public List<NewIngredientInfo> NewIngredientInfo { get => Rows; set => Rows = value; }

    public override void MakeDirectory()
    {
        // Emptied first, or a second call would meet its own rows as repeats.
        byItem.Clear();
        Index(byItem, Rows, row => row.IngredientsID, Repeats.KeepFirstAndLog);
    }

    /// <summary>Of a machine or an ingredient.</summary>
    public Vector2 GetDisplacement(int ID) => Get(byItem, ID, row => row.displacement is [var x, var y, ..] ? new Vector2(x, y) / 10 : default, default);
}

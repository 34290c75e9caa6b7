namespace Tobrellan.Game.ConfigureTable;

/// <summary>Where the "new" animation stands beside a machine or an ingredient.</summary>
public sealed class NewIngredientInfo
{
    public int id { get; set; }
    public int IngredientsID { get; set; }   // of a machine or an ingredient
    public List<int> displacement { get; set; } = [];   // x y, tenths of a unit
}

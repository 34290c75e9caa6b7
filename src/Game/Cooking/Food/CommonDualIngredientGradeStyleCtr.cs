namespace Tobrellan.Game;

/// <summary>Pictures of food that changes with the levels of two ingredients.</summary>
public partial class CommonDualIngredientGradeStyleCtr : Component;

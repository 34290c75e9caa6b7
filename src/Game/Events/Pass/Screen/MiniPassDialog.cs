namespace Tobrellan.Game;

/// <summary>The short season between two others: half as many stages, and a last box that fills at half the points.</summary>
public sealed class MiniPassDialog : BattlePassDialog;

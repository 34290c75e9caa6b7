namespace Tobrellan.Game;

/// <summary>A stage with one ticket: of the short seasons.</summary>
public sealed class BattlePassRewardItem : PassRow;

namespace Tobrellan.Game;

/// <summary>A stage with a golden and a silver ticket.</summary>
public sealed class BattlePassRewardItemNew : PassRow;

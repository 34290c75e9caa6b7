namespace Tobrellan.Game;

/// <summary>A row of rainbow rush's board.</summary>
public sealed class RainbowRushRankItem : ContestRow;

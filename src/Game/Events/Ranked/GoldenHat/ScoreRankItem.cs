namespace Tobrellan.Game;

/// <summary>A row of the golden hat's board.</summary>
public sealed class ScoreRankItem : ContestRow;

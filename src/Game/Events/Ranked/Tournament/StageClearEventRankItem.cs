namespace Tobrellan.Game;

/// <summary>A row of the tournament's board.</summary>
public sealed class StageClearEventRankItem : ContestRow;

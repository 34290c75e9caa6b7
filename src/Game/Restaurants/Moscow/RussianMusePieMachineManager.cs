namespace Tobrellan.Game;

/// <summary>The pie table of Moscow.</summary>
public class RussianMusePieMachineManager : PieTable;

/*
 * Inherits all its work from PieTable and adds nothing to it.
 */
namespace Tobrellan.Game;

public class UniRussianMusePieMachineManager : PieTable;

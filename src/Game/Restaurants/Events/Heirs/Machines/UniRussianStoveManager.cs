/*
 * Has no code besides what it inherits from WoodStove.
 */
namespace Tobrellan.Game;

public class UniRussianStoveManager : WoodStove;

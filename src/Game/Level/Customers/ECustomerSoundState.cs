/*
 * Names the moments for customer sounds; numbering starts at 1, so the default value matches none.
 */
namespace Tobrellan.Game;

public enum ECustomerSoundState
{
    EnterScene = 1,
    SatisfyingDishes = 2,
    AngryLeave = 3,
}

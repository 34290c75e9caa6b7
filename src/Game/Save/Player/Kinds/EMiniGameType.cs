/*
 * Tells the mini-games apart; an unset value is EMGT_SlotMachine, 0.
 */
namespace Tobrellan.Game;

public enum EMiniGameType
{
    EMGT_SlotMachine,
    EMGT_DollMachine,
}

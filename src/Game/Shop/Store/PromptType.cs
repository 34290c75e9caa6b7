/*
 * Selects PromptPanel's texts and what its button does.
 */
namespace Tobrellan.Game;

public enum PromptType
{
    NotEnoughCoins,
    NotEnoughDiamonds,
}

/*
 * Numbers the currencies from 1, so a default 0 names neither.
 */
namespace Tobrellan.Game;

public enum ECurrencyType
{
    CT_Gold = 1,
    CT_Diamon = 2,
}

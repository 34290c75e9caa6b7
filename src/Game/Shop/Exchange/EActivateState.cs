/*
 * Names the states of a city's exchange, which the save holds as integers, so the order must stay.
 */
namespace Tobrellan.Game.ExchangeLastCityGold;

public enum EActivateState
{
    AS_Inactive,
    AS_Using,
    AS_Activated,
    AS_Skip,
    AS_None,
}

/*
 * Names the phases among which CurrentStatus chooses for this player.
 */
namespace Tobrellan.Game;

public enum FruitRunActivityStatus
{
    None,
    IsAcitve,
    IsPending,
    SettlementNotReward,
    IsCanGetReward,
    IsJustShow,
}

/*
 * Names the stages a ranked event can be in for one player.
 */
namespace Tobrellan.Game;

public enum EventActivityStatus
{
    None,
    NoQualify,
    IsMissTheEvent,
    isWaitRegister,
    IsAcitve,
    IsPending,
    SettlementNotReward,
    IsCanGetReward,
    IsJustShow,
}

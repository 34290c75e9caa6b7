using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// Some things are owned once and for all, or serve only while something runs.
public static partial class PropManager
{
    const int DiamondsForOwned = 50;

    /// <summary>A prize that the player has for good already becomes diamonds.</summary>
    public static Goods NewOrDiamonds(Goods prize) => IsOfUse(prize.Id) ? prize : new((int)ConfigureTable.EProp.EP_PropDiamonds, DiamondsForOwned);

    /// <summary>One more of it would bring the player something now.</summary>
    public static bool IsOfUse(int propId) => Boosters.GetType(propId) switch
    {
        pass => BattlePassActivity.Instance.CanUseTicket(propId == silverPass ? SeasonTicketType.SILVER : SeasonTicketType.GOLDEN),
        noAds => !PlayerRuntimeData.SeesNoForcedAds,
        var kind => !ConfigureTable.BoosterInfoTable.IsOwnedOnce(kind) || !HaveProp(propId),
    };
}

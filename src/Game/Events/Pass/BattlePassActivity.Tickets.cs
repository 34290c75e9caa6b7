using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Tickets, and the hours of double points for who is short of diamonds.
public partial class BattlePassActivity
{
    public const int WinDoubleLockDiamons = 40;

    public virtual bool GetBattlePassDataTicksState(NewBattlePassState purchaseState) => PlayerRuntimeData.GetBattlePassDataTicksState(purchaseState);
    public NewBattlePassState GetNewBattlePassDataTicksState() => PlayerRuntimeData.GetNewBattlePassDataTicksState();
    public bool CheckActivatedMaxEnergy() => CheckIfActivityNotTimeOut() && GetBattlePassDataTicksState(NewBattlePassState.PurchaseAll);

    /// <summary>The season runs, and the player lacks this ticket. Seasons with a single one call it golden.</summary>
    public bool CanUseTicket(SeasonTicketType ticket) => CheckIfActivityNotTimeOut()
        && !GetBattlePassDataTicksState(ticket == SeasonTicketType.GOLDEN ? NewBattlePassState.PurchaseGolden : NewBattlePassState.PurchaseSilver);

    public bool BuyBattlePassTicks() => Buy(SeasonTicketType.GOLDEN, PlayerRuntimeData.BuyBattlePassTicks);
    public bool BuyBattlePassGolden() => Buy(SeasonTicketType.GOLDEN, PlayerRuntimeData.BuyBattlePassGoldenTicks);
    public bool BuyBattlePassSilver() => Buy(SeasonTicketType.SILVER, PlayerRuntimeData.BuyBattlePassSilverTicks);

    bool Buy(SeasonTicketType ticket, Func<bool> record)
    {
        UpdateUserAvatarFrame(ticket);
        PlayerRuntimeData.SpeedUpAllRestaurantSlot();
        var isRecorded = record();
        NotifyBattlePassCanGetReward();
        return isRecorded;
    }

    /// <summary>Tells the server of a ticket. With its answer comes the season's frame.</summary>
    public void UpdateUserAvatarFrame(SeasonTicketType ticketType)
    {
        if (!CheckIfActivityNotTimeOut())
            return;   // there is no frame to give, and the player keeps his own
        var frame = Frame;
        ServerApi.PurchaseSeasonTicket(new()
        {
            userId = Global.FBPFmanager.GetLocalPlayFabID(),
            eventId = (int)currentType,
            eventName = $"{currentType}",
            ticketType = (int)ticketType,
            avatarFrame = (int)currentType,
        }, _ => PlayerRuntimeData.SetPlayerPersonalAvatarFrameId(frame), static problem => Log.Info($"The server did not hear of the ticket: {problem.ErrorMessage}"));
    }

    // Double points

    public TimeSpan GetWinDoubleLeftTime() => PlayerRuntimeData.GetWinDoubleLeftTime() - Global.GetServerTimeUtc();

    /// <summary>After a lost level.</summary>
    public void CheckWinDouble()
    {
        if (CheckIfNotTimeOut() && !PlayerRuntimeData.CheckWinDoubleState() && PlayerRuntimeData.PlayerDiamons() < WinDoubleLockDiamons
            && !PropManager.IsUseSuperHeart && !PropManager.CheckPlayerHaveReTryProp() && !CheckIsCanOpenTripleScore())
            PlayerRuntimeData.CheckActiveWinDouble();
    }
}

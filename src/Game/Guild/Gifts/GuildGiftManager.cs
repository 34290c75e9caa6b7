/*
 * Decides whether the gift offer runs and opens its panel. Purchases and end time are kept in
 * PlayerRuntimeData, and the status is worked out from them, the guild gate and the server's clock
 * on each read, so no step has to switch the offer off.
 */
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildGift;

/// <summary>For a day after each tournament, members can buy packs that bring something to everybody in their guild.</summary>
public class GuildGiftManager : GuildGiftDefine
{
    /// <summary>
    /// With two purchases and ten seconds left the offer is Active; a third purchase, or the end of
    /// the time, makes it None.
    /// </summary>
    public ActivityStatus ActivityStatus =>
        GuildGate.IsOpen && PlayerRuntimeData.GetGuildGiftActivityPurchaseAmount() < ActivityPurchaseAmount && SecondsLeft > 0 ? ActivityStatus.Active : ActivityStatus.None;

    /// <summary>
    /// Falls below zero once the end has passed.
    /// </summary>
    public double SecondsLeft => PlayerRuntimeData.GetGuildGiftActivityEndTimestamp() - Global.GetServerUTcTimeStamp();

    public void MainPanelOpen(GuildGiftMode mode) => UIManager.OpenPanel("GuildGiftPanel", new UIParam().SetSingParam("Mode", mode));

    /// <summary>After a purchase.</summary>
    public void ActivityRelatedRefresh()
    {
        ActivityPanelNew.OnMap?.GuildGiftSetup();
        // Only an open guild panel that is on its chat page is refreshed.
        if (UIManager.GetExistencePanelByName<GuildMainPanel>("GuildMainPanel") is { IsOpened: true } guild && guild.GetMark() == GuildPanelMark.Chat)
            guild.Refresh();
    }

    [DebugCommand("Guild gift packs: sell them for a day")]
    public static void Try()
    {
        // The reset comes first so that it cannot wipe the new end time.
        PlayerRuntimeData.ResetGuildGiftData();
        PlayerRuntimeData.SetGuildGiftActivityEndTimestamp(Global.GetServerUTcTimeStamp() + ActivtyDuration);
        ActivityPanelNew.OnMap?.GuildGiftSetup();
    }
}

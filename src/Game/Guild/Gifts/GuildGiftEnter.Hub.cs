namespace Tobrellan.Game.GuildGift;

// What the rest of the game knows of the packs.
public partial class GuildGiftEnter
{
    public static readonly HubEntry Entry = new(HubEntries.GuildGifts, static () => IsDue, static () => GuildGiftManager.Instance.SecondsLeft, static () => GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Purchase));
}

/*
 * Plays one purchase from the hub to the reward. The steps build on each other, and each Expect
 * reads what the step before it left behind, so their order matters.
 */
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildGift;

/// <summary>A pack is chosen, bought and taken out.</summary>
public sealed class GuildGiftStage : Stage
{
    static int Bought => PlayerRuntimeData.GetGuildGiftActivityPurchaseAmount();

    protected override void Play()
    {
        Step("look at the packs", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            GuildTournamentStand.JoinGuild(Run);
            GuildGiftManager.Try();
            Seconds(1);
            Tap(HubEntries.GuildGifts);
            Seconds(2);
        });
        // Nothing is tapped in the list yet: of 0, 1 and 2 the panel starts with 1.
        Expect("in the middle", () => Get<GuildGiftPanel>().purchaseName, GuildGiftProduct.guild_pack10);
        Step("go on to the largest", () =>
        {
            Tap("GuildGiftPanel/BG/List/Arrows/Right_Image");
            Seconds(1);
        });
        Expect("in the middle", () => Get<GuildGiftPanel>().purchaseName, GuildGiftProduct.guild_pack20);
        Step("buy it", () =>
        {
            Tap("GuildGiftPanel/BG/Purchase/Purchase_Button");
            StoreStand.Answer(Run);
            // OnBought lets the reveal wait for an open receipt, so the receipt comes before the
            // tap on the reward.
            StoreStand.ReadReceipt(Run);
            Seconds(1.6);
        });
        // OnBought counts only in Purchase mode.
        Expect("bought", () => Bought, 1);
        Step("take it", () =>
        {
            Tap("GuildGiftPanel/Reward");
            Seconds(2);
        });
        Expect("still in the middle", () => Get<GuildGiftPanel>().purchaseName, GuildGiftProduct.guild_pack20);
    }
}

namespace Tobrellan.Game.GuildGift;

/// <summary>The packs. Their names are those of the store's products.</summary>
public enum GuildGiftProduct
{
    guild_pack5 = 0,
    guild_pack10 = 1,
    guild_pack20 = 2,
}

namespace Tobrellan.Game.GuildGift;

public enum GuildGiftMode
{
    /// <summary>The offer after a tournament: three packs, as often as it allows.</summary>
    Purchase,

    /// <summary>Who was given something may give something back: the smallest pack, at any time.</summary>
    Repurchase,
}

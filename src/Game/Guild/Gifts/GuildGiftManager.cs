namespace Tobrellan.Game.GuildGift;

[Pending]
public partial class GuildGiftManager : GuildGiftDefine
{
    /// <summary>Of the offer, while it has a pack to sell.</summary>
    public double SecondsLeft => 0;
}

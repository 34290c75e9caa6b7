namespace Tobrellan.Game.GuildGift;

[Pending]
public partial class GuildGiftManager : Singleton<GuildGiftManager>
{
    /// <summary>Of the offer, while it has a pack to sell.</summary>
    public double SecondsLeft => 0;
}

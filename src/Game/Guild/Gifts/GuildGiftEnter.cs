namespace Tobrellan.Game.GuildGift;

/// <summary>The button of the packs in the hub. It goes with the last one that may be bought.</summary>
public partial class GuildGiftEnter : Component
{
    public static bool IsDue => GuildGiftManager.Instance.ActivityStatus == ActivityStatus.Active;

    public void Init() => Setup();
    public void Setup() => ActivityPanelNew.OnMap?.GuildGiftSetup();
}

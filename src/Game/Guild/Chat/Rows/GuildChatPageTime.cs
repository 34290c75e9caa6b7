using System.Globalization;

namespace Tobrellan.Game.GuildSystem;

/// <summary>When the messages below it were sent, as the player's computer writes dates.</summary>
public class GuildChatPageTime : GuildChatPageBase
{
    public Label timeTxt = null!;

    public override void OnRefresh() =>
        timeTxt.Text = DateTime.UnixEpoch.AddSeconds(chatAttribute!.SendTimestamp).Add(Clock.ZoneOffset).ToString("g", CultureInfo.InstalledUICulture);
}

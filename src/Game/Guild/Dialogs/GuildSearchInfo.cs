using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild that was found.</summary>
public class GuildSearchInfo : GuildInfoRow
{
    public void Refresh(GuildInfoAttribute info) => ShowGuild(info);

    // The results come back when the guild has been looked at.
    protected override void View()
    {
        var messages = MessageManager.Instance;
        messages.DispatchMessage(Common.GuildSearchPanel, "OnShut");
        base.View();
        messages.DispatchMessage<Action>(Common.GuildViewPanel, "CloseAction", static () => MessageManager.Instance.DispatchMessage(Common.GuildSearchPanel, "OnOpen"));
    }
}

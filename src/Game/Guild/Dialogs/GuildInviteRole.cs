/*
 * Shows one player in the invitation list and lets a click mark or unmark him. Refresh binds the
 * row to a data object; Choose flips isSelect in that same object and then sends "Select" to the
 * invite panel.
 */
using static Tobrellan.Game.GuildSystem.GuildInvitePanel;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A player whom the leader may invite.</summary>
public class GuildInviteRole : GuildPlayerRow
{
    // From the template
    public SceneObject selectImg = null!;
    public Button Window = null!;

    GuildInviteData? inviteData;

    public override void OnCreate() => Window.Click.Add(Choose);

    public void Refresh(GuildInviteData data)
    {
        inviteData = data;
        selectImg.Shown = data.isSelect;
        ShowPlayer(data.role);
    }

    void Choose()
    {
        if (inviteData is null)
            return;
        VoiceManager.PlayTouch(true);
        // The choice is kept in the data, not in the row, so a later Refresh with the same object
        // shows it again.
        selectImg.Shown = inviteData.isSelect = !inviteData.isSelect;
        MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildInvitePanel, "Select");
    }
}

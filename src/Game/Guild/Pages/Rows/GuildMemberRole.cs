/*
 * Shows a guild member and lets the leader slide the row aside to reach the remove button. Refresh
 * fills the row and closes it; taps on the body then open or close it through Slide. While it is
 * open, the Watch routine checks the selection each frame and closes the row once the player
 * selects something else. Removal itself is left to the member page, which is sent a message.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A member of the player's guild. The leader slides the row aside to remove somebody.</summary>
public class GuildMemberRole : GuildPlayerRow
{
    const float OpenX = -160, SlideSeconds = 0.25f;

    // From the template
    public GuildRankMark Rank = null!;
    public Image Ground = null!;
    public SceneObject headLeadImg = null!, headOnlineImg = null!;
    public Label loginTxt = null!, helpTxt = null!;
    public Button buttonConfirmBtn = null!;   // the whole body
    public Button buttonKickoutBtn = null!;   // behind it

    GuildPlayerAttribute? dataRole;
    Routine? buttonConfrimCor;
    bool buttonIsConfirm;
    /// <summary>
    /// Worked out in Refresh only, so a change of the player's rank shows after the next filling.
    /// </summary>
    bool canRemove;

    public override void OnCreate()
    {
        buttonConfirmBtn.Click.Add(Button_ConfirmButtonListener);
        buttonKickoutBtn.Click.Add(Button_KickoutButtonListener);
    }

    public void Refresh(GuildPlayerAttribute role, int index, string? ownerID)
    {
        dataRole = role;
        var isOwn = role.UID == OwnId;
        // The player counts as online whatever the data says, so his own row has no last login.
        var isOnline = isOwn || role.Online == 1;
        Ground.Sprite = Assets.Load<Sprite>(isOwn ? "art/contest/row-own" : "art/contest/row-plain");
        Rank.Show(index);
        ShowPlayer(role);
        (headLeadImg.Shown, headOnlineImg.Shown, loginTxt.Object.Shown) = (role.UID == ownerID, isOnline, !isOnline);
        if (!isOnline)
            loginTxt.Text = GuildManager.Instance.GetLastTime(role.LastLoginTimestamp);
        helpTxt.Text = $"{role.Helps}";
        canRemove = !isOwn && GuildManager.Instance.DataGuild.PlayerStatus == GuildPlayerStatus.Leader;
        Rest();
    }

    /// <summary>
    /// A row that is hidden while open would otherwise come back open.
    /// </summary>
    public override void OnHide() => Rest();

    // A row that was filled anew is closed, whoever it showed before.
    void Rest()
    {
        StopWatching();
        buttonIsConfirm = false;
        // Stopped before the body is put back, or a running slide would go on moving it.
        Tweens.Kill(buttonConfirmBtn.Object);
        buttonConfirmBtn.Object.Box!.Offset = Vector2.Zero;
        buttonKickoutBtn.Object.Shown = false;
    }

    void Button_ConfirmButtonListener()
    {
        // Each tap turns the state round, so a second one closes the row.
        if (canRemove && !Common.OpenCommNetErrorDialog())
            Slide(!buttonIsConfirm);
    }

    void Slide(bool isOpen)
    {
        // Ends the earlier watcher first, so that no more than one runs for a row.
        StopWatching();
        buttonIsConfirm = isOpen;
        var body = buttonConfirmBtn.Object;
        Tweens.Kill(body);
        body.OffsetXTo(isOpen ? OpenX : 0, SlideSeconds);
        buttonKickoutBtn.Object.Shown = isOpen;
        if (isOpen)
            buttonConfrimCor = Run(Watch());
    }

    // It closes when the player turns to something else.
    IEnumerator<Wait> Watch()
    {
        // The remove button counts as well, since selecting it must not close the row under the
        // player's tap.
        while (UiInput.Selected == buttonConfirmBtn.Object || UiInput.Selected == buttonKickoutBtn.Object)
            yield return Wait.Frame;
        // Cleared before Slide, which calls StopWatching and would otherwise stop the very routine
        // that is running.
        buttonConfrimCor = null;
        Slide(false);
    }

    void StopWatching()
    {
        if (buttonConfrimCor is not null)
            Stop(buttonConfrimCor);
        buttonConfrimCor = null;
    }

    void Button_KickoutButtonListener()
    {
        // Passes on the player from the last Refresh; before any filling there is nobody to
        // remove.
        if (dataRole is not null)
            MessageManager.Instance.DispatchMessage(nameof(GuildMemberPage), "Kickout", dataRole);
    }
}

/*
 * Runs the guild button: a click opens the guild's main panel when the feature is unlocked, and
 * otherwise toggles the bubble. The routine in guildUnlockCor serves as the bubble's state, null
 * meaning that none is waiting. The routine opens the bubble, waits for the selection to change
 * and shuts it again. FindGuildParts must come before RefreshGuildButton, which hides the bubble
 * and sets the warning.
 */
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game;

// The guild's button. Before guilds are open it tells in a bubble when they will be.
public partial class MenuPanel
{
    const int GuildFunc = 13;

    public Label? guildUnlockTxt;
    public Fader? guildUnlockCan;
    public SceneObject? guildWarningTra;
    Routine? guildUnlockCor;

    void FindGuildParts()
    {
        guildUnlockTxt = GuildBtn?.Object.FindComponentInPath<Label>("Unlock_Image/Unlock_Text");
        guildUnlockCan = GuildBtn?.Object.FindComponentInPath<Fader>("Unlock_Image");
        guildWarningTra = GuildBtn?.Child("Warning_Tra");
    }

    void RefreshGuildButton()
    {
        Show(GuildBtn, GuildManager.Instance.allowGuildSystemStart);
        Show(guildUnlockCan, false);
        GuildWarningRefresh();
    }

    /// <summary>The player was put out of the guild.</summary>
    public void GuildWarningRefresh() => Show(guildWarningTra, GuildManager.Instance.DataGuild.playerBeKickedOut);

    public void GuildButtonClick()
    {
        VoiceManager.PlayTouch(true);
        if (UnOpenFuncManager.IsUnlock(GuildFunc, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel(1)) == EUnOpenState.Normal)
        {
            GuildManager.Instance.MainPanelOpen(GuildPanelMark.Default);
        }
        else if (guildUnlockCor is null)
        {
            guildUnlockCor = Run(ShowGuildBubble());
        }
        else
        {
            // A stopped routine doesn't reach its last lines, so the field is cleared and the
            // bubble shut here.
            Stop(guildUnlockCor);
            guildUnlockCor = null;
            ShutGuildBubble();
        }
    }

    IEnumerator<Wait> ShowGuildBubble()
    {
        // Remembers what is selected at the start; selecting anything else, or nothing, shuts the
        // bubble.
        var selected = UiInput.Selected;
        OpenGuildBubble();
        do
            yield return Wait.Frame;
        while (UiInput.Selected == selected);
        ShutGuildBubble();
        guildUnlockCor = null;
    }

    void OpenGuildBubble()
    {
        if (guildUnlockCan is not { } bubble)
            return;
        // Ends a closing animation still under way, whose last step would hide the bubble just
        // opened.
        StopBubble(bubble);
        bubble.Alpha = 0;
        bubble.Object.LocalScale = new Vector3(0, 0, 1);
        bubble.Object.Shown = true;
        // The text is laid out before the bubble around it, so that the bubble can take its size
        // from the new text.
        if (guildUnlockTxt is { } text)
            Layout.Now(text.Object);
        Layout.Now(bubble.Object);
        bubble.ScaleTo(1, 0.2);
        bubble.FadeTo(1, 0.15);
    }

    void ShutGuildBubble()
    {
        if (guildUnlockCan is not { } bubble)
            return;
        StopBubble(bubble);
        // The fade starts 0.05 s late and lasts 0.1 s, so it ends together with the 0.15 s shrink,
        // after which the object is hidden.
        bubble.FadeTo(0, 0.1).Delay(0.05);
        bubble.ScaleTo(new Vector3(0, 0, 1), 0.15).OnDone(() => bubble.Object.Shown = false);
    }

    static void StopBubble(Fader bubble)
    {
        Tweens.Kill(bubble);
        Tweens.Kill(bubble.Object);
    }
}

/*
 * Handles two pieces of news: another player has joined, or this player is no longer in the guild.
 * Expulsion is kept in DataGuild.PlayerBeKickedOut, which stays set until the player confirms the
 * notice or the data is reset. PlayerLeaveExecute sets it and, if the guild panel is open, leads
 * to LeavePanels, which closes the dialogs, shows the notice and fetches the guild again.
 * LeaveReload then brings the confirmation and the fetch together, in whichever order they end.
 * Nothing is shown while a tutorial runs; AfterLesson puts it off.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

// Somebody has come, or the player himself was put out
public partial class GuildManager
{
    const int NoticeTitle = 200164, NoticeText = 200872, NoticeConfirm = 200231;
    const float ReloadDelay = 0.5f;

    static readonly string[] dialogs =
        [Common.GuildEditPanel, Common.GuildViewPanel, Common.GuildLogoPanel, Common.GuildInvitePanel, Common.GuildSearchPanel, Common.GuildConfirmPanel, Common.GuildTournamentIntroduce];

    /// <summary>The chat link says that the player is no longer in the guild.</summary>
    public void PlayerLeaveExecute()
    {
        // Set before the panel is looked for, so that without one the red dots still go out and a
        // later PlayerLeaveNotify has something to tell.
        DataGuild.PlayerBeKickedOut = true;
        if (OpenedPanel is null)
            return;
        // An open reward panel is given the cleanup as its callback, instead of having the other
        // panels closed at once.
        if (UIManager.GetExistencePanelByName<WinBase>(Common.GuildTournamentReward) is { IsOpened: true })
            MessageManager.Instance.DispatchMessage<Action>(Common.GuildTournamentReward, "Callback", LeavePanels);
        else
            AfterLesson(LeavePanels);
    }

    /// <summary>Tells it, once the player is not being taught.</summary>
    public void PlayerLeaveNotify(Action? confirmAct)
    {
        if (DataGuild.PlayerBeKickedOut)
            AfterLesson(() => ShowLeaveNotice(confirmAct));
    }

    /// <summary>The save knew a guild, the server no longer does.</summary>
    public void PlayerLeaveInspect(int beforeGID)
    {
        // -1 means no guild. A save with guild 12 and no guild data now sets the flag, while a
        // save with -1 does not. Showing the notice is left to PlayerLeaveNotify.
        if (beforeGID != -1 && DataGuild.DataGuild is null)
            DataGuild.PlayerBeKickedOut = true;
    }

    /// <summary>Another player has joined: the list of members is out of date.</summary>
    public void PlayerJoinExecute()
    {
        if (OpenedPanel is null)
            return;
        if (DataGuild.DataGuild is not { } guild)
        {
            Log.Info("A player joined a guild that is not known here");
            return;
        }
        DataMember.OnLoading(false, []);
        // The values are set before OnSuccess, because pages waiting for it build from them. A
        // failed fetch ends in OnSuccess too, so that the list does not stay in its loading state.
        ViewGuild(guild.GID, (info, members) =>
        {
            DataGuild.SetValue(info);
            DataMember.SetValue(members);
            DataMember.OnSuccess();
            MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Refresh");
        }, _ => DataMember.OnSuccess());
    }

    void LeavePanels()
    {
        foreach (var name in dialogs)
            CloseDialog(name);
        var reload = new LeaveReload();
        // Only the fetch waits for the delay. The notice below does not, so the player may confirm
        // before the fetch has even begun.
        CDoTween.Common.delayCall(ReloadDelay, () => ServerMainDataAcquisition(false,
        [
            new() { Type = DataLoadingParameterType.Success, Key = "GuildManager_PlayerLeaveExecute", Callback = () => reload.End(true) },
            new() { Type = DataLoadingParameterType.Failure, Key = "GuildManager_PlayerLeaveExecute", Callback = () => reload.End(false) },
        ]), "GuildManager_PlayerLeaveExecute");
        PlayerLeaveNotify(reload.Confirm);
    }

    void ShowLeaveNotice(Action? confirmAct)
    {
        UIManager.OpenPanel(Common.GuildConfirmPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildConfirmPanel, "Setup", new GuildConfirmPanel.GuildConfirmPanel_Data
        {
            titleTxt = Text(NoticeTitle),
            ContentTxt = Text(NoticeText),
            cancelTxt = "",
            confirmTxt = Text(NoticeConfirm),
            confirmAct = Confirm,
            closeAct = Confirm,
        });

        // Serves both the confirm and the close button. The flag lets confirmAct run once only,
        // and it is cleared before the menu is told, since the red dots stay dark while it is set.
        void Confirm()
        {
            UIManager.ClosePanel(Common.GuildConfirmPanel);
            if (!DataGuild.PlayerBeKickedOut)
                return;
            DataGuild.PlayerBeKickedOut = false;
            confirmAct?.Invoke();
            MessageManager.Instance.DispatchMessage(Common.MenuPanel, "GuildButtonRed");
        }
    }

    static void CloseDialog(string name)
    {
        if (UIManager.GetExistencePanelByName<WinBase>(name) is not { IsOpened: true } dialog)
            return;
        // A dialog that is open but not active is sent a message instead of being closed directly.
        if (dialog.IsActive)
            dialog.Close();
        else
            MessageManager.Instance.DispatchMessage(name, "OnClose");
    }

    static void AfterLesson(Action action)
    {
        if (BeginnerGuideManager.IsTutorialOpening)
            BeginnerGuideManager.Instance.AddToTutorialEndCb(action);
        else
            action();
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    /// <summary>The player confirms, and the guild is fetched anew: whichever ends last shows what is left of the panel.</summary>
    sealed class LeaveReload
    {
        /// <summary>
        /// Null while the fetch is still running, then whether it succeeded.
        /// </summary>
        bool? hasCome;
        bool isConfirmed;

        public void End(bool success)
        {
            hasCome = success;
            // The busy dialog is opened by Confirm alone, so without a confirmation there is none
            // to close.
            if (isConfirmed)
                UIManager.ClosePanel(Busy);
            ShowRest();
        }

        public void Confirm()
        {
            isConfirmed = true;
            if (hasCome is null)
                UIManager.OpenPanel(Busy);
            ShowRest();
        }

        void ShowRest()
        {
            // The first of the two to end returns here and the second goes on. If the player
            // confirms first, the busy dialog bridges the wait until End; if the fetch ends first,
            // Confirm goes straight through.
            if (!isConfirmed || hasCome is not { } success)
                return;
            if (success)
                MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup");
            else
                UIManager.ClosePanel(Common.GuildMainPanel);
        }
    }
}

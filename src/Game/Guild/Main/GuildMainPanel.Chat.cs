/*
 * Links the chat page with the rest of the game. Jumps and messages pass through OpenedChat and
 * are dropped while the chat is out of sight, whereas the emoji calls reach the page regardless.
 * SetupChat runs when the tabs are built anew, OpenChat each time the tab turns on.
 */
namespace Tobrellan.Game.GuildSystem;

// What others reach of the pages
public partial class GuildMainPanel
{
    const int Online = 200506;

    public Label chatTgeOnlineTxt = null!;

    GuildChatPage? OpenedChat => TabOf(GuildPanelMark.Chat).IsOpen ? chatPage : null;

    /// <summary>
    /// DataMarkCurrent keeps the last tab after closing, hence the question whether the panel is
    /// open.
    /// </summary>
    public GuildPanelMark GetMark() => IsOpened ? DataMarkCurrent : GuildPanelMark.Default;
    public bool GetSignPageState() => guildSignTge.IsOn;

    // Only while the chat is on the screen
    public void ChatJump(GuildChatPage.ChatMark mark) => OpenedChat?.MarkJump(mark);
    public void ChatReceive(GuildChatAttributeBase? value) => OpenedChat?.MessageRefresh(value);
    public void ChatChatCollectionReceive(GuildChatAttributeBase? value) => OpenedChat?.MessageCollectionReceive(value);
    public void ChatChatCollectionRemove(GuildChatAttributeBase? value) => OpenedChat?.MessageCollectionRemove(value);

    public void ChatEmojiSend() => chatPage.EmojiSend();
    public void ChatEmojiMark(int group) => chatPage.Emoji_MarkRefresh(group);

    void SetupChat()
    {
        Chat_OnlineRefresh();
        chatPage.Init();
        Guild.ServerHeartDataAcquisition(false, null);
        chatPage.Setup();
    }

    void OpenChat()
    {
        chatPage.Refresh();
        (Guild.DataChat.RedpointNewHelpRequest, Guild.DataChat.RedpointNewUserMessage) = (false, false);
    }

    void Chat_OnlineRefresh()
    {
        var members = Guild.DataMember.DataMember ?? [];
        // The player counts as online whatever his entry says: 3 others online among 10 members
        // give 4/10.
        var online = members.Count(static member => member.Online == 1 || member.UID == OwnId);
        chatTgeOnlineTxt.Text = $"{LanguageManager.Instance.GetText(Online)}{online}/{members.Count}";
    }
}

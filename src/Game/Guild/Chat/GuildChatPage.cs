namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildChatPage : Component
{
    public enum ChatMark { Chat = 0, Collection = 1 }

    public void Init() { }
    public void Setup() { }
    public void Refresh() { }
    public void Close() { }
    public void MarkJump(ChatMark mark) { }
    public void MessageRefresh(GuildChatAttributeBase? value) { }
    public void MessageCollectionReceive(GuildChatAttributeBase? value) { }
    public void MessageCollectionRemove(GuildChatAttributeBase? value) { }
    public void EmojiSend() { }
    public void Emoji_MarkRefresh(int group) { }
}

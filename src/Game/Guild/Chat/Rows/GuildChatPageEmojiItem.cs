/*
 * Shows one emoji of the choice and sends it when tapped. Refresh can give the item another emoji
 * at any time, so Send reads the current one at the tap. The message goes to the chat without
 * waiting for the server's answer.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

/// <summary>An emoji to choose. A tap sends it.</summary>
public class GuildChatPageEmojiItem : Component
{
    // From the template
    public Image emojiImg = null!;
    public Button Self = null!;

    public bool isInit;
    public GuildEmojiInfo? data;

    public void Refresh(GuildEmojiInfo attribute)
    {
        // The click is added once only, or a reused item would send its emoji several times for
        // one tap.
        if (!isInit)
        {
            isInit = true;
            Self.Click.Add(Send);
        }
        data = attribute;
        emojiImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(string.Format(GuildDefine.Chat_User_Message_Emoji_Image, attribute.path));
    }

    void Send()
    {
        if (data is not { path: var emoji })
            return;
        var message = GuildChatPage.OwnMessage<GuildChatAttributeUserMessageEmoji>(GuildChatAttributeContentType.User_Message_Emoji_Player);
        message.emoji = emoji;
        // Success gives the message its id from the server, and failure takes the same message
        // back.
        GuildManager.Instance.ServerChatMessageEmojiSend(emoji, id => message.MID = id, _ => GuildChatPage.TakeBack(message));
        GuildChatPage.Say(message);
        if (UIManager.GetExistencePanelByName<GuildMainPanel>(nameof(GuildMainPanel)) is { IsOpened: true } panel)
            panel.ChatEmojiSend();
    }
}

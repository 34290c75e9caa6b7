/*
 * Walks through the guild's chat in steps that must run in this order. The first step opens the
 * panel and keeps its page for all later ones, and the second fills the chat that the list is then
 * moved through.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>The guild's chat with every kind of message, its emojis, and the hearts to collect.</summary>
public sealed class GuildChatStage : Stage
{
    GuildChatPage page = null!;

    protected override void Play()
    {
        Step("open the chat", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            GuildChatStand.Enter(Run);
            page = GuildChatStand.Panel.chatPage;
            Seconds(1);
        });
        Step("hear everything there is to say", () =>
        {
            GuildChatStand.Fill(GuildChatStand.Everything());
            Seconds(1);
        });
        for (var place = 4; place < 20; place += 4)
        {
            // A for loop has one variable for all its rounds, so each step captures its own copy:
            // 4, 8, 12 and 16.
            var row = place;
            Step($"read from message {row}", () =>
            {
                page.listPageScr.GoTo(row);
                Seconds(1);
            });
        }
        Step("choose an emoji", () =>
        {
            page.EmojiOpen();
            Seconds(1);
        });
        Step("see the hearts", () =>
        {
            page.EmojiClose();
            page.MarkJump(GuildChatPage.ChatMark.Collection);
            Seconds(1);
        });
    }
}

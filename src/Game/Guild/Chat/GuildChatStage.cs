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
            GuildChatStand.Fill(GuildChatStand.Everything());
            var canvas = World.Tagged("UICanvas")!.Child("Top")!;
            var room = new SceneObject("Room", canvas);
            room.Add<Box>().Fill();
            room.Add<Image>().Sprite = Assets.Load<Sprite>("art/guild/back");
            page = Assets.Load<SceneObject>("pieces/guild-chat-page")!.Copy(room).Get<GuildChatPage>()!;
            page.Init();
            page.Setup();
            page.Refresh();
            Seconds(1);
        });
        for (var place = 4; place < 20; place += 4)
        {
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

/*
 * Shows the sender and the emoji that the message names, as picture and as moving clip.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>An emoji, alive.</summary>
public class GuildChatPageEmoji : GuildChatPageBase
{
    const string Unknown = "emoji_000";
    const float NameWidth = 250, Height = 330, WithTips = 430;

    // From the template
    public SceneObject tipsTra = null!;
    public Image emojiImg = null!;
    public ClipPlayer Moves = null!;

    public GuildChatAttributeUserMessageEmoji? data;

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeUserMessageEmoji>();
        if (data is null)
            return;
        ShowSender(NameWidth);
        // Null when the message names no emoji, has signs that a path may not contain, or has no
        // such picture. The row then shows emoji_000 with the hint, and is 430 high instead of
        // 330.
        var picture = Picture(GuildDefine.Chat_User_Message_Emoji_Image, data.emoji);
        emojiImg.Sprite = picture ?? Picture(GuildDefine.Chat_User_Message_Emoji_Image, Unknown);
        tipsTra.Shown = picture is null;
        Object.Box!.Height = picture is null ? WithTips : Height;
        Moves.Play(picture is null ? Unknown : data.emoji!);
    }
}

namespace Tobrellan.Game.GuildSystem;

/// <summary>What a member has written, in a bubble as large as the words.</summary>
public class GuildChatPageMessage : GuildChatPageBase
{
    const float Widest = 1000, LeastName = 250, Line = 54, More = 3;

    // From the template
    public Box contentTra = null!, Bubble = null!;
    public Label messageTxt = null!;
    public Vector2 Padding;     // of the words in the bubble
    public float AboveBubble;   // room for the name
    public float Least;         // height, for the sender's picture

    public GuildChatAttributeUserMessageText? messageAttribute;

    public override void OnRefresh()
    {
        messageAttribute = Read<GuildChatAttributeUserMessageText>();
        if (messageAttribute is null)
            return;
        messageTxt.Text = (messageAttribute.text ?? "").ReplaceLineEndings(" ");
        var width = messageTxt.PreferredWidth;
        messageTxt.Wrap = width >= Widest;
        var size = new Vector2(MathF.Min(width, Widest), Line);
        messageTxt.Box.Size = size;
        if (messageTxt.Wrap)
            size.Y = MathF.Max(messageTxt.PreferredHeight, Line) + More;
        messageTxt.Box.Size = size;
        Bubble.Size = size + 2 * Padding;
        ShowSender(MathF.Max(size.X, LeastName));
        contentTra.Height = MathF.Max(AboveBubble + Bubble.Height, Least);
        Object.Box!.Height = contentTra.Height;
    }
}

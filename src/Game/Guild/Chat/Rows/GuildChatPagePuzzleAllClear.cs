/*
 * Fills the notice that a member has finished the puzzle, with a sentence and a picture that both
 * follow from the message's eventType. It carries no gift: IsOwn is fixed to true, which keeps the
 * inherited HasGift false.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has finished the whole puzzle.</summary>
public class GuildChatPagePuzzleAllClear : GuildChatPageNotice
{
    const int HasFinished = 403327;

    // From the template
    public Label _introduceTxt = null!;

    public GuildChatAttributeSystemMessagePuzzleActivity? _data;

    protected override bool IsOwn => true;

    public override void OnRefresh()
    {
        _data = Read<GuildChatAttributeSystemMessagePuzzleActivity>();
        if (_data is null)
            return;
        ShowSender();
        // An unreadable eventType leaves puzzle at the enum's zero value, and the title is looked
        // up with that. A title of -1 means there is none and puts empty text into the sentence.
        _ = Enum.TryParse<PuzzleActivityManager.PuzzleEventType>(_data.eventType, out var puzzle);
        var title = PuzzleActivityManager.Instance.GetPuzzleActivityTitleKeyID(puzzle);
        _introduceTxt.Text = Text(HasFinished, NameInText(), title == -1 ? "" : Text(title));
        ShowBack(Picture(GuildDefine.Chat_System_Message_PuzzleAllClear_Back, _data.eventType));
    }
}

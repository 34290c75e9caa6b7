/*
 * Names the member who has finished a map, and the map with its picture.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has finished an event map.</summary>
public class GuildChatPageMapComplete : GuildChatPageMap
{
    const int HasFinished = 200695, TheMap = 200697;

    // From the template
    public Label mapTxt = null!;

    public GuildChatAttributeSystemMessageMapComplete? data;

    protected override bool IsOwn => true;

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageMapComplete>();
        // Find answers null for a missing word or one it cannot read, and then nothing more is
        // written. Otherwise the word is an old map's or ends in two numbers, festival and
        // restaurant.
        if (data is null || Find(data.map, GuildDefine.Chat_System_Message_Map_Activity_Complete_Key) is not { } map)
            return;
        ShowSender();
        nameTxt!.Text = Text(HasFinished, NameInText());
        mapTxt.Text = Text(TheMap, map.Name);
        ShowBack(map.Picture);
    }
}

/*
 * Shows who has bought a key, for which map, and the gift that comes with it. The message must be
 * stored before ShowClaim, because Gifts reads from it.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has bought the key to a restaurant of an event map.</summary>
public class GuildChatPageMapPurchase : GuildChatPageMap
{
    const int HasBought = 200699, AKeyFor = 201028;

    // From the template
    public Label ticketTxt = null!;

    public GuildChatAttributeSystemMessageMapPurchase? data;

    protected override bool IsOwn => chatAttribute?.ContentType == GuildChatAttributeContentType.System_Message_MapPurchase_Player;
    protected override Dictionary<string, int>? Gifts => data?.gifts;

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageMapPurchase>();
        if (data is null)
            return;
        ShowClaim();
        ShowSender();
        nameTxt!.Text = Text(HasBought, NameInText(ShortName));
        // The sender and the gift do not need the map, so they are written before this and appear
        // even when its word cannot be read.
        if (Find(data.map, GuildDefine.Chat_System_Message_Map_ActivityVip_Purchase_Key) is not { } map)
            return;
        ticketTxt.Text = Text(AKeyFor, map.Name);
        ShowBack(map.Picture);
    }
}

namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has bought the key to a restaurant of an event map.</summary>
public class GuildChatPageMapPurchase : GuildChatPageMap
{
    const int HasBought = 200699;
    const int WildWest = 200933, Easter = 200954, CandyLand = 201028;

    static readonly OldMap[] oldMaps =
    [
        new(GuildDefine.Chat_System_Message_Map_Wildwest_Key, WildWest, "wildwest"),
        new(GuildDefine.Chat_System_Message_Map_Easter_Key, Easter, "easter"),
        new(GuildDefine.Chat_System_Message_Map_CandyLand_Key, CandyLand, "candyland"),
    ];

    static readonly int[] restaurants = [201072, 201074, 201073, 201075];   // first to fourth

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
        if (Find(data.map, GuildDefine.Chat_System_Message_Map_ActivityVip_Purchase_Key, oldMaps, NameOf) is not { } map)
            return;
        ticketTxt.Text = map.Text > 0 ? Text(map.Text) : "";
        ShowBack(map.Picture);
    }

    static int NameOf(int festival, int restaurant) => festival switch
    {
        2 => WildWest,
        3 => Easter,
        4 => CandyLand,
        >= 5 and <= 16 when FestivalActivityData.Instance.GetActivityRestaurantIndex(restaurant) is >= 0 and < 4 and var place => restaurants[place],
        _ => 0,
    };
}

namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has finished an event map.</summary>
public class GuildChatPageMapComplete : GuildChatPageMap
{
    const int HasFinished = 200695, TheMap = 200697;
    const int Valentine = 200847, WildWest = 200932, Easter = 200953, CandyLand = 201027, WorldOfTaste = 201071;

    static readonly OldMap[] oldMaps =
    [
        new(GuildDefine.Chat_System_Message_Map_Valentine_Key, Valentine, "valentine"),
        new(GuildDefine.Chat_System_Message_Map_Wildwest_Key, WildWest, "wildwest"),
        new(GuildDefine.Chat_System_Message_Map_Easter_Key, Easter, "easter"),
        new(GuildDefine.Chat_System_Message_Map_CandyLand_Key, CandyLand, "candyland"),
    ];

    // From the template
    public Label mapTxt = null!;

    public GuildChatAttributeSystemMessageMapComplete? data;

    protected override bool IsOwn => true;

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageMapComplete>();
        if (data is null || Find(data.map, GuildDefine.Chat_System_Message_Map_Activity_Complete_Key, oldMaps, NameOf) is not { } map)
            return;
        ShowSender();
        nameTxt!.Text = Text(HasFinished, NameInText());
        mapTxt.Text = Text(TheMap, map.Text > 0 ? Text(map.Text) : "");
        ShowBack(map.Picture);
    }

    static int NameOf(int festival, int restaurant) => festival switch
    {
        1 => Valentine,
        2 => WildWest,
        3 => Easter,
        4 => CandyLand,
        >= 5 and <= 16 => WorldOfTaste,
        _ => 0,
    };
}

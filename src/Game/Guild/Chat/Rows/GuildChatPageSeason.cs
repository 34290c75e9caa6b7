/*
 * Shows that a member has bought a season's ticket and offers the gift that comes with it.
 * OnRefresh reads the message into data, from which Gifts, the ticket's name and the background
 * follow; claiming itself is inherited. IsOwn comes from the content type, so the buyer sees no
 * gift.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has bought the season's ticket.</summary>
public partial class GuildChatPageSeason : GuildChatPageNotice
{
    const int HasBought = 200699, FirstWithTickets = 40;

    // From the template
    public Label ticketTxt = null!;

    public GuildChatAttributeSystemMessageSeason? data;

    /// <summary>
    /// Seasons with a picture of their own; these win over the general rules in SeasonPicture.
    /// </summary>
    static readonly Dictionary<int, string> ownPictures = new()
    {
        [GuildDefine.Chat_System_Message_Season_Christmas_ID] = GuildDefine.Chat_System_Message_Season_Christmas_Back,
        [GuildDefine.Chat_System_Message_Season_Labrador_ID] = GuildDefine.Chat_System_Message_Season_Labrador_Back,
        [GuildDefine.Chat_System_Message_Season_Bunny_ID] = GuildDefine.Chat_System_Message_Season_Bunny_Back,
        [GuildDefine.Chat_System_Message_Season_Parrot_ID] = GuildDefine.Chat_System_Message_Season_Parrot_Back,
        [GuildDefine.Chat_System_Message_Season_Koala_ID] = GuildDefine.Chat_System_Message_Season_Koala_Back,
    };

    protected override bool IsOwn => chatAttribute?.ContentType == GuildChatAttributeContentType.System_Message_Season_Player;
    protected override Dictionary<string, int>? Gifts => data?.gifts;

    public override void OnRefresh()
    {
        // Must come before ShowClaim, which reaches data through HasGift and Gifts and would
        // otherwise judge the previous message's gift.
        data = Read<GuildChatAttributeSystemMessageSeason>();
        if (data is null)
            return;
        ShowClaim();
        ShowSender();
        // The label takes the whole sentence here, with the shortened name inside it.
        nameTxt!.Text = Text(HasBought, NameInText(ShortName));
        ticketTxt.Text = Text(GetSeasonLanguageId(data.seasonId));
        ShowBack(SeasonPicture(data));
    }

    /// <summary>
    /// The first rule that fits decides: own picture, mini season, then the form with or without
    /// ticket type. That last choice looks at the running season, not the message's: at 40 the
    /// picture depends on the season alone, from 41 on also on the ticket type.
    /// </summary>
    static Sprite? SeasonPicture(GuildChatAttributeSystemMessageSeason data)
    {
        var picture = ownPictures.TryGetValue(data.seasonId, out var own) ? Picture(own)
            : CommonDefine.Common.MiniSeasonIDList.Contains(data.seasonId) ? null
            : BattlePassActivity.Instance.localEventId > FirstWithTickets ? Picture(GuildDefine.Chat_System_Message_NewSeason_Back, data.seasonId, (int)data.ticketType)
            : Picture(GuildDefine.Chat_System_Message_Season_Back, data.seasonId);
        // Mini seasons arrive here with null on purpose, and any picture that was not found ends
        // at the same background.
        return picture ?? Picture(GuildDefine.Chat_System_Message_MiniSeason_Back);
    }
}

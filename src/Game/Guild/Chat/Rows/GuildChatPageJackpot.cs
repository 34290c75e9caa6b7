/*
 * Shows the winner, the jackpot and the share that comes with it. The message must be stored
 * before ShowClaim runs, because Gifts reads from it. The content type tells the player's own win
 * from another's, and so picks the sentence.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has won the jackpot, and everybody gets a share.</summary>
public class GuildChatPageJackpot : GuildChatPageNotice
{
    const float NameWidth = 600, WideWords = 815, ShortWords = 560;
    const int OwnWords = 200669, OthersWords = 200696, JackpotGift = 2;

    // From the template
    public Label diamondTxt = null!, descriptionTxt = null!;

    public GuildChatAttributeSystemMessageJackpot? jackAttribute;

    protected override bool IsOwn => chatAttribute?.ContentType == GuildChatAttributeContentType.System_Message_Jackpot_Player;
    protected override Dictionary<string, int>? Gifts => jackAttribute?.gifts;
    protected override int GiftAnimation => JackpotGift;

    public override void OnRefresh()
    {
        jackAttribute = Read<GuildChatAttributeSystemMessageJackpot>();
        if (jackAttribute is null)
            return;
        ShowSender(NameWidth);
        diamondTxt.Text = $"{jackAttribute.jackpot}";
        // The full name with its tags escaped, while the label above has it fitted to 600.
        descriptionTxt.Text = Text(IsOwn ? OwnWords : OthersWords, NameInText());
        ShowClaim();
    }

    protected override void ShowClaim()
    {
        base.ShowClaim();
        // The words get 560 with a gift and 815 without, set at each call so that the width
        // follows HasGift.
        descriptionTxt.Box.Size = descriptionTxt.Box.Size with { X = HasGift ? ShortWords : WideWords };
    }
}

/*
 * Tells of a gift pack, with words that depend on whether the player sent it and whether a gift is
 * there for him. The content type decides the first and HasGift the second. OnRefresh stores the
 * message before anything else, because Gifts reads from it.
 */
using Tobrellan.Game.GuildGift;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Somebody has bought a gift pack, and everybody else gets a small one.</summary>
public class GuildChatPageGuildGift : GuildChatPageNotice
{
    const int Thanks = 201053, HasGiftForYou = 200996;

    // From the template
    public Label descriptionTxt = null!;
    public Button DoubtBtn = null!;

    public GuildChatAttributeSystemMessageGuildGift? data;

    protected override bool IsOwn => chatAttribute?.ContentType == GuildChatAttributeContentType.System_Message_GuildGift_Player;
    protected override Dictionary<string, int>? Gifts => data?.gifts;

    public override void OnInit()
    {
        // Keeps the set-up of the notice itself, to which the button is added.
        base.OnInit();
        DoubtBtn.Click.Add(static () =>
        {
            VoiceManager.PlayTouch(true);
            GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Repurchase);
        });
    }

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageGuildGift>();
        if (data is null)
            return;
        ShowClaim();
        ShowSender();
    }

    protected override void ShowClaim()
    {
        base.ShowClaim();
        // The words are chosen here and not in OnRefresh, so that they follow HasGift at each
        // call. The player's own message leaves this label alone.
        if (!IsOwn)
            descriptionTxt.Text = Text(HasGift ? HasGiftForYou : Thanks, NameInText(ShortName));
    }

    protected override void OnGiftShown() => UIManager.OpenPanel("GuildGiftButtonPanel");
}

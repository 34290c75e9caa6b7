/*
 * Tells how the guild's league changed and, while the guild gift is active, adds a button to its
 * purchase panel. IsOwn is fixed to true, so the inherited gift never opens.
 */
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildSystem;

/// <summary>How the guild did in the tournament.</summary>
public class GuildChatPageTournament : GuildChatPageNotice
{
    const int MovedDown = 201021, Stays = 201022, MovedUp = 201023;
    const float WideWords = 1075, ShortWords = 790;
    /// <summary>
    /// Wraps only the league's name, before it goes into the translated sentence.
    /// </summary>
    const string League = "<color=#fff600>{0}</color>";

    // From the template
    public Label descriptionTxt = null!;
    public Button guildGiftBtn = null!;

    public GuildChatAttributeSystemMessageTournament? data;

    protected override bool IsOwn => true;

    public override void OnInit()
    {
        // Keeps the inherited claim button wired.
        base.OnInit();
        guildGiftBtn.Click.Add(static () =>
        {
            VoiceManager.PlayTouch(true);
            GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Purchase);
        });
    }

    public override void OnRefresh()
    {
        data = Read<GuildChatAttributeSystemMessageTournament>();
        if (data is null)
            return;
        ShowBack(Picture(GuildDefine.Chat_System_Message_Tournament_Back, data.curLeague));
        var hasOffer = GuildGiftManager.Instance.ActivityStatus == GuildGift.ActivityStatus.Active;
        guildGiftBtn.Object.Shown = hasOffer;
        // The button takes room beside the words, so they get 790 with it and 1075 without; both
        // cases are set because a row may be drawn again after the offer changes.
        descriptionTxt.Box.Size = descriptionTxt.Box.Size with { X = hasOffer ? ShortWords : WideWords };
        var league = Text(GuildTournamentManager.Instance.DataLeagueNameDict.GetValueOrDefault(data.curLeague));
        // A higher number is a better league: from 3 to 4 reads MovedUp, 4 to 4 Stays, 4 to 3
        // MovedDown.
        descriptionTxt.Text = Text(data.curLeague > data.preLeague ? MovedUp : data.curLeague == data.preLeague ? Stays : MovedDown, string.Format(League, league));
    }
}

/*
 * Fills a guild's row with a button that either joins or applies. Refresh stores the guild through
 * ShowGuild and lets ButtonRefresh choose the mode; a tap uses both to send the request behind the
 * busy panel, which each of the three answers closes again.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild to join at once, or to apply to.</summary>
public class GuildJoinInfo : GuildInfoRow
{
    const int JoinText = 200492, ApplyText = 200713, SentText = 300108;

    // From the template
    public Label infoIDTxt = null!, buttonJoinTxt = null!;
    public Button buttonJoinBtn = null!;

    /// <summary>
    /// Kept from the last ButtonRefresh, so a tap does what the label says.
    /// </summary>
    GuildInfoLimitType buttonTempType;

    public override void OnCreate()
    {
        // Keeps the tap on the row itself, which opens the guild's view.
        base.OnCreate();
        buttonJoinBtn.Click.Add(Button_JoinButtonListener);
    }

    public void Refresh(GuildInfoAttribute info)
    {
        ShowGuild(info);
        infoIDTxt.Text = $"ID:{info.GID}";
        ButtonRefresh(info);
    }

    public void ButtonRefresh(GuildInfoAttribute info)
    {
        // Only the exact text "Open" allows joining at once; anything else, even null, means
        // applying.
        buttonTempType = info.LimitType == nameof(GuildInfoLimitType.Open) ? GuildInfoLimitType.Open : GuildInfoLimitType.Close;
        buttonJoinTxt.Text = GuildWords.Of(buttonTempType == GuildInfoLimitType.Open ? JoinText : ApplyText);
        // Having just enough stars suffices, but a full guild is shut: 29/30 can be tapped, 30/30
        // cannot.
        buttonJoinBtn.Usable = PlayerRuntimeData.PlayerGetTotalStars() >= info.LimitStars && info.SizeCurrent < info.SizeMax;
    }

    void Button_JoinButtonListener()
    {
        VoiceManager.PlayTouch(true);
        // Checked before the busy panel opens, since only an answer to the request closes that.
        if (Common.OpenCommNetErrorDialog())
            return;
        UIManager.OpenPanel(Common.BusyPanel);
        if (buttonTempType == GuildInfoLimitType.Open)
            GuildManager.Instance.JoinGuild(Info.GID, Joined, Refused);
        else
            GuildManager.Instance.ApplyGuild([Info.GID], Applied, Refused);

        static void Joined()
        {
            UIManager.ClosePanel(Common.BusyPanel);
            MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup");
        }

        static void Applied()
        {
            UIManager.ClosePanel(Common.BusyPanel);
            GuildWords.Tip(GuildBanner.News, GuildWords.Of(SentText));
        }

        static void Refused(int code)
        {
            UIManager.ClosePanel(Common.BusyPanel);
            GuildWords.Tip(GuildBanner.Refusal, GuildWords.Refusal(code));
        }
    }
}

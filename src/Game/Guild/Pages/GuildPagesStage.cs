/*
 * Plays one player's whole way through the guild pages: searching, ranks, founding, inviting,
 * editing, leaving and joining elsewhere. Each step starts from the panels and the guild that the
 * steps before it left, so their order cannot be changed freely. Steps tap objects by their scene
 * path, while Expect reads the guild manager's data to check what the taps have led to.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A player looks at other guilds, founds one of his own, shapes it, and leaves it for another.</summary>
public sealed class GuildPagesStage : Stage
{
    /// <summary>
    /// Pieces of scene paths, joined in Play. Form is relative, because the same attribute form
    /// stands under both Found and Edit.
    /// </summary>
    const string Tabs = "GuildMainPanel/Mark/", Pages = "GuildMainPanel/Page/";
    const string Found = Pages + "Creat/GuildCreatPage/Board/", Form = "GuildAttributePage/";
    const string View = "GuildViewPanel/Window/", Edit = "GuildEditPanel/Window/";

    static GuildManager Guild => GuildManager.Instance;

    protected override void Play()
    {
        Step("open the guilds", () =>
        {
            PlayerStand.EnterMap(Run, Language, 40);
            PlayerRuntimeData.PlayerLocalName("Mo", true);
            PlayerRuntimeData.SetNotDefaultNameTag(true);
            // Opens on the Join page, so the search button can be tapped without choosing a tab
            // first.
            Guild.MainPanelOpen(GuildPanelMark.Join);
            Seconds(3);
        });
        Step("look for one", () =>
        {
            Click(Pages + "Join/GuildJoinPage/Board/Button/Search_Button");
            // Nothing taps a text field before this, so the search button has to leave one ready
            // for typing.
            Run.Type("Cup");
            Run.Key(Key.Enter);
            Seconds(1);
        });
        Step("look at it", () => Click("GuildSearchPanel/Window/List/List_Scroll/Content/0"));
        Step("go back", () =>
        {
            Click(View + "CloseBtn");
            Click("GuildSearchPanel/Window/CloseBtn");
        });
        Step("see who is best", () => Click(Tabs + "Rank_Toggle"));
        Step("see the best players", () => Click(Pages + "GuildRankPage/Groups/Player_Toggle"));
        Step("see who invites", () => Click(Tabs + "Message_Toggle"));
        Step("begin a guild", () => Click(Tabs + "Creat_Toggle"));
        Step("choose a sign", () =>
        {
            Click(Found + Form + "Logo/Change_Button");
            Click("GuildLogoPanel/Window/Style/Sign_Toggle");
            Click("GuildLogoPanel/Window/Style/Style_Scroll/Content/11");
        });
        Step("and its colour", () => Click("GuildLogoPanel/Window/Color/Page/Color_Scroll/Content/3"));
        Step("found it", () =>
        {
            // The sign and colour are confirmed before the form behind the logo panel is used
            // again.
            Click("GuildLogoPanel/Window/Button/Confirm_Button");
            Click(Found + Form + "Input/Name_Input");
            Run.Type("Salty Spoons");
            Click(Found + "Button/Creat_Button");
            // With the second that Click waits, founding has three seconds before the rank is
            // read.
            Seconds(2);
        });
        Expect("rank", () => Guild.DataGuild.PlayerStatus, GuildPlayerStatus.Leader);
        // DataGuild is filled only while the player has a guild, so this check has to stay between
        // founding and leaving.
        Expect("sign", () => Guild.GetLogoPassValue(Guild.DataGuild.DataGuild!.Logo, GuildInfoLogoElement.Sign_Image), 7);
        Step("see the members", () => Click(Tabs + "Member_Toggle"));
        Step("invite two players", () =>
        {
            Click(Pages + "Member/GuildMemberPage/Board/Button/Invite_Button");
            Click("GuildInvitePanel/Window/Invite/Invite_Scroll/Content/0");
            Click("GuildInvitePanel/Window/Invite/Invite_Scroll/Content/2");
        });
        Step("send it", () => Click("GuildInvitePanel/Window/Button/Invite_Button"));
        Step("look at the own guild", () =>
        {
            Click("GuildInvitePanel/Window/CloseBtn");
            Click(Pages + "Member/GuildMemberPage/Board/Button/About_Button");
        });
        Step("ask newcomers to apply", () =>
        {
            Click(View + "Button/Info_Button");
            Click(Edit + Form + "Attribute/Type/Right_Button");
        });
        Step("confirm it", () => Click(Edit + "Button/Confirm_Button"));
        // LimitType is held as text, hence the comparison with the enum member's name.
        Expect("who may join", () => Guild.DataGuild.DataGuild!.LimitType, nameof(GuildInfoLimitType.Close));
        Step("leave", () => Click(View + "Button/Quit_Button"));
        Step("really", () => Click("GuildConfirmPanel/Window/Button/Confirm_Button"));
        Step("join another guild", () =>
        {
            Click(Tabs + "Join_Toggle");
            // This row has to be an open guild: for any other, the same button only sends an
            // application and the rank checked below would not be reached.
            Click(Pages + "Join/GuildJoinPage/Board/List/List_Scroll/Content/1/Button/Join_Button");
        });
        Expect("rank", () => Guild.DataGuild.PlayerStatus, GuildPlayerStatus.Member);
    }

    /// <summary>
    /// Every tap is followed by a second's wait, so several in one step do not overtake the panels
    /// they open.
    /// </summary>
    void Click(string path)
    {
        Tap(path);
        Seconds(1);
    }
}

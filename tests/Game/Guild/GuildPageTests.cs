/*
 * Drives the guild panels with taps, typing, drags and keys in a headless game, then compares the
 * scene tree, the open panels and the data held by GuildManager. A test enters either through Open
 * or through EnterGuild, which also runs a GuildStand step between the map and the panel; both end
 * in Show, which opens the main panel at the wanted page. Answers arrive as game time passes, so
 * each request is followed by run.Seconds before anything is read. A network fault has to be set
 * before the tap or drag that sends the request it should hit.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Game.LevelUi;

namespace Tobrellan.Tests.Game.Guild;

/// <summary>The guild's pages and dialogs, by taps.</summary>
public class GuildPageTests : ScreenTest
{
    /// <summary>
    /// Scene paths built on one another: a node renamed near the root breaks every path below it.
    /// </summary>
    const string Pages = "GuildMainPanel/Page/", Tabs = "GuildMainPanel/Mark/";
    const string Form = Pages + "Creat/GuildCreatPage/Board/GuildAttributePage/";
    const string Create = Pages + "Creat/GuildCreatPage/Board/Button/Creat_Button";
    const string Members = Pages + "Member/GuildMemberPage/Board/Player/";
    const string Letters = Pages + "Message/GuildMessagePage/Board/Info_Scroll";

    static GuildManager Guild => GuildManager.Instance;
    /// <summary>
    /// Reads the editor's unconfirmed choice, so the logo panel has to exist; without it this
    /// throws.
    /// </summary>
    static int Logo => UIManager.GetExistencePanelByName<GuildLogoPanel>("GuildLogoPanel")!.LogoTempID;

    /// <summary>
    /// Founding sets its fault without a count, so only this step bounds it; otherwise it could
    /// reach the next test.
    /// </summary>
    [TearDown]
    public void MendNetwork() => Faults.Clear();

    /// <summary>
    /// The price is 20. With 19 the tap opens the shop and leaves 19, a refusal leaves all 20, and
    /// success leaves 20 - 20 = 0.
    /// </summary>
    [TestCase(19, false, false, 19, TestName = "WithoutDiamondsTheShopOpens")]
    [TestCase(20, true, false, 20, TestName = "ARefusedGuildCostsNothing")]
    [TestCase(20, false, true, 0, TestName = "AFoundedGuildCostsTwentyDiamonds")]
    public void Founding(int diamonds, bool isRefused, bool isFounded, int left)
    {
        Open(GuildPanelMark.Creat);
        SetDiamonds(diamonds);
        Tap(Create);
        Assert.That(Guild.DataGuild.DataGuild, Is.Null, "without a name");
        // Set after the first tap, so the refusal meets the attempt that carries a name.
        if (isRefused)
            Faults.Set(ApiCalls.CreateTeam, NetFault.Error);
        // The surplus spaces are deliberate: the guild must end up as "Salty Spoons", with none in
        // front and a single one between the words.
        Write(Form + "Input/Name_Input", "  Salty  Spoons");
        Tap(Create);
        run.Seconds(3);
        Assert.That((Guild.DataGuild.DataGuild?.Name, Diamonds), Is.EqualTo((isFounded ? "Salty Spoons" : null, left)));
        Assert.That(UIManager.CheckPanelOpeningByName("ShopPanel"), Is.EqualTo(diamonds < 20));
        // Holds for all three cases: a refusal, too, must take the waiting dialog away.
        Assert.That(UIManager.CheckPanelOpeningByName("BusynessDialog"), Is.False);
    }

    [Test]
    public void TheEditorChangesOnePartOfALogo()
    {
        Open(GuildPanelMark.Creat);
        // Gives the page a known logo, which the editor takes as its starting point when it opens.
        MessageManager.Instance.DispatchMessage("GuildAttributePage", "Refresh_Logo", 227);
        Tap(Form + "Logo/Change_Button");
        Tap("GuildLogoPanel/Window/Style/Sign_Toggle");
        // Picking this sign turns 227 into 236, and the colour page must then be absent.
        Tap("GuildLogoPanel/Window/Style/Style_Scroll/Content/7");
        Assert.That((Logo, World.Find("GuildLogoPanel/Window/Color/Page") is null), Is.EqualTo((236, true)), "a painted sign takes no colour");

        // Closes without confirming. The reopened editor has to show 227 again, so 236 may not
        // have leaked into the page.
        Tap("GuildLogoPanel/Window/CloseBtn");
        Tap(Form + "Logo/Change_Button");
        Assert.That(Logo, Is.EqualTo(227), "what was not confirmed is forgotten");
    }

    [Test]
    public void EscLeadsFromAGuildBackToWhatWasFound()
    {
        Open(GuildPanelMark.Join);
        Tap(Pages + "Join/GuildJoinPage/Board/Button/Search_Button");
        run.Type("a");
        run.Key(Key.Enter);
        run.Seconds(2);
        // Opening a guild removes the search panel. The second turn can tap row 1 only if Escape
        // brought the panel back with its results, so one turn would not prove it.
        for (var turn = 0; turn < 2; turn++)
        {
            Tap("GuildSearchPanel/Window/List/List_Scroll/Content/1");
            run.Seconds(1);
            Assert.That(World.Find("GuildSearchPanel"), Is.Null);
            run.Key(Key.Escape);
            run.Seconds(1);
            Assert.That(UIManager.CheckPanelOpeningByName("GuildViewPanel"), Is.False);
        }
        // With no guild open, this Escape closes the search itself and must stop at the main
        // panel.
        run.Key(Key.Escape);
        run.Seconds(1);
        Assert.That((UIManager.CheckPanelOpeningByName("GuildSearchPanel"), UIManager.CheckPanelOpeningByName("GuildMainPanel")), Is.EqualTo((false, true)));
    }

    [Test]
    public void ADialogThatWasClosedDoesNotComeBackAfterTheNextOne()
    {
        EnterGuild(GuildStand.Found, GuildPanelMark.Member);
        Tap(Pages + "Member/GuildMemberPage/Board/Button/About_Button");
        run.Seconds(1);
        // The position is taken while the button still stands, because the second tap follows the
        // closing one without a pause and lands on a dialog that is on its way out.
        var edit = Headless.PlaceOf("GuildViewPanel/Window/Button/Info_Button");
        run.Tap("GuildViewPanel/Window/CloseBtn");
        run.Tap(edit);
        run.Seconds(1);
        run.Tap("GuildEditPanel/Window/CloseBtn");
        run.Seconds(1);
        Assert.That(World.Find("GuildViewPanel"), Is.Null);
    }

    /// <summary>
    /// The empty case leaves the guild's own dialog open; the other two first press a button in it.
    /// </summary>
    [TestCase("")]
    [TestCase("Button/Info_Button")]
    [TestCase("Button/Quit_Button")]
    public void WhoIsPutOutIsToldWhateverDialogIsOpen(string button)
    {
        EnterGuild(GuildStand.Found, GuildPanelMark.Member);
        Tap(Pages + "Member/GuildMemberPage/Board/Button/About_Button");
        run.Seconds(1);
        if (button != "")
            Tap("GuildViewPanel/Window/" + button);
        GuildStand.BePutOut();
        run.Seconds(3);
        // Looks at opened GuildDialog panels only, so the main panel does not count. Exactly one
        // may remain, whichever dialog was open before.
        Assert.That(UIManager.WinDic.Where(static panel => panel.Value is GuildDialog { IsOpened: true }).Select(static panel => panel.Key), Is.EqualTo(new[] { "GuildConfirmPanel" }));
        run.Key(Key.Escape);
        run.Seconds(2);
        Assert.That(World.Find(Pages + "Creat/GuildCreatPage"), Is.Not.Null);
        Tap(Tabs + "Join_Toggle");
        Assert.That(World.Find(Pages + "Join/GuildJoinPage"), Is.Not.Null, "nothing unseen lies above the tabs");
    }

    [Test]
    public void TheOwnRowIsPinnedWhileItIsOutOfSight()
    {
        EnterGuild(GuildStand.Join, GuildPanelMark.Member);
        var pinned = World.First<GuildPinnedRow>()!;
        var members = Guild.DataMember.DataMember!;
        var own = members.FindIndex(static member => member.UID == Global.FBPFmanager.GetLocalPlayFabID());
        // A precondition, not the result: the own row must lie far enough down to be out of sight
        // at first.
        Assert.That(own, Is.GreaterThan(8));
        var rows = World.Find(Members + "Player_Scroll")!.Get<ScrollBox>()!;
        Assert.That((pinned.HangStatus, World.Find(Members + "Hang_Below/Hang_Item") is not null), Is.EqualTo((GuildHangItemStatus.Below, true)));
        // Scrolls until about three rows stand above the own one, at 129.5 a row: for index 10
        // that is 7 * 129.5 = 906.5.
        rows.Content.Offset = new(0, (own - 3) * 129.5f);
        run.Seconds(0.2);
        Assert.That(pinned.HangStatus, Is.EqualTo(GuildHangItemStatus.Middle));
    }

    [Test]
    public void ARefusedPullCanBeRepeated()
    {
        Open(GuildPanelMark.Message);
        var place = Headless.PlaceOf(Letters);
        // The fault counts for one request, so the first pull fails and the same pull then
        // succeeds. The first letter must be there both times.
        foreach (var expected in (DataLoadingStatus[])[DataLoadingStatus.Failure, DataLoadingStatus.Success])
        {
            if (expected == DataLoadingStatus.Failure)
                Faults.Set(ApiCalls.GetTeamInvitations, NetFault.Error, times: 1);
            run.Drag(place with { Y = place.Y + 400 }, place with { Y = place.Y - 400 });
            run.Seconds(3);
            Assert.That((Guild.DataMessageInvitation.Status, World.Find(Letters + "/Content/0/Window") is not null), Is.EqualTo((expected, true)));
        }
    }

    [Test]
    public void TheEndOfAFullPageBringsOlderLetters()
    {
        Open(GuildPanelMark.Message);
        var line = Guild.DataMessageInvitation;
        // Thirty letters numbered 100 to 129 are put straight into the data; the page shows them
        // only after the Refresh below.
        line.SetValue([.. Enumerable.Range(100, 30).Select(static id => new GuildMessageInvitationAttribute { MID = id, GID = 5 })]);
        World.First<GuildMessagePage>()!.Refresh();
        run.Seconds(0.2);
        World.Find(Letters)!.Get<ScrollBox>()!.Position = Vector2.Zero;
        run.Seconds(0.2);
        var place = Headless.PlaceOf(Letters);
        // Drags the opposite way to the pull in ARefusedPullCanBeRepeated.
        run.Drag(place with { Y = place.Y - 420 }, place with { Y = place.Y + 420 });
        run.Seconds(3);
        // The fetched letters 1 to 3 join the thirty instead of replacing them, newest first: 129
        // down to 100, then 3, 2, 1.
        Assert.That(line.MessageInvitationAttribute.Select(static letter => letter.MID), Is.EqualTo(Enumerable.Range(100, 30).Concat([1, 2, 3]).OrderDescending()));
    }

    [Test]
    public void JoiningAnOpenGuildChangesTheTabs()
    {
        Open(GuildPanelMark.Join);
        Tap(Pages + "Join/GuildJoinPage/Board/List/List_Scroll/Content/1/Button/Join_Button");
        run.Seconds(2);
        Assert.That((Guild.DataGuild.PlayerStatus, PlayerRuntimeData.GetGuildID() > 0), Is.EqualTo((GuildPlayerStatus.Member, true)));
        Assert.That((World.Find(Tabs + "Creat_Toggle"), World.Find(Tabs + "Chat_Toggle") is not null), Is.EqualTo(((SceneObject?)null, true)));

        Tap(Tabs + "Member_Toggle");
        Assert.That(World.Find(Pages + "Member/GuildMemberPage/Board/Button/Invite_Button"), Is.Null, "only the leader invites");
    }

    void Open(GuildPanelMark page)
    {
        EnterMap(40);
        Show(page);
    }

    /// <summary>
    /// The guild step runs before the panel opens, so the panel is built for a player who already
    /// has a guild.
    /// </summary>
    void EnterGuild(Action<Headless> enter, GuildPanelMark page)
    {
        EnterMap(40);
        enter(run);
        Show(page);
    }

    void Show(GuildPanelMark page)
    {
        PlayerRuntimeData.PlayerLocalName("Mo", true);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        Guild.MainPanelOpen(page);
        run.Seconds(3);
    }

    void Write(string field, string text)
    {
        Tap(field);
        run.Type(text);
    }
}

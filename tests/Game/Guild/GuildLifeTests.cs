/*
 * Follows a player through life in a guild: opening the panel on the right page, joining, being
 * put out, signing in for rewards, getting invitations and reading the ranking. Begin starts the
 * player, lets a story prepare him and only then enters the map. Tests then tap the panel or call
 * GuildManager, let simulated time run, and read the manager, PlayerRuntimeData and the panel.
 * Since loading takes time, a wait for IsPanelReady or for a load status stands before taps that
 * depend on it. Faults spoils chosen calls, and KillAndComeBack shows what survives a restart.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Guild;

/// <summary>The real game with the local services, on the city's map.</summary>
public class GuildLifeTests : ServiceTest
{
    static GuildManager Guild => GuildManager.Instance;
    /// <summary>
    /// Can be null until the panel has been created, in spite of the exclamation mark. Waits that
    /// may begin earlier use a pattern, which is simply false for null.
    /// </summary>
    static GuildMainPanel Panel => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel)!;
    /// <summary>
    /// An open panel alone isn't enough: while it moves, while the busy panel covers it or while
    /// input is off, a tap may not reach it.
    /// </summary>
    static bool IsPanelReady => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel) is { IsOpened: true, IsAnimationing: false } && !IsOpen(Common.BusyPanel) && UiInput.Enabled;

    /// <summary>
    /// The story has to run between the start and the map, so that the map is entered with the
    /// guild or the name already in place. Level 40 is well above the 21 at which the guild opens.
    /// </summary>
    void Begin(Action<Headless> story)
    {
        PlayerStand.Start(Run, reached: 40);
        story(Run);
        EnterMap();
        Run.Until(() => MapIsFree, 30, "the map");
    }

    /// <summary>
    /// The two cases stand on either side of the limit: 20 keeps both ways closed, 21 opens both.
    /// </summary>
    [TestCase(20, false)]
    [TestCase(21, true)]
    public void TheMenuAndTheHeartsOpenTheGuildAfterTheSameLevel(int reached, bool isOpen)
    {
        PlayerStand.EnterMap(Run, "en", reached);
        PlayerRuntimeData.PlayerEnergy(-1, false);
        var hearts = (EnergyBuyPanel)UIManager.OpenPanel(nameof(EnergyBuyPanel))!;
        Run.Seconds(1);
        // Read now, because the button goes away with the panel that is closed next.
        var isInHearts = hearts.GuildBtn.Object.Shown;
        hearts.Close();
        Run.Seconds(2);
        World.First<MenuPanel>()!.GuildButtonClick();
        Run.Seconds(2);
        // The question for a name counts as open too, since a player without a chosen name meets
        // it before the guild's panel.
        Assert.That((isInHearts, IsOpen(Common.GuildMainPanel) || IsOpen("ModifyNameDialog")), Is.EqualTo((isOpen, isOpen)));
    }

    /// <summary>
    /// Fails if the panel isn't ready within ten seconds. Tests that expect a fault, a notice or
    /// another dialog first call MainPanelOpen themselves and wait for that instead.
    /// </summary>
    void OpenPanel(GuildPanelMark mark = GuildPanelMark.Default)
    {
        Guild.MainPanelOpen(mark);
        Run.Until(() => IsPanelReady, 10, "the guild's panel");
    }

    /// <summary>
    /// Waits until the panel is hidden and input is back, so that the next step doesn't fall into
    /// the closing movement.
    /// </summary>
    void ClosePanel()
    {
        Panel.Close();
        Run.Until(() => !Panel.Object.Shown && UiInput.Enabled, 10, "the panel's end");
    }

    /// <summary>
    /// Joins the guild whose id the player holds, so the player must have one already. The two
    /// seconds let the game hear of the new member before the test goes on.
    /// </summary>
    OtherPlayer Friend(string name)
    {
        var friend = new OtherPlayer(Run, name);
        friend.Get<JoinTeamResult>("PUT", ApiCalls.JoinTeam, new JoinTeamRequest { teamId = PlayerRuntimeData.GetGuildID(), userId = friend.Id });
        Run.Seconds(2);
        return friend;
    }

    /// <summary>
    /// Returns the id that the server gave the message, by which a test can count it in the chat.
    /// </summary>
    int Say(OtherPlayer friend, string text) =>
        friend.Get<SendMessageResult>("POST", ApiCalls.SendMessage, new SendMessageRequest { teamId = PlayerRuntimeData.GetGuildID(), userId = friend.Id, text = text }).msgId;

    /// <summary>
    /// The page asked for is kept only if it suits the player. A member who asks for Creat or
    /// Message lands on Chat, a founder keeps Message, and a player without a guild who asks for
    /// Chat lands on Creat.
    /// </summary>
    [TestCase(nameof(GuildStand.Join), GuildPanelMark.Creat, GuildPanelMark.Chat)]
    [TestCase(nameof(GuildStand.Join), GuildPanelMark.Message, GuildPanelMark.Chat)]
    [TestCase(nameof(GuildStand.Join), GuildPanelMark.GuildSign, GuildPanelMark.GuildSign)]
    [TestCase(nameof(GuildStand.Found), GuildPanelMark.Message, GuildPanelMark.Message)]
    [TestCase("", GuildPanelMark.Chat, GuildPanelMark.Creat)]
    [TestCase("", GuildPanelMark.Join, GuildPanelMark.Join)]
    public void ThePanelShowsThePageThatFitsThePlayer(string story, GuildPanelMark asked, GuildPanelMark shown)
    {
        Begin(run =>
        {
            // Marks the name as chosen, as the question for it would otherwise come before the
            // panel.
            PlayerRuntimeData.SetNotDefaultNameTag(true);
            // The story is a method of GuildStand found by name. If there is none, GetMethod gives
            // null and the call is skipped, which leaves the player without a guild.
            typeof(GuildStand).GetMethod(story)?.Invoke(null, [run]);
        });
        Guild.MainPanelOpen(asked);
        // Measures when something of the panel first becomes visible, not when it can be used. The
        // wait for a ready panel therefore comes after it.
        Assert.That(TimeUntil(() => Panel is { IsOpened: true, Object.Shown: true, All.Alpha: > 0 }, "the panel"), Is.LessThan(0.3));
        Run.Until(() => IsPanelReady, 10, "the panel");
        Assert.That(Panel.GetMark(), Is.EqualTo(shown));
        ClosePanel();
        // Closing must forget the page, so that the next opening can choose afresh.
        Assert.That(Panel.GetMark(), Is.EqualTo(GuildPanelMark.Default));
    }

    [TestCase(NetFault.Error)]
    [TestCase(NetFault.Silent)]
    [TestCase(NetFault.Nonsense)]
    public void AServerThatFailsLeavesTheMapAsItWas(NetFault fault)
    {
        Begin(GuildStand.Join);
        // Spoils one call only. The second opening below must then succeed without a restart.
        Faults.Set("/team/", fault, times: 1);
        Guild.MainPanelOpen(GuildPanelMark.Default);
        Run.Until(() => !IsOpen(Common.BusyPanel) && !IsOpen(Common.GuildMainPanel) && !Panel.Object.Shown && MapIsFree, 60, "the map again");
        // A failed answer must not be taken for having no guild, which would be -1.
        Assert.That(PlayerRuntimeData.GetGuildID(), Is.Not.EqualTo(-1));
        OpenPanel();
        Assert.That(Panel.GetMark(), Is.EqualTo(GuildPanelMark.Chat));
    }

    [Test]
    public void ANewPlayerTellsHisNameJoinsAndIsAtHomeAfterARestart()
    {
        // An empty story: the player has neither a chosen name nor a guild, so the button leads to
        // the question for the name first.
        Begin(static _ => { });
        Tap(UIManager.WinDic[Common.MenuPanel].Child("GuildBtn") ?? UIManager.GetExistencePanelByName<MenuPanel>(Common.MenuPanel)!.GuildBtn!.Object);
        Run.Until(() => UIManager.GetExistencePanelByName<ModifyNameDialog>(nameof(ModifyNameDialog)) is { IsOpened: true, IsAnimationing: false } && UiInput.Enabled, 10, "the question for the name");
        var dialog = UIManager.GetExistencePanelByName<ModifyNameDialog>(nameof(ModifyNameDialog))!;
        dialog.mNameField.Text = "Mia";
        Run.Frames(2);
        Tap(dialog.EnterBtn.Object);
        Run.Until(() => IsPanelReady, 10, "the guild's panel");
        // The tabs differ for players with and without a guild. This is the set without one; after
        // joining, the same function must list the member's tabs.
        Assert.That(Tabs(), Is.EqualTo("Creat Join Rank Message"));

        Tap(Panel.joinTge.Object);
        Run.Until(() => Row() is not null, 10, "guilds to join");
        Run.Seconds(0.5);
        Tap(Row()!.buttonJoinBtn.Object);
        Run.Until(() => PlayerRuntimeData.GetGuildID() != -1 && IsPanelReady, 10, "a place");
        Assert.That(Tabs(), Is.EqualTo("Chat Member Rank Tournament GuildSign"));
        Assert.That((Panel.GetMark(), Guild.DataChat.ChatAttributeList.Count), Is.EqualTo((GuildPanelMark.Chat, Guild.DataChat.ChatAttributeList.Count)));
        Assert.That(Guild.DataChat.ChatAttributeList.Count, Is.GreaterThan(20));

        var id = PlayerRuntimeData.GetGuildID();
        KillAndComeBack();
        Run.Until(() => GuildWebSocketHandle.Instance!.SocketStatus(), 10, "the chat link");
        // Both copies have to agree after the restart: the id in the player's data and the guild
        // that the manager has loaded.
        Assert.That((PlayerRuntimeData.GetGuildID(), Guild.DataGuild.DataGuild!.GID), Is.EqualTo((id, id)));

        // Null until the list has its first row, which is what the wait above looks for.
        static GuildJoinInfo? Row() => Panel.joinItem.Object.GetBelow<GuildJoinInfo>();
        // Reads the tabs from the object tree in their order there, skips hidden ones and cuts the
        // suffix off, so a wrong order fails the comparison too.
        static string Tabs() => string.Join(' ', Enumerable.Range(0, Panel.Marks.Object.Count).Select(place => Panel.Marks.Object[place]).Where(tab => tab.Shown).Select(tab => tab.Name.Replace("_Toggle", "")));
    }

    [Test]
    public void TheSignInIsTaughtWhenThePlayerFindsItHimself()
    {
        Begin(GuildStand.Join);
        OpenPanel();
        BeginnerGuideManager.GivesLessons = true;
        // With no answer to this call the page can't finish, which keeps the lesson waiting long
        // enough to close the panel on it.
        Faults.Set("/teamcheckin/", NetFault.Silent, times: 1);
        Tap(Panel.guildSignTge.Object);
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.True, "it waits for the page");
        ClosePanel();
        Assert.That(BeginnerGuideManager.IsTutorialOpening, Is.False, "nobody waits any more");

        // Lessons are off while the panel opens and come on again just before the tap, so only the
        // tap on the sign-in tab can start this one.
        BeginnerGuideManager.GivesLessons = false;
        OpenPanel();
        BeginnerGuideManager.GivesLessons = true;
        Tap(Panel.guildSignTge.Object);
        Run.Until(() => Panel.Object.GetBelow<GuildSignTutorialPanel>() is not null, 10, "the lesson");
    }

    [Test]
    public void WhatAFriendWritesLightsTheChatOnceAndComesThroughABrokenLink()
    {
        Begin(GuildStand.Found);
        var friend = Friend("friend");
        Assert.That(RedPointEventUtil.CheckGuildChatMarkNotice() && Guild.DataChat.RedpointNewUserMessage, Is.False);
        var first = Say(friend, "Hello!");
        Run.Seconds(2);
        Assert.That((Guild.DataChat.RedpointNewUserMessage, Times(first)), Is.EqualTo((true, 1)));

        // The second message is written while the link is down. Six seconds later the link must be
        // back and both messages must be there once each, so catching up may neither skip nor
        // repeat.
        Faults.Set("/prod", NetFault.DropLink, times: 1);
        Run.Seconds(1);
        Assert.That(GuildWebSocketHandle.Instance!.SocketStatus(), Is.False);
        var second = Say(friend, "Are you there?");
        Run.Seconds(6);
        Assert.That((GuildWebSocketHandle.Instance!.SocketStatus(), Times(first), Times(second)), Is.EqualTo((true, 1, 1)));
        // Neither text that isn't JSON nor a message of an unknown type may cost the player the
        // link.
        PushLink.Send(Me, "nonsense");
        PushLink.Send(Me, """{"trigger":"message","payload":{"msgId":5,"msgType":"NEWS","content":"{}"}}""");
        Run.Seconds(2);
        Assert.That(GuildWebSocketHandle.Instance!.SocketStatus(), Is.True);

        // Opening on the chat puts the light out, and a message that arrives while the chat is in
        // view must not light it again.
        OpenPanel();
        Assert.That((Panel.GetMark(), Guild.DataChat.RedpointNewUserMessage), Is.EqualTo((GuildPanelMark.Chat, false)));
        Say(friend, "Ah, there you are.");
        Run.Seconds(2);
        Assert.That(Guild.DataChat.RedpointNewUserMessage, Is.False, "the chat is on the screen");

        // Gives 0 for a lost message and 2 for one added twice, so comparing with 1 covers both.
        int Times(int id) => Guild.DataChat.ChatAttributeList.Count(row => row.MID == id);
    }

    /// <summary>
    /// With the panel open the notice comes by itself; with it closed it must wait until the player
    /// opens the guild. Both ways end on the page for founding, with the id at -1 and the flag
    /// cleared.
    /// </summary>
    [TestCase(true)]
    [TestCase(false)]
    public void WhoIsPutOutHearsItAndFindsTheWayBack(bool isPanelOpen)
    {
        Begin(GuildStand.Join);
        if (isPanelOpen)
        {
            OpenPanel(GuildPanelMark.Rank);
            Run.Seconds(1);
            // Lays a second panel over the first, so that the last check can show that it closes
            // too.
            Tap(Panel.Logo_Item.Object);
            Run.Until(() => IsOpen(Common.GuildViewPanel), 10, "a closer look at the guild");
        }
        Run.Seconds(2);
        GuildStand.BePutOut();
        Run.Seconds(4);
        // The flag is set and the link is down as soon as the news arrives. The flag stays until
        // the notice has been confirmed.
        Assert.That((Guild.DataGuild.PlayerBeKickedOut, GuildWebSocketHandle.Instance!.SocketStatus()), Is.EqualTo((true, false)));
        if (!isPanelOpen)
        {
            Assert.That(IsOpen(Common.GuildConfirmPanel), Is.False);
            // What has to follow here is the notice and not a ready panel, so OpenPanel wouldn't
            // fit.
            Guild.MainPanelOpen(GuildPanelMark.Default);
        }
        Run.Until(() => IsOpen(Common.GuildConfirmPanel) && UiInput.Enabled, 10, "the notice");
        Run.Seconds(1);
        Tap(UIManager.WinDic[Common.GuildConfirmPanel].Object.FindComponentInPath<Button>("Window/Button/Confirm_Button")!.Object);
        Run.Until(() => !IsOpen(Common.GuildConfirmPanel) && IsPanelReady && Panel.GetMark() == GuildPanelMark.Creat, 10, "the page for those without a guild");
        Assert.That((Guild.DataGuild.PlayerBeKickedOut, PlayerRuntimeData.GetGuildID(), IsOpen(Common.GuildViewPanel)), Is.EqualTo((false, -1, false)));
    }

    /// <summary>
    /// The diamonds are the net change: tier 3 pays 50 and gets 10 back, which makes -40, while
    /// tier 1 ends one up.
    /// </summary>
    [TestCase(3, -40)]
    [TestCase(1, 1)]
    public void ASignInIsPaidAndRewardedInOneGo(int tier, int diamonds)
    {
        Begin(GuildStand.Found);
        OpenPanel(GuildPanelMark.GuildSign);
        Run.Until(() => Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish, 10, "today's state");
        var (score, before, said) = (Guild.GuildSignData.teamScore, PlayerRuntimeData.PlayerDiamons(), Guild.DataChat.ChatAttributeList.Count);
        // Tiers count from 1, the array from 0.
        Tap(Panel.guildSignPage.signs[tier - 1].SignBtn.Object);
        Run.Until(() => Guild.GuildSignCheckInLoadStatus == GuildInfoLoadStatus.Finish, 10, "the answer");
        // Cut off right after the answer, so the payment, the reward and the new chat row must all
        // have come with it and can't depend on another request.
        Platform.Reach = Reach.None;   // from here on nothing can be lost
        Assert.That(PlayerRuntimeData.PlayerDiamons() - before, Is.EqualTo(diamonds));
        Assert.That(Guild.DataChat.ChatAttributeList.Count, Is.EqualTo(said + 1));
        Run.Seconds(3);
        Assert.That(IsOpen(Common.BusyPanel), Is.False);
        Platform.Reach = Reach.Local;
        Guild.GetTeamCheckInData(Me, PlayerRuntimeData.GetGuildID());
        Run.Seconds(1);
        // Asked again once the service can be reached: the server must have the same tier, the
        // team must have grown by just that much, and the diamonds must not have moved a second
        // time.
        Assert.That((Guild.GuildSignData.score, Guild.GuildSignData.teamScore - score, PlayerRuntimeData.PlayerDiamons() - before), Is.EqualTo((tier, tier, diamonds)));
    }

    [Test]
    public void NobodyLeavesTheSignInBeforeItsRewardIsSeen()
    {
        Begin(GuildStand.Found);
        OpenPanel(GuildPanelMark.GuildSign);
        Run.Until(() => Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish, 10, "today's state");
        Tap(Panel.guildSignPage.signs[0].SignBtn.Object);
        Run.Until(() => Guild.GuildSignCheckInLoadStatus == GuildInfoLoadStatus.Finish && !IsOpen(Common.BusyPanel), 10, "the answer");
        Run.Seconds(0.5);
        // Pressed after the answer but before the reward is on the screen. The reward must still
        // appear within five seconds.
        Run.Key(Key.Escape);
        Run.Until(() => IsOpen("RewardsPanel"), 5, "the reward");
    }

    [Test]
    public void ASilentServiceKeepsNobodyInTheGuild()
    {
        Begin(GuildStand.Found);
        OpenPanel(GuildPanelMark.GuildSign);
        Run.Until(() => Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish, 10, "today's state");
        Faults.Set("", NetFault.Silent);
        // The new fetch sets the status back to Loading, and without an answer it stays there.
        // Escape must close the panel even in that state.
        Guild.GetTeamCheckInData(Me, PlayerRuntimeData.GetGuildID());
        Panel.guildSignPage.Open();
        Run.Seconds(1);
        Assert.That(Guild.GuildSignLoadStatus, Is.EqualTo(GuildInfoLoadStatus.Loading));
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(IsOpen(Common.GuildMainPanel), Is.False);
    }

    // The lobster costs 50 diamonds and brings 10.
    [TestCase(NetFault.Slow, -40, 3)]
    [TestCase(NetFault.Silent, 0, 0)]
    [TestCase(NetFault.Error, 0, 0)]
    [TestCase(NetFault.Nonsense, 0, 0)]
    [TestCase(NetFault.AnswerLost, 0, 3)]
    public void ASignInPaysOnceOrNotAtAllThoughTheGameDies(NetFault fault, int diamonds, int tier)
    {
        Begin(GuildStand.Found);
        OpenPanel(GuildPanelMark.GuildSign);
        Run.Until(() => Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish, 10, "today's state");
        var before = PlayerRuntimeData.PlayerDiamons();
        Faults.Set(ApiCalls.CheckInTeam, fault, times: 1);
        Tap(Panel.guildSignPage.signs[2].SignBtn.Object);
        // Failure is as good an end as Finish here; what matters is that the call doesn't hang for
        // more than a minute.
        Run.Until(() => Guild.GuildSignCheckInLoadStatus is GuildInfoLoadStatus.Finish or GuildInfoLoadStatus.Failure, 60, "an end");
        Run.Until(() => !IsOpen(Common.BusyPanel), 10, "a free screen");
        KillAndComeBack();
        Guild.GetTeamCheckInData(Me, PlayerRuntimeData.GetGuildID());
        Run.Seconds(1);
        // Slow ends with both sides done, -40 and tier 3, and Silent, Error and Nonsense leave
        // both at zero. With AnswerLost the server has the tier while the diamonds stay as they
        // were, so the player never pays for an answer he didn't get.
        Assert.That((PlayerRuntimeData.PlayerDiamons() - before, Guild.GuildSignData.score), Is.EqualTo((diamonds, tier)));
    }

    [Test]
    public void AFullPotOpensItsBoxesOnceADay()
    {
        Begin(GuildStand.Found);
        OpenPanel(GuildPanelMark.GuildSign);
        Run.Until(() => Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish, 10, "today's state");
        // Box 2 is refused at 33, given at 34 and refused at 60 because it was claimed already.
        // Box 0 is still given at 60, so each box is claimed on its own.
        Assert.That(new[] { Claim(33, 2), Claim(34, 2), Claim(60, 2), Claim(60, 0) }, Is.EqualTo(new[] { false, true, false, true }));
        KillAndComeBack(TimeSpan.FromDays(1));
        // Tells the player's data which day it is by the server's clock. On a new day this clears
        // the boxes claimed the day before.
        PlayerRuntimeData.BeginGuildSignDay(Global.GetServerTimeUtc());
        Assert.That(PlayerRuntimeData.IsGuildSignBoxClaimed(2), Is.False);
        // The order matters, as each result builds on the one before: 1, then 1 + 2 = 3, then 3 +
        // 8 = 11, which is two to the power of the box number added each time.
        Assert.That(new[] { 0, 1, 3 }.Select(PlayerRuntimeData.ClaimGuildSignBox), Is.EqualTo(new[] { 1, 3, 11 }));

        bool Claim(int score, int box)
        {
            Guild.GuildSignData.teamScore = score;
            // Both must be taken before GetReward, which changes the mark and starts what is being
            // watched.
            var (before, watch) = (PlayerRuntimeData.IsGuildSignBoxClaimed(box), Watch(8100985 + (box == 0 ? 0 : 1)));
            Panel.guildSignPage.GetReward(box);
            var got = watch().All(share => share >= 1);
            // A box must be marked if it was before or has just been given, and a refusal must not
            // mark it: box 2 at 33 has false and false, so it stays open.
            Assert.That(PlayerRuntimeData.IsGuildSignBoxClaimed(box), Is.EqualTo(before || got));
            return got;
        }
    }

    [Test]
    public void AnotherAccountFindsNothingOfTheOldOne()
    {
        Begin(GuildStand.Found);
        var inviters = Enumerable.Range(0, 3).Select(number => new OtherPlayer(Run, $"leader {number}")).ToList();
        foreach (var leader in inviters)
        {
            var id = leader.Get<CreateTeamResult>("POST", ApiCalls.CreateTeam, new CreateTeamRequest { ownerId = leader.Id, name = "Their Kitchen", type = "Open" }).teamProfile!.teamId;
            leader.Try("POST", ApiCalls.InviteUsers, new InviteUsersRequest { teamId = id, users = [Me] });
        }
        Guild.LeaveGuild(null, null);
        Run.Seconds(1);
        Guild.ServerMessageInvitationAcquisition(0, false, true);
        Run.Seconds(1);
        // Three invitations come from the leaders above and three from the neighbours, which makes
        // six.
        Assert.That((Guild.DataMessageInvitation.MessageInvitationAttribute.Count, Guild.RedPointCheckMessageGetGuildInvitation()), Is.EqualTo((6, true)));
        // Starts above the lowest id already held, so the page brings letters that the list has.
        // They must be recognised by id and not added.
        Guild.ServerMessageInvitationAcquisition(Guild.DataMessageInvitation.MessageMin + 3, true, false);
        Run.Seconds(1);
        Assert.That(Guild.DataMessageInvitation.MessageInvitationAttribute.Count, Is.EqualTo(6), "a page that overlaps adds nothing twice");
        // Must empty what the manager holds in memory, down to the load status, or the next
        // account would see the old one's letters and chat.
        Guild.ResetData();
        Assert.That((Guild.DataMessageInvitation.MessageInvitationAttribute.Count, Guild.DataChat.ChatAttributeList.Count, Guild.RedPointCheckMessageGetGuildInvitation(), Guild.DataMain.Status),
            Is.EqualTo((0, 0, false, DataLoadingStatus.None)));
    }

    [Test]
    public void WhoAsksWhileAFetchRunsWaitsForThatOne()
    {
        Begin(GuildStand.Join);
        using var traffic = new Traffic(ApiCalls.GetTeamData);
        var told = new List<string>();
        // No time passes between the two calls, so the second finds the first still under way. It
        // must send no request of its own, yet its callback must run, after the first one's.
        foreach (var name in (string[])["first", "second"])
            Guild.ServerMainDataAcquisition(false, [new() { Type = DataLoadingParameterType.Success, Key = name, Callback = () => told.Add(name) }]);
        Run.Seconds(2);
        Assert.That((traffic.Sent.Count, string.Join(' ', told)), Is.EqualTo((1, "first second")));
    }

    [Test]
    public void OlderInvitationsComeBehindARowThatTurnsAndStayWithTheirAccount()
    {
        Begin(static _ =>
        {
            PlayerRuntimeData.PlayerLocalName("Mia", true);
            PlayerRuntimeData.SetNotDefaultNameTag(true);
        });
        foreach (var number in Enumerable.Range(0, 37))   // the neighbours have sent three
        {
            var leader = new OtherPlayer(Run, $"leader {number}");
            var id = leader.Get<CreateTeamResult>("POST", ApiCalls.CreateTeam, new CreateTeamRequest { ownerId = leader.Id, name = "Their Kitchen", type = "Open" }).teamProfile!.teamId;
            leader.Try("POST", ApiCalls.InviteUsers, new InviteUsersRequest { teamId = id, users = [Me] });
        }
        OpenPanel(GuildPanelMark.Message);
        Run.Seconds(1);
        // 37 letters and the neighbours' three make 40, of which opening the page brings the first
        // 30.
        Assert.That(Letters().Count, Is.EqualTo(30));

        var list = World.Find("GuildMainPanel/Page/Message/GuildMessagePage/Board/Info_Scroll")!;
        list.Get<ScrollBox>()!.Position = Vector2.Zero;
        Run.Frames(3);
        // Slow keeps the answer away long enough to catch the turning row two seconds after the
        // drag, while there are still 30 letters.
        Faults.Set(ApiCalls.GetTeamInvitations, NetFault.Slow, times: 1);
        var place = Headless.PlaceOf(list);
        Run.Drag(place with { Y = place.Y - 420 }, place with { Y = place.Y + 420 });
        Run.Seconds(2);
        Assert.That((Turning(), Letters().Count), Is.EqualTo((1, 30)));
        Run.Seconds(10);
        // The second page brings the missing 10 without repeating any, and the turning row has
        // gone again.
        Assert.That((Turning(), Letters().Count, Letters().Distinct().Count()), Is.EqualTo((0, 40, 40)));

        // Saving a login must clear the letters and the light by itself; the test doesn't call
        // ResetData.
        new LoginPlayFabDelegate(Global.Instance).SavePlayFab(new("0123456789ABCDEF", "none", new("", ""), false, null));
        Assert.That((Letters().Count, Guild.RedPointCheckMessageGetGuildInvitation()), Is.EqualTo((0, false)));

        static List<int> Letters() => Guild.DataMessageInvitation.MessageInvitationAttribute.ConvertAll(static letter => letter.MID);

        int Turning()
        {
            var rows = new List<GuildLetter>();
            list.AllBelow(rows);
            // A row that waits shows its Load part and hides its Window, so ordinary letters
            // aren't counted.
            return rows.Count(static row => row.Load.Shown && !row.Window.Shown);
        }
    }

    [Test]
    public void TheOwnGuildIsPinnedAtTheEdgeBehindWhichItHasGone()
    {
        // Index at which the search for a guild begins, far enough down the list of 100 for rows
        // to lie out of sight on both sides.
        const int Place = 59;

        Begin(static _ =>
        {
            PlayerRuntimeData.PlayerLocalName("Mia", true);
            PlayerRuntimeData.SetNotDefaultNameTag(true);
        });
        var best = Get<GetTopTeamsResult>((done, failed) => ServerApi.GetTopTeams(new() { limit = 100 }, done, failed)).teams!;
        // Looks at the places 59 to 68 for a guild that anyone can join: open, without a minimum
        // of stars and with a seat left. First throws if none of the ten will do.
        var own = Enumerable.Range(Place, 10).First(place => best[place] is { type: "Open", minStar: 0 } guild && guild.curSize < guild.maxSize);
        Guild.JoinGuild(best[own].teamId, null, null);
        Run.Seconds(1);
        OpenPanel(GuildPanelMark.Rank);
        Run.Until(() => Guild.DataRankGlobalGuild.RankGlobalGuildAttribute.Count == 100, 10, "the best guilds");
        Run.Seconds(1);
        // Looked up again in the list that the page shows, because the scroll positions below are
        // worked out from this index.
        own = Guild.DataRankGlobalGuild.RankGlobalGuildAttribute.FindIndex(guild => guild.GID == PlayerRuntimeData.GetGuildID());
        Assert.That(own, Is.GreaterThan(40));

        var page = World.First<GuildRankPage>()!;
        var seen = new List<(GuildHangItemStatus, bool)>();
        foreach (var top in (int[])[0, own - 3, own + 3])
        {
            // The offset is a number of rows times the height of a row with its gap, so the row
            // with index top comes to the upper edge. At own - 3 the guild is in view, at own + 3
            // it has passed the edge.
            page.guildPageScr.GetScrollRect()!.Content.Offset = new(0, top * (page.guildModelTra.Box!.Height + page.guildPageScr.rowSpace));
            Run.Seconds(0.3);
            seen.Add((page.GuildPinned.HangStatus, page.guildHangItem.Object.ShownInTree));
        }
        // The pinned copy is shown only while the real row is out of view, below at the top of the
        // list and above once scrolled past.
        Assert.That(seen, Is.EqualTo(new[] { (GuildHangItemStatus.Below, true), (GuildHangItemStatus.Middle, false), (GuildHangItemStatus.Above, true) }));
    }

    [TestCase("BR", "Brazil")]
    [TestCase("PT", null)]
    public void TheRankingAsksForACountryOnlyIfGuildsAreFromThere(string code, string? tab)
    {
        Begin(static _ =>
        {
            PlayerRuntimeData.PlayerLocalName("Mia", true);
            PlayerRuntimeData.SetNotDefaultNameTag(true);
        });
        // Set before the panel opens, so that the page finds the country when it decides about its
        // tabs.
        Prefs.Set("CountryCode", code);
        Prefs.Set("Country", code);
        OpenPanel(GuildPanelMark.Rank);
        Run.Seconds(2);
        var page = World.First<GuildRankPage>()!;
        // Hidden tabs count as null, so one comparison covers both cases, and a leftover label on
        // hidden tabs isn't taken for a tab.
        Assert.That(page.guildTabsTra.ShownInTree ? page.guildLocalTxt.Text : null, Is.EqualTo(tab));
    }
}

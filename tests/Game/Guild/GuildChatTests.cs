/*
 * Drives the guild chat page of a running headless game with taps, keys, drags and simulated time,
 * then compares what the page shows with what the data holds. Each test starts with Enter, which
 * puts a player on a map and opens the chat. Messages then arrive through Hear, through a list
 * that replaces the chat's data, or from an OtherPlayer who posts through the API. Said reads the
 * data and Row finds the view of a message. Tests of lost or broken answers arm Faults before the
 * tap and restart the game before they compare balances with the server's record.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;
using Tobrellan.Tests.Services;

namespace Tobrellan.Tests.Game.Guild;

public class GuildChatTests : ServiceTest
{
    /// <summary>
    /// Prefix of the object paths that the tests tap and drag. It must match the names in the
    /// panel's object tree, since objects are looked up by path.
    /// </summary>
    const string Chat = "GuildMainPanel/Page/Chat/GuildChatPage/Board/Page/Chat";
    const string Hearts = "GuildMainPanel/Page/Chat/GuildChatPage/Board/Page/Collection";

    /// <summary>
    /// A property, like the three below it, so that each use asks for the current object and a test
    /// keeps no old list or panel by accident.
    /// </summary>
    static GuildManager Guild => GuildManager.Instance;
    static GuildChatPage Page => GuildChatStand.Panel.chatPage;
    static List<GuildChatAttributeBase> Said => Guild.DataChat.ChatAttributeList;
    static string Tip => GuildChatStand.Panel.tipsBannerTxt.Text;

    /// <summary>
    /// Searches the views below the page, not the data. Single throws when no view or more than one
    /// matches, so the message has to be scrolled into view first, and the condition must fit one
    /// row only.
    /// </summary>
    static T Row<T>(Func<GuildChatAttributeBase, bool> wanted) where T : GuildChatPageBase
    {
        var rows = new List<T>();
        Page.Object.AllBelow(rows);
        return rows.Single(row => wanted(row.chatAttribute!));
    }

    static float PlaceOf(int message) => Row<GuildChatPageBase>(row => row.MID == message).Object.Position.Y;

    void Enter()
    {
        // The last argument is the level reached. The guild opens at 21, so 25 is enough for the
        // chat to be there.
        PlayerStand.EnterMap(Run, "en", 25);
        GuildChatStand.Enter(Run);
        Run.Seconds(1);
    }

    /// <summary>
    /// Converts a wire message from member 1 and hands it to the manager in the same call, without
    /// the server. Nothing has to be awaited except the frames in which the page draws it.
    /// </summary>
    void Hear(int id, string text) => Guild.HandleChatReceiveMessage(Guild.HandleChatConvertAttribute(new()
    {
        msgId = id, msgType = "USER_MSG", fromUserId = GuildChatStand.Member(1), fromUserName = "Amara", sendTime = Global.GetServerUTcTimeStamp(), content = WireJson.Text(new { text }),
    }));

    /// <summary>
    /// Guards against two wordings for one thing: the map's name in both news rows must be the
    /// street's name, and each season's name in the chat must be the title on its pass.
    /// </summary>
    [Test]
    public void FestivalsAndSeasonsHaveOneNameOnTheirPassesAndInTheChat()
    {
        Enter();
        foreach (var language in new[] { LanguageType.English, LanguageType.German, LanguageType.Japanese })
        {
            LanguageManager.Instance.CurrentLanguage = language;
            LanguageManager.Instance.ChangeLanguageDic();
            // The list is filled anew after each change of language, so that the rows compared
            // below were made with the new dictionary.
            GuildChatStand.Fill([News(1, """{"eventName":"EVENT_MAP_COMPLETE","map":"CandyLand"}"""), News(2, """{"eventName":"EVENT_MAP_KEY_PURCHASE","map":"CandyLand"}""")]);
            Run.Frames(5);
            var name = StreetNames.Of(4);
            Assert.That((Row<GuildChatPageMapComplete>(row => row.MID == 1).mapTxt.Text, Row<GuildChatPageMapPurchase>(row => row.MID == 2).ticketTxt.Text), Is.EqualTo((string.Format(GuildWords.Of(200697), name), string.Format(GuildWords.Of(201028), name))));
        }

        var pass = BattlePassActivity.Instance;
        // The second argument is a count, so this covers the seasons 102 to 112.
        foreach (var season in Enumerable.Range(102, 11))
        {
            pass.SetActivityTypeAndLocalEventId(season);
            // Two missing texts would be equal too, which is why the text must also not be empty.
            Assert.That(GuildWords.Of(GuildChatPageSeason.GetSeasonLanguageId(season)), Is.Not.Empty.And.EqualTo(GuildWords.Of(pass.TitleText)), $"season {season}");
        }

        static Message News(int id, string content) => new() { msgId = id, msgType = "SYS_MSG", fromUserId = GuildChatStand.Member(1), fromUserName = "Amara", sendTime = Global.GetServerUTcTimeStamp(), content = content };
    }

    /// <summary>
    /// Two rules of the list are checked: new messages at the end don't move the row being read,
    /// and only a small number of row objects exists however long the chat is.
    /// </summary>
    [Test]
    public void WhatIsReadStaysWhereItIsWhileOthersTalk()
    {
        Enter();
        GuildChatStand.Fill(GuildChatStand.Talk(2000));
        Run.Seconds(0.5);
        var held = new List<ListRow>();
        // Hidden rows are collected too, so the limit of 40 holds for the row objects that exist
        // and not just for those on the screen, against 2000 messages.
        Page.Object.AllBelow(held, hidden: true);
        Assert.That(held.Count, Is.LessThan(40), "only the rows in view");

        Page.listPageScr.GoTo(1500);
        Run.Frames(5);
        // A row in view near index 1500 stands for the one being read. It is remembered by its
        // message id, which lets PlaceOf find it again after the list has grown.
        var read = Page.listPageScr.ShownRow(3)!.Get<GuildChatPageBase>()!.chatAttribute!;
        var place = PlaceOf(read.MID);
        // Takes the ids 3000 to 3019 and leaves 3020 for the message with markup below.
        for (var id = 3000; id < 3020; id++)
            Hear(id, "Hello!");
        Run.Frames(5);
        Assert.That(PlaceOf(read.MID), Is.EqualTo(place).Within(0.001));

        // Row can only find message 3020 if it has a view, so the list goes to its end before the
        // message is heard.
        Page.listPageScr.GoTo(Page.listData.Count - 1);
        Run.Frames(5);
        Hear(3020, "<size=900>hello");
        Run.Frames(5);
        var label = Row<GuildChatPageMessage>(row => row.MID == 3020).messageTxt;
        // A player's markup must stay literal text. The label keeps the tag as typed, and its
        // height below 60 shows that the size of 900 had no effect.
        Assert.That((label.Text, label.Plain), Is.EqualTo(("<size=900>hello", true)));
        Assert.That(label.Box.Height, Is.LessThan(60));
    }

    // In canvas units; past the first row the list follows the hand at half speed.
    [TestCase(300, false)]
    [TestCase(330, true)]
    public void PullingFarEnoughBringsOlderMessages(float way, bool comes)
    {
        Enter();
        var before = Said.ConvertAll(row => row.MID);
        Page.listPageScr.GoTo(0);
        Run.Frames(3);
        var from = Headless.PlaceOf($"{Chat}/List/List_Scroll");
        // The hand travels twice the wanted way because of the half speed: 300 becomes a drag of
        // 600 and must bring nothing, 330 becomes 660 and must bring a page. The limit therefore
        // lies between the two.
        Run.Drag(from, from - new Vector2(0, 2 * way), 1);
        Run.Seconds(3);
        var ids = Said.ConvertAll(row => row.MID);
        Assert.That(ids.Count > before.Count, Is.EqualTo(comes));
        // Equal counts of ids and distinct ids mean that the older page repeats nothing. The Load
        // row must be gone by now in both cases, whether a page came or not.
        Assert.That((ids.Distinct().Count(), Page.listData.Exists(row => row.ContentType == GuildChatAttributeContentType.Load)), Is.EqualTo((ids.Count, false)));
    }

    [Test]
    public void EnterSendsAndWhatTheServerRefusesIsTakenBack()
    {
        Enter();
        var before = Said.Count;
        Run.Tap($"{Chat}/Button/Chat_Input");
        Run.Type("   ");
        Run.Key(Key.Enter);
        Assert.That(Said.Count, Is.EqualTo(before), "blanks say nothing");

        Run.Type("  Who is cooking? ");
        Run.Key(Key.Enter);
        Run.Seconds(2);
        var own = Said.OfType<GuildChatAttributeUserMessageText>().Single(row => row.ContentType == GuildChatAttributeContentType.User_Message_Text_Player);
        // The outer blanks are cut off, the id is above zero once the server has answered, and the
        // field is empty but still being edited. The next Type relies on that, as it comes without
        // another tap.
        Assert.That((own.text, own.MID > 0, Page.buttonChatIpt.Text, Page.buttonChatIpt.IsEditing), Is.EqualTo(("Who is cooking?", true, "", true)));

        Faults.Set("/message/SendMessage", NetFault.Error);
        Run.Type("Nobody hears this");
        Run.Key(Key.Enter);
        // Checked right after the key, because the row has to appear before the server answers.
        // Twelve seconds later the refusal must have removed it again and shown the tip.
        Assert.That(Said[^1], Is.InstanceOf<GuildChatAttributeUserMessageText>());
        Run.Seconds(12);
        Assert.That(Said.OfType<GuildChatAttributeUserMessageText>().Any(row => row.text == "Nobody hears this"), Is.False);
        Assert.That(Tip, Is.EqualTo(LanguageManager.Instance.GetText(GuildChatPage.FailedTip)));
    }

    /// <summary>
    /// Runs through two gifts: one that only the client knows, which must change nothing when
    /// tapped, and one that the server has recorded, which must pay once.
    /// </summary>
    [Test]
    public void AGiftIsThePlayersWhenTheServerHasSaidSo()
    {
        Enter();
        GuildChatStand.Fill(GuildChatStand.Everything());
        // A function and not a variable, because SetValue replaces the list later on and Last must
        // then find the new gift.
        GuildChatAttributeSystemMessageGuildGift Gift() => Said.OfType<GuildChatAttributeSystemMessageGuildGift>().Last();
        Page.listPageScr.GoTo(Page.listData.IndexOf(Gift()));
        Run.Seconds(0.5);
        // Taken before both gifts, so the difference of 10 at the end also proves that the first
        // one paid nothing.
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        var button = Row<GuildChatPageGuildGift>(row => row == Gift()).claimBtn!;

        // The server knows no such message.
        Run.Tap(Headless.PlaceOf(button.Object));
        Run.Seconds(2);
        Assert.That((PlayerRuntimeData.PlayerDiamons() - diamonds, Gift().Interacted, button.Object.ShownInTree, button.Usable), Is.EqualTo((0, false, true, true)));

        // The server's gift has to be the last entry, since Gift() looks for the last one.
        Guild.DataChat.SetValue([.. GuildChatStand.Everything(), TheirGift()]);
        GuildChatStand.Panel.Refresh();
        Run.Seconds(0.5);
        Run.Tap(Headless.PlaceOf(Row<GuildChatPageGuildGift>(row => row == Gift()).claimBtn!.Object));
        // The second tap comes before the wait for the answer. Both together may pay 10 diamonds,
        // not 20.
        Run.Tap(Headless.PlaceOf(Row<GuildChatPageGuildGift>(row => row == Gift()).claimBtn!.Object));
        Run.Until(() => Gift().Interacted, 10, "the gift");
        Run.Seconds(1);
        Assert.That(PlayerRuntimeData.PlayerDiamons() - diamonds, Is.EqualTo(10));
    }

    /// <summary>
    /// The last value tells whether the server still has the gift unclaimed after the restart. Slow
    /// pays 10 and closes it; Silent and Nonsense pay nothing and leave it open. With AnswerLost
    /// the server has closed it though nothing was paid, so a gift can be lost but never doubled.
    /// </summary>
    [TestCase(NetFault.Slow, 10, false)]
    [TestCase(NetFault.Silent, 0, true)]
    [TestCase(NetFault.Nonsense, 0, true)]
    [TestCase(NetFault.AnswerLost, 0, false)]
    public void AGiftPaysOnceOrNotAtAllThoughTheGameDies(NetFault fault, int diamonds, bool waits)
    {
        Enter();
        // With this gift as the only entry, Single and Row can't pick another one.
        Guild.DataChat.SetValue([TheirGift()]);
        GuildChatStand.Panel.Refresh();
        Run.Seconds(0.5);
        var (gift, before) = (Said.OfType<GuildChatAttributeSystemMessageGuildGift>().Single(), PlayerRuntimeData.PlayerDiamons());
        Faults.Set(ApiCalls.InteractMessage, fault, times: 1);
        Run.Tap(Headless.PlaceOf(Row<GuildChatPageGuildGift>(row => row == gift).claimBtn!.Object));
        // Long enough for each fault to come to its end, after which no busy dialog may be left to
        // block the player.
        Run.Seconds(40);
        Assert.That(IsOpen("BusynessDialog"), Is.False);
        KillAndComeBack();
        // Asks the server itself, since the list in the game may differ from what was recorded.
        // The gift has to be among the latest 30 messages to be found.
        var known = Get<GetMessagesResult>((done, failed) => ServerApi.GetMessages(new() { teamId = PlayerRuntimeData.GetGuildID(), userId = Me, limit = 30, past = true }, done, failed)).messages!;
        Assert.That((PlayerRuntimeData.PlayerDiamons() - before, known.Find(message => message.msgId == gift.MID)!.hasInteracted == 0), Is.EqualTo((diamonds, waits)));
    }

    OtherPlayer Friend(int guild)
    {
        var friend = new OtherPlayer(Run, "friend");
        // Joining comes first, because the friend's later messages and events name this team.
        friend.Get<JoinTeamResult>("PUT", ApiCalls.JoinTeam, new JoinTeamRequest { teamId = guild, userId = friend.Id, userKeys = 1000 });
        return friend;
    }

    [Test]
    public void ABrokenLinkComesBackAndNothingIsSaidTwice()
    {
        Enter();
        var id = Guild.DataGuild.DataGuild!.GID;
        var friend = Friend(id);
        string[] words = ["before", "meanwhile", "afterwards"];
        foreach (var text in words)
        {
            if (text == "meanwhile")
                GuildStand.BreakLink();
            friend.Get<SendMessageResult>("POST", ApiCalls.SendMessage, new SendMessageRequest { teamId = id, userId = friend.Id, text = text });
            Run.Seconds(5);
        }
        // Comparing the whole sequence finds a lost message, a repeated one and a wrong order at
        // once. The word sent while the link is down must stand between the other two.
        Assert.That(Said.OfType<GuildChatAttributeUserMessageText>().Where(row => row.FromUID == friend.Id).Select(row => row.text), Is.EqualTo(words));
    }

    // Another game of the same folder buys a pack.
    Message TheirGift()
    {
        var id = Guild.DataGuild.DataGuild!.GID;
        var friend = Friend(id);
        friend.Get<ResultEmpty>("POST", ApiCalls.SendGameEvent, new SendGameEventRequest { userId = friend.Id, teamId = id, eventName = "EVENT_GUILD_GIFT" });
        // Sending the event returns no message, so the gift is read back from the server. Last
        // throws if the event has left none among these 30.
        return Get<GetMessagesResult>((done, failed) => ServerApi.GetMessages(new() { teamId = id, userId = Me, limit = 30, past = true }, done, failed)).messages!.Last(message => message.content!.Contains("EVENT_GUILD_GIFT"));
    }

    /// <summary>
    /// Follows the numbers of one claim: 4 hearts were sent and 3 of 5 are there, so the first tap
    /// takes 2 and leaves 2. The second tap must take nothing, as the hearts are full.
    /// </summary>
    [Test]
    public void HeartsFillTheRoomThatThereIs()
    {
        Enter();
        Run.Tap($"{Chat}/Button/Request_Button");
        Run.Until(() => Guild.DataChat.ChatPlayerRequestAttribute is not null, 10, "the request");
        Run.Seconds(1);
        Assert.That((Page.buttonRequestBtn.Usable, Page.buttonRequestBtnTxt.Text.Split("\n").Length), Is.EqualTo((false, 2)), "with a countdown");
        Run.Travel(TimeSpan.FromMinutes(16));
        Run.Seconds(3);
        Assert.That(Guild.DataChat.ChatPlayerRequestAttribute!.helpers!.Count, Is.EqualTo(4));

        // The first argument is a change and not a target, so the present value is subtracted:
        // from 5 hearts this passes -2 and ends at 3.
        PlayerRuntimeData.PlayerEnergy(3 - PlayerRuntimeData.PlayerEnergy(), true);
        Page.MarkJump(GuildChatPage.ChatMark.Collection);
        Run.Seconds(1);
        var row = Row<GuildChatPageCollection>(_ => true);
        Assert.That(row.countTxt.Text, Is.EqualTo("4"));
        Run.Tap(Headless.PlaceOf(row.claimBtn.Object));
        Run.Until(() => !IsOpen("BusynessDialog"), 10, "the hearts");
        Run.Seconds(1);
        Assert.That((PlayerRuntimeData.PlayerEnergy(), row.countTxt.Text), Is.EqualTo((5, "2")));
        Run.Tap(Headless.PlaceOf(row.claimBtn.Object));
        Run.Seconds(1);
        Assert.That((PlayerRuntimeData.PlayerEnergy(), row.countTxt.Text), Is.EqualTo((5, "2")), "there is no room");
    }

    // He has 3 of 5 hearts, and four have been sent.
    [TestCase(NetFault.Slow, 5, 2)]
    [TestCase(NetFault.Silent, 3, 0)]
    [TestCase(NetFault.Nonsense, 3, 0)]
    [TestCase(NetFault.AnswerLost, 3, 2)]
    public void HeartsComeOnceOrNotAtAllThoughTheGameDies(NetFault fault, int energy, int taken)
    {
        Enter();
        Run.Tap($"{Chat}/Button/Request_Button");
        Run.Until(() => Guild.DataChat.ChatPlayerRequestAttribute is not null, 10, "the request");
        Run.Travel(TimeSpan.FromMinutes(16));
        Run.Seconds(3);
        PlayerRuntimeData.PlayerEnergy(3 - PlayerRuntimeData.PlayerEnergy(), true);
        Page.MarkJump(GuildChatPage.ChatMark.Collection);
        Run.Seconds(1);
        Faults.Set(ApiCalls.InteractMessage, fault, times: 1);
        Run.Tap(Headless.PlaceOf(Row<GuildChatPageCollection>(_ => true).claimBtn.Object));
        Run.Seconds(40);
        Assert.That(IsOpen("BusynessDialog"), Is.False);
        KillAndComeBack();
        var request = Get<GetHelpRequestResult>((done, failed) => ServerApi.GetHelpRequests(new() { teamId = PlayerRuntimeData.GetGuildID(), userId = Me }, done, failed)).messages!.Single();
        // Slow ends at 3 + 2 = 5 with 2 claimed, while Silent and Nonsense change neither side.
        // With AnswerLost the server counts 2 but the player stays at 3: hearts may be lost, yet
        // never come twice.
        Assert.That((PlayerRuntimeData.PlayerEnergy(), request.content!.Contains($"\"helpClaimed\":{taken}")), Is.EqualTo((energy, true)), request.content);
    }

    // The second request costs diamonds, or a video, and comes with the fifth helper.
    [TestCase(0, 4, false, "free", TestName = "The first request waits for its helpers")]
    [TestCase(20, 5, true, "diamonds", TestName = "The fifth helper wakes the button for a payer")]
    [TestCase(0, 5, true, "video", TestName = "Others watch a video")]
    public void AskingAgain(int paid, int helpers, bool usable, string price)
    {
        Enter();
        // Only decides whether the player becomes a payer; the amount itself isn't passed on.
        if (paid > 0)
            StoreStand.BecomePayer(Run);
        Run.Tap($"{Chat}/Button/Request_Button");
        Run.Until(() => Guild.DataChat.ChatPlayerRequestAttribute is not null, 10, "the request");
        Run.Seconds(1);
        // After 16 minutes four helpers have answered, after 31 the fifth has too.
        Run.Travel(TimeSpan.FromMinutes(helpers == 5 ? 31 : 16));
        Run.Seconds(3);
        Assert.That(Page.buttonRequestBtn.Usable, Is.EqualTo(usable));
        // The price equals one of the three words, so exactly one of the three signs may be shown.
        Assert.That((Page.buttonRequestBtnImg.Shown, Page.buttonRequestBtnDiamond.Shown, Page.buttonRequestBtnSpi.Object.Shown), Is.EqualTo((price == "free", price == "diamonds", price == "video")));
        if (price != "diamonds")
            return;
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        // Fails one call only, so the same tap works the second time without any clean-up.
        Faults.Set("/message/SendHelpRequest", NetFault.Error, times: 1);
        Run.Tap($"{Chat}/Button/Request_Button");
        Run.Until(() => !IsOpen("BusynessDialog"), 20, "the refusal");
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds), "nothing is paid for nothing");
        Run.Seconds(2);
        Run.Tap($"{Chat}/Button/Request_Button");
        Run.Until(() => !IsOpen("BusynessDialog"), 20, "the request");
        Run.Seconds(1);
        // One price of 10 has been paid and two requests are counted, so the refused attempt has
        // left no trace in either number.
        Assert.That((PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.GetGuildRequestTimes()), Is.EqualTo((diamonds - 10, 2)));
    }

    [Test]
    public void AnEmojiIsSentByATap()
    {
        Enter();
        Run.Tap($"{Chat}/Button/Emoji_Button");
        Run.Seconds(0.5);
        Run.Key(Key.Escape);
        Run.Seconds(0.5);
        Assert.That((Page.emojiTra.Object.Shown, GuildChatStand.Panel.IsOpened), Is.EqualTo((false, true)), "Esc closes only the emojis");
        Run.Tap($"{Chat}/Button/Emoji_Button");
        Run.Seconds(0.5);
        Run.Tap("GuildMainPanel/Page/Chat/GuildChatPage/Board/Emoji/Item_Scroll/Content/2");
        Run.Seconds(2);
        // Single also proves that one tap sends one message. The tap must close the emoji box as
        // well, which is checked below.
        var sent = Said.OfType<GuildChatAttributeUserMessageEmoji>().Single(row => row.FromUID == Me);
        Assert.That((sent.emoji, sent.MID > 0, Page.emojiTra.Object.Shown), Is.EqualTo(("emoji_103", true, false)));
    }
}

/*
 * Feeds hand-made guild messages to the chat and checks which rows come out. Line and Request
 * build the messages; the tests pass them through conversion, through the loading of a whole chat,
 * or through the path of a pushed message. These work on the shared GuildManager instance, so each
 * test starts the player stand first. Time rows are checked on a plain list of rows.
 */
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Tests.Services;
using static Tobrellan.Game.GuildSystem.GuildChatAttributeContentType;

namespace Tobrellan.Tests.Game.Guild;

public class GuildChatRulesTests : ServiceTest
{
    static GuildManager Guild => GuildManager.Instance;

    /// <summary>
    /// The name "me" is swapped for the player's own id. Without a time the id serves as one, so a
    /// higher id is also a later message.
    /// </summary>
    static Message Line(int id, string from, string type, string? content, int time = 0) =>
        new() { msgId = id, fromUserId = from == "me" ? Me : from, fromUserName = from, msgType = type, content = content, sendTime = time == 0 ? id : time };

    /// <summary>
    /// Repeats one helper as often as asked, out of a maximum of 5: five helpers make a full
    /// request, and "me" makes one that the player has already helped with.
    /// </summary>
    static Message Request(int id, string from, int helpers, string helper = "x") =>
        Line(id, from, "USER_HELP_REQUEST", $$"""{"helpMax":5,"helpers":[{{string.Join(',', Enumerable.Repeat($$"""{"userId":"{{(helper == "me" ? Me : helper)}}"}""", helpers))}}]}""");

    /// <summary>
    /// Unknown events, malformed JSON, a JSON null and a text of the wrong type must yield no row
    /// instead of an exception.
    /// </summary>
    [TestCase("USER_MSG", "Ada", """{"text":"Hi"}""", User_Message_Text_Other)]
    [TestCase("USER_MSG", "me", """{"text":"Hi"}""", User_Message_Text_Player)]
    [TestCase("USER_MSG", "Ada", """{"emoji":"emoji_101"}""", User_Message_Emoji_Other)]
    [TestCase("USER_HELP_REQUEST", "me", """{"helpMax":5}""", User_Help_Request_Self)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_JACKPOT","jackpot":60,"gifts":{"100401":3}}""", System_Message_Jackpot_Other)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_MAP_COMPLETE","map":"Wild West"}""", System_Message_MapComplete)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_MAP_COMPLETE","map":"guild_map_complete_12_0"}""", None)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_MAP_COMPLETE","map":"guild_map_complete_x_0"}""", None)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_SEASON_TICKET","seasonId":7777}""", None)]
    [TestCase("SYS_MSG", "Ada", """{"event":"EVENT_UNKNOWN"}""", None)]
    [TestCase("USER_MSG", "Ada", "null", None)]
    [TestCase("USER_MSG", "Ada", """{"text":["no text"]}""", None)]
    [TestCase("USER_HELP_REQUEST", "Ada", "text that is no JSON", None)]
    public void AMessageBecomesARowOrNothing(string type, string from, string content, GuildChatAttributeContentType kind)
    {
        PlayerStand.Start(Run);
        // A conversion that returns null counts as None here, the same as a row of that type.
        Assert.That(Guild.HandleChatConvertAttribute(Line(7, from, type, content))?.ContentType ?? None, Is.EqualTo(kind));
    }

    [Test]
    public void ALoadedChatKeepsWhatStillMatters()
    {
        PlayerStand.Start(Run);
        Guild.DataChat.SetValue(
        [
            Line(9, "Ada", "USER_MSG", """{"text":"last"}"""),
            Line(1, "me", "USER_MSG", """{"text":"first"}"""),
            Line(2, "Ada", "SYS_MSG", """{"event":"EVENT_LEAVE_TEAM"}"""),
            Request(3, "Bob", 1), Request(4, "Bob", 2),                      // only the newer one
            Request(5, "Cleo", 1), Request(6, "Cleo", 5),                    // one was full
            Request(7, "Dan", 1, helper: "me"),                              // helped already
            Request(8, "me", 5),
        ]);
        // Rows come out by id although 9 was put in first. Leaving the team (2) gives no row, 4
        // replaces 3, the full 6 takes 5 with it, and 7 has the player's help already. The
        // player's own request 8 stays although it is full.
        Assert.That(Guild.DataChat.ChatAttributeList.ConvertAll(row => row.MID), Is.EqualTo(new[] { 1, 4, 8, 9 }));
        Assert.That((Guild.DataChat.MessageIDMin, Guild.DataChat.BanPullData), Is.EqualTo((1, true)));
    }

    [Test]
    public void PushedRequestsReplaceEachOtherAndGoWhenTheyAreFull()
    {
        PlayerStand.Start(Run);
        Guild.DataChat.SetValue([Line(1, "Ada", "USER_MSG", """{"text":"Hi"}"""), Request(2, "Bob", 1)]);
        // The same id with more helpers updates the row, which must still be there a second later.
        Push(Request(2, "Bob", 3));
        Run.Seconds(1);
        Assert.That(Ids(), Is.EqualTo(new[] { 1, 2 }), "an update is no reason to go");
        // A new id from the same player replaces the old request, so 2 gives way to 5.
        Push(Request(5, "Bob", 0));
        Run.Seconds(1);
        Assert.That(Ids(), Is.EqualTo(new[] { 1, 5 }));
        Push(Request(5, "Bob", 5));
        // A request that has become full stays for a moment and is gone 0.6 s later, so the list
        // is checked on both sides of the delay.
        Assert.That(Ids(), Is.EqualTo(new[] { 1, 5 }));
        Run.Seconds(0.6);
        Assert.That(Ids(), Is.EqualTo(new[] { 1 }));

        void Push(Message message) => Guild.HandleChatReceiveMessage(Guild.HandleChatConvertAttribute(message));
        List<int> Ids() => Guild.DataChat.ChatAttributeList.ConvertAll(row => row.MID);
    }

    [Test]
    public void TimeRowsCountFromTheLastTimeRow()
    {
        PlayerStand.Start(Run);
        List<GuildChatAttributeBase> rows = [.. new[] { 1000, 1200, 1350, 1400 }.Select(time => new GuildChatAttributeBase { SendTimestamp = time, ContentType = User_Message_Text_Other })];
        Guild.HandleChatAddTimeline(rows);
        // The list is changed in place, and a time row carries the time of the message below it.
        // 1200 is 200 after the time row at 1000 and gets none. 1350 is only 150 after the message
        // before it but 350 after that time row, so it gets one; 1400 is then 50 after the new
        // one.
        Assert.That(rows.Select(row => (row.SendTimestamp, row.ContentType == Time)), Is.EqualTo(new[] { (1000L, true), (1000L, false), (1200L, false), (1350L, true), (1350L, false), (1400L, false) }));
    }
}

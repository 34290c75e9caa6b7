/*
 * Builds a guild with made-up members, messages and heart requests, and puts it into the running
 * game. Enter comes first, because Fill ends by rebuilding the page of the open panel. Everything
 * and Talk only make lists, which a caller then hands to Fill. Both compose their messages from
 * the small builders at the end, and Numbered gives each its final id and age.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild that has said everything there is to say, for stages and tests.</summary>
public static class GuildChatStand
{
    const string System = "SYS_MSG", User = "USER_MSG", Help = "USER_HELP_REQUEST";

    static readonly string[] names = ["Kenji", "Amara", "Boris", "Camille the Great", "Dario", "Lily"];
    /// <summary>
    /// As many as there are names: Talk uses one index for both the writer and the words.
    /// </summary>
    static readonly string[] words = ["Two more wins and we lead the cup!", "On my way to the kitchen!", "Who has a heart for me? The noodles are waiting, and I have burnt three pans this morning already.", "Good morning!", "大家加油！", "<size=900>hello"];

    /// <summary>
    /// Own messages, own requests and the player's entry among the members share this id, so that a
    /// row can find the member by the sender.
    /// </summary>
    static string OwnId => Global.FBPFmanager.GetLocalPlayFabID() ?? "";

    /// <summary>Others are members 0 to 5.</summary>
    public static string Member(int number) => $"member-{number}";

    /// <summary>
    /// Replaces members, chat and hearts, and rebuilds the page only when all three are in place,
    /// since rows look up their senders among the members while they refresh. The two own requests
    /// have 2 and 5 hearts waiting.
    /// </summary>
    public static void Fill(List<Message> messages)
    {
        var guild = GuildManager.Instance;
        guild.DataMember.SetValue([.. names.Select((name, number) => new GuildPlayerAttribute { UID = Member(number), Name = name, AvatarURL = $"{number + 1}", Online = 1 }), new() { UID = OwnId, Name = PlayerRuntimeData.PlayerLocalName() }]);
        guild.DataMember.OnSuccess();
        guild.DataChat.SetValue(messages);
        guild.DataChat.OnSuccess();
        guild.DataHeart.SetValue(guild.HandleChatConvert([Request(9001, OwnId, 3, 1, 60), Request(9000, OwnId, 5, 0, 9000)]));
        guild.DataHeart.OnSuccess();
        Panel.chatPage.Setup();
        Panel.chatPage.Refresh();
    }

    /// <summary>
    /// Null until the panel exists, in spite of the mark that silences the compiler. Call Enter
    /// before using it.
    /// </summary>
    public static GuildMainPanel Panel => UIManager.GetExistencePanelByName<GuildMainPanel>(nameof(GuildMainPanel))!;

    /// <summary>A member opens his guild's chat.</summary>
    public static void Enter(Headless run)
    {
        // The player needs a guild before the panel opens on its chat. The wait ends only when the
        // panel is open, has stopped moving and has its list set up.
        GuildStand.Join(run);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        GuildManager.Instance.MainPanelOpen(GuildPanelMark.Chat);
        run.Until(static () => UIManager.GetExistencePanelByName<GuildMainPanel>(nameof(GuildMainPanel)) is { IsOpened: true, IsAnimationing: false, chatPage.listInit: true }, 20, "the guild's chat");
    }

    /// <summary>So many messages of all kinds, one every two minutes. The last one is from now.</summary>
    public static List<Message> Talk(int count)
    {
        var kinds = Everything().Count;
        return [.. Enumerable.Range(0, count).Select(place =>
        {
            // Every fourth message is the next of the special kinds, the others are plain text.
            // Place 3 takes kind 0, place 7 kind 1, and after the last kind it starts over. Among
            // the texts, places 1, 6, 16 and so on are the player's own.
            var message = place % 4 == 3 ? Everything()[place / 4 % kinds] : Text(place % words.Length, words[place % words.Length], own: place % 5 == 1);
            // Ids rise from 1 while ages fall: three messages are 360, 240 and 120 seconds old.
            return Numbered(message, place + 1, (count - place) * 120);
        })];
    }

    /// <summary>One of each kind, oldest first.</summary>
    public static List<Message> Everything()
    {
        // The season ticket message names the season that the game has at present.
        var season = BattlePassActivity.Instance.localEventId;
        Message[] all =
        [
            New(System, 5, """{"eventName":"EVENT_JOIN_TEAM"}"""),
            Text(0, words[0]), Text(2, words[2]), Text(0, words[1], own: true), Text(3, words[5]),
            New(User, 2, """{"emoji":"emoji_201"}"""), New(User, -1, """{"emoji":"emoji_102"}"""), New(User, 4, """{"emoji":"emoji_987"}"""),
            Request(0, Member(1), 3, 0, 0), Request(0, OwnId, 4, 1, 0),
            New(System, -1, """{"eventName":"EVENT_JACKPOT","jackpot":250,"gifts":{"100401":5}}"""),
            New(System, 3, """{"eventName":"EVENT_JACKPOT","jackpot":250,"gifts":{"100401":5}}"""),
            New(System, 1, $$"""{ "eventName": "EVENT_SEASON_TICKET", "seasonId": {{season}}, "ticketType": 0, "gifts": { "100401": 5 } }"""),
            New(System, 0, """{"eventName":"EVENT_TOURNAMENT","curLeague":4,"preLeague":3}"""),
            New(System, 2, """{"eventName":"EVENT_MAP_COMPLETE","map":"Easter"}"""),
            New(System, 4, """{"eventName":"EVENT_DUVEDE_DEVIV_COMPLETE"}"""),
            New(System, 5, """{"eventName":"EVENT_MAP_KEY_PURCHASE","map":"Wild West","gifts":{"100401":5}}"""),
            New(System, -1, """{"eventName":"EVENT_GUILD_GIFT","gifts":{"100401":10,"100202":1}}"""),
            New(System, 0, """{"eventName":"EVENT_GUILD_GIFT","gifts":{"100401":10,"100202":1}}"""),
            New(System, 1, """{"eventName":"EVENT_PUZZLE_ALLCLEAR","eventType":"Easter"}"""),
        ];
        // Replaces the provisional ids and times of the builders, those of the requests too. The
        // 20 messages get ids 1 to 20 and ages from 2000 down to 100 seconds.
        return [.. all.Select((message, place) => Numbered(message, place + 1, (all.Length - place) * 100))];
    }

    /// <summary>
    /// The words go into the JSON as they are, so they must not contain quotes, backslashes or line
    /// breaks.
    /// </summary>
    static Message Text(int member, string text, bool own = false) => New(User, own ? -1 : member, $$"""{ "text": "{{text}}" }""");

    /// <summary>
    /// The helpers are members from number 2 on: three helpers are members 2, 3 and 4. Five reach
    /// member 6, who is not in the guild, so his place shows the standard picture. The sender is
    /// either the player or member 1, whatever other id is given.
    /// </summary>
    static Message Request(int id, string from, int helpers, int claimed, int secondsAgo)
    {
        var ids = string.Join(',', Enumerable.Range(2, helpers).Select(static number => $$"""{ "userId": "{{Member(number)}}" }"""));
        var request = New(Help, from == OwnId ? -1 : 1, $$"""{ "helpMax": 5, "helpClaimed": {{claimed}}, "helpers": [{{ids}}] }""");
        return Numbered(request, id, secondsAgo);
    }

    /// <summary>
    /// A negative number stands for the player, whose messages carry no name. Others must be an
    /// index into the names.
    /// </summary>
    static Message New(string type, int member, string content) =>
        new() { msgType = type, fromUserId = member < 0 ? OwnId : Member(member), fromUserName = member < 0 ? "" : names[member], content = content };

    /// <summary>
    /// Changes the given message itself and returns it, with a time counted back from the server's
    /// clock.
    /// </summary>
    static Message Numbered(Message message, int id, int secondsAgo)
    {
        (message.msgId, message.sendTime) = (id, Global.GetServerUTcTimeStamp() - secondsAgo);
        return message;
    }
}

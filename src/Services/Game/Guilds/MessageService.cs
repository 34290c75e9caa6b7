/*
 * Serves the guild chat: members read lines, write text or emoji, ask for hearts, give and take
 * them, and tell news. Nearly every handler starts from the caller's account, lets a GuildHall
 * find his guild, and reads or changes that guild. A help request is a line whose content is null,
 * and the reading, giving and claiming of hearts all depend on that sign. Listen serves the open
 * link: it hands out a function that remembers between its calls what has been told already.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Tobrellan.Services;

/// <summary>The guild's chat with its hearts and gifts, and the link over which members hear each other.</summary>
public sealed partial class MessageService : IEndpoints
{
    const int NotPossible = 1;
    const int LongestText = 500, MostLines = 50, OwnRequests = 10;
    const int CatchUpSeconds = 10;   // a link that comes back tells these again; the game knows them by their ids

    // What members may tell of themselves
    static readonly string[] news = ["EVENT_MAP_COMPLETE", "EVENT_MAP_KEY_PURCHASE", "EVENT_DUVEDE_DEVIV_COMPLETE", "EVENT_PUZZLE_ALLCLEAR", "EVENT_GUILD_GIFT"];
    /// <summary>
    /// Only these parameters of a news event are passed on to the guild; others are dropped without
    /// an error.
    /// </summary>
    static readonly string[] details = ["map", "eventType", "productId"];

    public void Map(Routes routes)
    {
        routes.Get<GetMessagesRequest, GetMessagesResult>(ApiCalls.GetMessages, Messages);
        routes.Get<GetHelpRequestsRequest, GetHelpRequestResult>(ApiCalls.GetHelpRequests, HelpRequests);
        routes.Post<SendMessageRequest, SendMessageResult>(ApiCalls.SendMessage, Send);
        // The null content is what marks the line as a request for hearts, so HelpRequests and
        // Interact find it by that.
        routes.Post<SendHelpRequestRequest, SendHelpRequestResult>(ApiCalls.SendHelpRequest, static (call, request) => new() { msgId = Own(call, request.teamId).Say("USER_HELP_REQUEST", call.Account.Id, null).Id });
        routes.Post<InteractMessageRequest>(ApiCalls.InteractMessage, Interact);
        // Refused for every caller; system messages are not taken over this route.
        routes.Post<SendSystemMessageRequest, SendSystemMessageResult>(ApiCalls.SendSystemMessage, static (call, _) => throw call.Forbid());
        routes.Post<SendGameEventRequest>(ApiCalls.SendGameEvent, TellNews);
    }

    /// <summary>For other services: news of the caller for his guild, if he is in one.</summary>
    public static void Tell(Call call, string name, JsonObject? details = null) => new GuildHall(call).Of(call.Account.Id)?.Tell(call.Account.Id, name, details);

    static GetMessagesResult Messages(Call call, GetMessagesRequest request)
    {
        var guild = Own(call, request.teamId);
        // A limit of 0 still gives one line, and 200 gives 50.
        return new() { messages = guild.LinesBefore(request.msgId, Math.Clamp(request.limit, 1, MostLines)).ConvertAll(line => guild.Show(line, call.Account.Id)) };
    }

    static GetHelpRequestResult HelpRequests(Call call, GetHelpRequestsRequest request)
    {
        var guild = Own(call, request.teamId);
        // TakeLast keeps the ten at the end of the list and leaves them in the order of the list.
        var own = guild.File.Lines.Where(line => line.Content is null && line.From == call.Account.Id).TakeLast(OwnRequests);
        return new() { messages = [.. own.Select(line => guild.Show(line, call.Account.Id))] };
    }

    static SendMessageResult Send(Call call, SendMessageRequest request)
    {
        var guild = Own(call, request.teamId);
        // Text is tried first and measured after trimming. Blank or overlong text falls through to
        // the emoji, so a request with both sends the emoji only when the text is no good.
        object content = request switch
        {
            { text: { } text } when text.Trim() is { Length: > 0 and <= LongestText } words => new { text = words },
            { emoji: { } emoji } when EmojiName().IsMatch(emoji) => new { emoji },
            _ => throw call.Refuse(NotPossible, "There is nothing to say"),
        };
        return new() { msgId = guild.Say("USER_MSG", call.Account.Id, WireJson.Text(content)).Id };
    }

    /// <summary>On one's own request it takes hearts, on another's it gives one, on news it takes the gift. Doing it again changes nothing.</summary>
    static void Interact(Call call, InteractMessageRequest request)
    {
        var hall = new GuildHall(call);
        var me = call.Account.Id;
        if (hall.Of(me) is not { } guild || guild.Line(request.msgId) is not { } line)
            throw call.Refuse(NotPossible, "There is no such message");

        // Marks are read through MarksOf and changed through Mark, once the checks are passed.
        var marks = guild.MarksOf(line.Id);
        if (line.Content is null && line.From == me)
        {
            // Claimed is the sum of the hearts taken so far and action is how many more are
            // wanted. With three helpers and one heart claimed, 2 is accepted and makes 3, while 3
            // is refused.
            if (request.action < 1 || marks.Claimed + request.action > guild.HelpersOf(line).Count)
                call.Refuse(NotPossible, "There are not so many hearts");
            guild.Mark(line.Id).Claimed += request.action;
        }
        else if (line.Content is null)
        {
            // This stands before the limit, so a helper who repeats his call gets a quiet success
            // even when the request is full by now.
            if (marks.Helpers.Exists(helper => helper.Id == me))
                return;
            if (guild.HelpersOf(line).Count >= Guild.HelpMax)
                call.Refuse(NotPossible, "Others were faster");
            guild.Mark(line.Id).Helpers.Add(new() { Id = me, From = call.Now });
            hall.CountHelp(me);
        }
        else if (line.From != me && line.Content.Contains("\"gifts\""))
        {
            // A gift is known by the key "gifts" in the line's JSON. The giver himself ends in the
            // refusal below, and each member is entered in Taken once.
            if (!marks.Taken.Contains(me))
                guild.Mark(line.Id).Taken.Add(me);
        }
        else
        {
            call.Refuse(NotPossible, "There is nothing to take");
        }
    }

    // What a gift holds is for the server to say, not for the one who gives it.
    static void TellNews(Call call, SendGameEventRequest request)
    {
        if (!news.Contains(request.eventName))
            call.Refuse(NotPossible, "Nobody wants to know that");
        // Built anew from strings of at most 80 characters; a longer or differently typed value is
        // left out, but the news is still told.
        var told = new JsonObject();
        foreach (var name in details)
        {
            if (request.eventParams?.GetValueOrDefault(name) is JsonElement { ValueKind: JsonValueKind.String } value && value.GetString() is { Length: <= 80 } text)
                told[name] = text;
        }
        Own(call, request.teamId).Tell(call.Account.Id, request.eventName!, told);
    }

    static Guild Own(Call call, int id)
    {
        // Greet comes before the check of the id, so it also runs for a call that is then
        // forbidden.
        var hall = new GuildHall(call);
        hall.Greet(call.Account.Id);
        return hall.Of(call.Account.Id) is { } guild && guild.Id == id ? guild : throw call.Forbid();
    }

    // The link

    public Func<Call, IEnumerable<string>>? Listen()
    {
        // These three belong to one link and live as long as its function. A heard of 0 means that
        // no guild was told of in the last round.
        DateTime? since = null;
        var (heard, version) = (0, 0);
        return call =>
        {
            var hall = new GuildHall(call);
            var guild = hall.Of(call.Account.Id);
            // Who was put out hears that last of all.
            var told = guild?.Id == heard || heard == 0 ? guild : hall.Find(heard) ?? guild;
            // Without a guild now or before there is nothing to tell, and the remembered values
            // stay as they are.
            if (told is null)
                return [];
            // Who has the game open is here, also when he says nothing.
            if (guild is not null && hall.Greet(call.Account.Id, GuildHall.OnlineMinutes - 1))
                call.TryStore();
            // At the first telling, or in another guild than before, the version is set back by
            // the lines of the last ten seconds: 40 with three such lines becomes 37.
            if (since is null || guild is not null && heard != guild.Id)
                version = told.File.Version - told.File.Lines.Count(line => Guild.TimeOf(line.Id) > call.Now.AddSeconds(-CatchUpSeconds));
            // If told is a guild the caller has left, only lines under his own name pass the
            // filter. Afterwards the remembered values point to his present guild, or to none.
            string[] texts =
            [
                .. told.News(since ?? call.Now.AddSeconds(-CatchUpSeconds), version).Where(line => told == guild || line.From == call.Account.Id)
                    .Select(line => WireJson.Text(new { trigger = "message", payload = told.Show(line, call.Account.Id) })),
            ];
            (since, version, heard) = (call.Now, guild?.File.Version ?? 0, guild?.Id ?? 0);
            return texts;
        };
    }

    /// <summary>
    /// "emoji_12" passes; "emoji_" and a number of nine digits do not.
    /// </summary>
    [GeneratedRegex("^emoji_[0-9]{1,8}$")]
    private static partial Regex EmojiName();
}
